/*
 * Lays out the window in which a paper is picked: a scene with a caption, a scrolling list of
 * sections, and a bar with the filter and the way to the shop. The widgets are bound to fields of
 * city_paper_sys, which writes the texts and fills the list.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { CheckBox } from '../../../kit/controls/check';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { city_paper_sys } from './city_paper_sys';
import section from './city_paper_unit.prefab';

/** What its pictures show above the head of the page. */
const ABOVE = 240;

/**
 * The panel is pinned to both the top and the bottom, so it takes whatever height is left. The
 * scene ends at 12 + 172 = 184, 16 above the panel. The bar reaches up to 14 + 106 = 120, 12 below
 * it. Change one of these heights and the panel's edges must follow.
 */
export default prefab(city_paper_sys, ui => (
  <Window view={ui} title="选择图纸" titleLabel={ui.txtTopName}>
    <FramedScene
      sprite={ui.spScene}
      width={688}
      height={172}
      grows={ABOVE}
      top={12}
      centerX={0}
      front={<label bind={ui.txtTopDes} left={34} bottom={40} lineHeight={46} {...look.plate} />}
    />
    <Panel top={200} bottom={132} centerX={0}>
      <List bind={ui.vwPaper} item={section} width={670} top={16} bottom={10} centerX={0} />
    </Panel>
    <node frame="row" width={696} height={106} bottom={14} centerX={0}>
      <CheckBox bind={ui.hidden} text="只看能做的" width={200} left={20} centerY={0} changed={ui.didClickHide} />
      <label bind={ui.txtBotDes} right={220} centerY={0} lineHeight={30} align="center" {...look.note} fontSize={22} />
      <TextButton role="jade" text="前往商店" width={194} height={82} right={14} centerY={0} click={ui.didClickBuy} />
    </node>
  </Window>
));
