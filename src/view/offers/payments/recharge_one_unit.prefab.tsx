/*
 * Draws a recharge_one_unit as a RechargeRow at its default width.
 */
import { prefab } from '../../../engine';
import { recharge_one_unit } from './recharge_one_unit';
import { RechargeRow } from './recharge_row';

export default prefab(recharge_one_unit, ui => <RechargeRow ui={ui} />);
