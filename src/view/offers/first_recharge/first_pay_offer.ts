import { ACTIVITY, VIEW } from '../../../../content/names';
import { payments } from '../../../../content/rules/activities/payments';
import type { Node } from '../../../engine';
import { READY, TAKEN } from '../../../global/rewards';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';

/** Rewards for the first payments. */
export abstract class first_pay_offer extends view_base {
  btnRecharge!: Node;
  btnGet!: Node;
  ndGot!: Node;

  protected get info() {
    return kivra.NewStore.getData('newRechargeInfo').rechargeInfo;
  }

  protected get rules() {
    return rulesOf(ACTIVITY.firstRecharge, payments.first);
  }

  protected showControls(state = 0, canPay = !state): void {
    this.btnRecharge.active = canPay;
    this.btnGet.active = state === READY;
    this.ndGot.active = state === TAKEN;
  }

  protected celebrate(id: number | undefined): void {
    if (id && Config('card')?.[id]) kivra.ViewMgr.showUI('common_gettank_sys', null, 0, { list: [id] });
  }

  protected claim(pos: number): void {
    kivra.Net.request(Proto_MAP.Activity.MsgGetNewRechargeRwdReq, { pos });
  }

  didClickRecharge(): void {
    openDesignatedUI(VIEW.recharge);
    this.close();
  }
}
