import { isEndAct } from '../../helpers/ways/gates';
import type { countdown } from '../../kit/controls/countdown';
import { rulesOf } from '../../mgrs/data/active/conditions';
import { view_base } from '../view_base';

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
