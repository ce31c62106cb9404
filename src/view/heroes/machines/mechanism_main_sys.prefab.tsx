/*
 * Lays out the war machine window: a strip of machines on top, a strip of page tabs under it, and
 * a panel with four pages. The picture of the machine and its stars stand outside the pages, since
 * the first three share them. The pages come from components that take their click handlers from
 * here, so every button ends up in mechanism_main_sys. The order of ndPages matters, because the
 * script matches a page's place plus one with the page number of its tab.
 */
import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { StarRow } from '../../../kit/heroes/heroes';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { Attributes } from '../../../kit/values/attributes';
import { RuleButton, Window } from '../../../kit/window';
import tab from '../../common/pages/shop_btn_unit.prefab';
import link from './mechanism_link_unit.prefab';
import { mechanism_main_sys } from './mechanism_main_sys';
import machine from './mechanism_main_unit.prefab';
import { InfoPage, LevelPage, StarPage } from './pages';

/**
 * Shared by the strip of machines and the strip of tabs.
 */
const STRIP = { horizontal: true, spacing: 4, centerX: 0 } as const;

/**
 * Four tabs of 171 with three gaps of 4 take 696 of the tab strip's 700, which is why btnWidth is
 * set here beside the layout. The tab strip spans 192 to 288 and so overlaps the panel, which
 * begins at 276, by 12; it comes after the panel in the tree. On the last page the list stops 152
 * above the bottom, 8 clear of the box for the totals, whose upper edge is at 22 + 122 = 144.
 */
export default prefab(mechanism_main_sys, ui => (
  <Window view={ui} title="器械" corner={<RuleButton click={ui.didClickDetail} />}>
    {set(ui.btnWidth, 171)}
    <List bind={ui.svMachines} item={machine} {...STRIP} padding={12} width={720} height={200} top={0} />
    <Panel top={276} bottom={12} centerX={0}>
      <FramedScene node={ui.ndScene} picture="scene/machine-hall" width={652} height={304} top={22} centerX={0}>
        <node frame="place" y={-96} width={290} height={128} />
        <sprite bind={ui.spMachine} sizeMode="custom" width={232} height={232} y={2} />
        <StarRow bind={ui.stars} size={40} width={260} y={128} />
      </FramedScene>
      <node node={ui.ndPages[0]} {...full}>
        <InfoPage
          bind={ui.infoPage}
          activate={ui.didClickActive}
          bring={ui.didClickFightUp}
          showStars={ui.didClickSkill}
        />
      </node>
      <node node={ui.ndPages[1]} {...full}>
        <LevelPage bind={ui.levelPage} one={ui.didClickUpLv} ten={ui.didClickUpTenLv} all={ui.didClickAutoLv} />
      </node>
      <node node={ui.ndPages[2]} {...full}>
        <StarPage bind={ui.starPage} raise={ui.didClickStarUp} />
      </node>
      <node node={ui.ndPages[3]} {...full}>
        <FramedScene picture="scene/siege-walls" width={652} height={0} top={18} centerX={0} />
        <List bind={ui.svLinks} item={link} spacing={8} width={664} top={18} bottom={152} centerX={0} />
        <node frame="panel-well" width={664} height={122} bottom={22} centerX={0}>
          <label {...look.heading} fontSize={26} top={14} centerX={0} string="羁绊总加成" />
          <Attributes bind={ui.total} role="total" columns={4} width={620} top={62} centerX={0} />
        </node>
      </node>
    </Panel>
    <List bind={ui.svPages} item={tab} {...STRIP} width={700} height={96} top={192} />
  </Window>
));
