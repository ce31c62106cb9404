/*
 * Builds the page of the wishing tree: prize slips hang in five columns over a garden, and a panel
 * at the foot holds the luck bar, the button to choose sets, the line on the great prize and the
 * draw buttons.
 */
import { prefab, set } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { DrawButtons } from '../../../kit/draws/buttons';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { PageScene } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { WIDTH } from '../../../kit/window';
import { MONTH_PAGE } from '../activities/activity_window';
import slip from './monthmid_prize_unit.prefab';
import { monthmid_turntable_sys } from './monthmid_turntable_sys';

/**
 * The scene and the foot panel are siblings, so the panel keeps to the lower edge of the page
 * whatever the height of the picture. The draw buttons pass the number of draws to the one
 * handler.
 */
export default prefab(monthmid_turntable_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    <PageScene picture="scene/draw-garden" height={MONTH_PAGE}>
      <node frame="scene/wish-tree" top={26} centerX={0} />
      <List bind={ui.svPrizes} item={slip} columns={5} width={640} height={516} top={191} centerX={0} />
    </PageScene>
    <node width={WIDTH} centerX={0} top={0} bottom={0}>
      <Panel height={340} bottom={12} centerX={0}>
        <label left={27} top={22} {...look.value} string="幸运值" />
        <ProgressBar bind={ui.luck} role="gold" width={350} height={36} left={110} top={22} />
        <TextButton role="silk" text="选择奖励" width={188} height={74} right={18} top={12} click={ui.didClickChoose} />
        <rich bind={ui.rtGreat} top={106} centerX={0} {...look.value} />
        <DrawButtons bind={ui.buttons} draw={ui.didClickDraw} />
      </Panel>
    </node>
  </node>
));
