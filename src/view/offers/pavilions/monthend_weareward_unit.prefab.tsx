/*
 * Draws a row of rewards or packs in the shared recharge layout.
 */
import { prefab } from '../../../engine';
import { RechargeRow } from '../payments/recharge_row';
import { monthend_weareward_unit } from './monthend_weareward_unit';

export default prefab(monthend_weareward_unit, ui => <RechargeRow ui={ui} width={552} />);
