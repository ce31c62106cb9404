import { register } from '../../../engine';
import { recharge_total_sys } from '../payments/recharge_total_sys';

/** The rewards for what is paid in a day, at the month's end. */
export class monthend_total_sys extends recharge_total_sys {
  override didClickGet(pos: number): void {
    this.inTime(() => kivra.Net.request(Proto_MAP.Activity.MsgCumulativeRwdReq, { pos }));
  }
}

register(monthend_total_sys);
