/*
 * Draws one team's row: its turn on the left, its leader, and an arrow button on the right. The
 * script turns only `ndArrow` inside the button, not the button itself.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { fight_upgroup_unit } from './fight_upgroup_unit';
import { LeaderHead } from './leader_head';

export default prefab(fight_upgroup_unit, ui => (
  <node frame="row" width={546} height={122}>
    <label bind={ui.txtPlace} {...look.heading} fontSize={34} left={34} centerY={1} />
    <LeaderHead bind={ui.head} x={-86} y={1} />
    <button frame="btn-mini" width={78} height={76} right={18} centerY={1} quick click={ui.didClickMove}>
      <node node={ui.ndArrow} frame="ico-arrow" y={3} scale={0.8} />
    </button>
  </node>
));
