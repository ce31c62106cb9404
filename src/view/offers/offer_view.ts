import type { RuleReader } from '../../../content/rules/rule';
import { isEndAct } from '../../helpers/ways/gates';
import type { countdown } from '../../kit/controls/countdown';
import { type RuleRow, ruleOf, rulesOf } from '../../mgrs/data/active/rules';
import { view_base } from '../view_base';

/** A page of an activity. */
export abstract class offer_view extends view_base {
  ActId = 0;
  time: countdown | undefined;

  protected get active() {
    return kivra.DataMgr.getDataInst('Active');
  }

  protected rulesOf<Named extends object>(kind: RuleReader<Named>): RuleRow<Named>[] {
    return rulesOf(this.ActId, kind);
  }

  /** The first of a kind, or an empty one. */
  protected ruleOf<Named extends object>(kind: RuleReader<Named>): Partial<RuleRow<Named>> {
    return ruleOf(this.ActId, kind);
  }

  protected showTime(): void {
    this.time?.countTo(this.active.getActivityOpenTimeEnded(this.ActId));
  }

  /** Whatever a button does, it does while the activity runs. */
  protected inTime(act: () => void): void {
    if (!isEndAct(this.ActId)) act();
  }
}
