/*
 * Lays out the frame shared by the festival pages: ground and tile at the back, then the page, the
 * tabs, the head with its title, and the back button and time in front. The pictures named here
 * are those of look 1, and halloween_base_sys replaces them with the look of the festival at hand.
 */
import { prefab, set, use } from '../../../engine';
import { DESIGN } from '../../../global/limits';
import { TimeRibbon } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { Empty } from '../../../kit/gaps';
import { room } from '../../../kit/room';
import { Strip } from '../../../kit/tabs';
import { BackButton, WIDTH } from '../../../kit/window';
import { PageSwitch } from '../../page_switch';
import tab from './festival_tab_unit.prefab';
import { halloween_base_sys } from './halloween_base_sys';
import { Town } from './town';

/**
 * The tabs begin at 229, so the head overlaps them by 7.
 */
const HEAD = 236;
/**
 * The tabs end at 229 + 112 = 341, which leaves 11 above the page.
 */
const PAGE = 352;
const TABS = { top: 229, width: 136, height: 112 };
/** The head goes on beside the content, as in a mirror. */
const HEADS = [-1, 1, 0];

/**
 * Order matters among these nodes, as later ones are drawn over earlier ones. The middle head
 * comes last of the three, over the edges of its mirrored neighbours.
 */
export default prefab(halloween_base_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    {set(ui.pfbTab, tab)}
    {set(ui.btnWidth, TABS.width)}
    <sprite bind={ui.spGround} frame="festival-ground-1" {...full} />
    <sprite bind={ui.spTile} frame="festival-tile-1" type="tiled" {...full} />
    <node width={WIDTH} centerX={0} top={PAGE} bottom={0}>
      {use(room, { design: DESIGN.height - PAGE })}
      <node node={ui.ndEmpty} {...full} active={false}>
        <Town />
        <Empty picture="drum" text="活动已结束" />
      </node>
      <node {...full}>{use(PageSwitch, { bind: ui.pages })}</node>
    </node>
    <Strip bind={ui.strip} content={ui.ndTabs} height={TABS.height} top={TABS.top} centerX={0} />
    {HEADS.map((place, i) => (
      <sprite
        bind={ui.spHeads[i]}
        sizeMode="custom"
        width={WIDTH}
        height={HEAD}
        x={place * WIDTH}
        top={0}
        scale={[place ? -1 : 1, 1]}
      />
    ))}
    <sprite bind={ui.spTitle} centerX={0} top={46} />
    <node left={0} right={0} top={0} height={HEAD}>
      <BackButton click={ui.close} />
      <node node={ui.ndTime} width={WIDTH} height={HEAD} centerX={0} active={false}>
        <TimeRibbon bind={ui.time} right={10} top={172} />
      </node>
    </node>
  </node>
));
