/*
 * Lays out the screen for new heroes: a stage with a large figure, its name and a line of fame,
 * and a list of cards below. The stage is a single node, so the view can move it as a whole when
 * somebody comes alone.
 */
import { prefab, set, use } from '../../../engine';
import { entity_static_player } from '../../../entities/entity_static_player';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Burst } from '../../../kit/scenery/burst';
import { look } from '../../../kit/text';
import common_tank_unit from '../units/common_tank_unit.prefab';
import { common_gettank_sys } from './common_gettank_sys';

/** Against its size on the stage. */
const FIGURE_SCALE = 3.2;

/**
 * The list's width of 690 is five cards of 138, the step from which the view works out a narrower
 * list for fewer heroes. Its updateTime of 0.7 equals EACH in newcomers, the pace at which the
 * figures change.
 */
export default prefab(common_gettank_sys, ui => (
  <node {...full}>
    {set(ui.winMask, true)}
    {set(ui.switch, true)}
    <fill {...full} color="#0b1430" opacity={242} />
    <node node={ui.ndStage}>
      <Burst y={220} glow={760} />
      <node y={-36} scale={FIGURE_SCALE}>
        <node>{use(entity_static_player, { bind: ui.figure })}</node>
      </node>
      <node frame="title" y={552} width={368}>
        <label y={4} {...look.windowTitle} string="喜得良将" />
      </node>
      <node frame="plate" y={-73} width={286} height={76}>
        <label bind={ui.txtName} y={3} {...look.windowTitle} />
      </node>
      <label bind={ui.txtFame} y={-158} {...look.windowTitle} spacing={6} />
    </node>
    <List
      bind={ui.vwTank}
      item={common_tank_unit}
      columns={5}
      spacing={[10, 16]}
      padding={14}
      maxRefreshCount={1}
      updateTime={0.7}
      width={690}
      height={364}
      y={-318}
    />
    <label bind={ui.txtUnderCloseTips} y={-560} {...look.onDark} />
  </node>
));
