import { SETTING, VIEW } from '../../../../content/names';
import type { Label, Node } from '../../../engine';
import { isEndAct } from '../../../helpers/ways/gates';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { countdown } from '../../../kit/controls/countdown';
import { rulesOf } from '../../../mgrs/data/active/conditions';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';

export const money = (yuan: number): string => yuan.toFixed(setting(SETTING.moneyDecimals, 0));

/** A page of an activity. */
export abstract class offer_view extends view_base {
  ActId = 0;
  time: countdown | undefined;

  protected get active() {
    return kivra.DataMgr.getDataInst('Active');
  }

  protected get rules() {
    return rulesOf(this.ActId);
  }

  protected showTime(): void {
    this.time?.countTo(this.active.getActivityOpenTimeEnded(this.ActId));
  }

  /** Whatever a button does, it does while the activity runs. */
  protected inTime(act: () => void): void {
    if (!isEndAct(this.ActId)) act();
  }
}

/** It rewards what is paid while the activity runs. */
export abstract class payment_view extends offer_view {
  txtPaid!: Label;
  btnRecharge!: Node;

  didClickRecharge(): void {
    this.inTime(() => openDesignatedUI(VIEW.recharge));
  }
}
