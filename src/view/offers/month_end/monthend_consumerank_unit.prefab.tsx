/*
 * Lays out one line of the ranking: rank, name and sum.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { monthend_consumerank_unit } from './monthend_consumerank_unit';

/**
 * A long name shrinks within its 260, so it does not run into the sum at the right.
 */
export default prefab(monthend_consumerank_unit, ui => (
  <node width={560} height={64}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <label bind={ui.lbRank} {...look.heading} centerX={-232} centerY={0} />
    <label bind={ui.lbName} {...look.name} left={100} centerY={0} width={260} height={40} overflow="shrink" />
    <label bind={ui.lbValue} {...look.value} right={24} centerY={0} />
  </node>
));
