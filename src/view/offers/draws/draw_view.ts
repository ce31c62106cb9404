import type { Common } from '../../../../content/made/messages';
import { CURRENCY } from '../../../../content/names';
import type { RuleReader } from '../../../../content/rules/rule';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { type milestone_track, stepsReached } from '../../../kit/offers/milestone_track';
import { REWARD_STATES } from '../../../kit/offers/reward_row';
import type { CellItem } from '../../../kit/things/item_cell';
import type { Rewarding } from '../../../mgrs/data/active/rules';
import { offer_view } from '../offer_view';

const PREVIEW = 1001368;
const CHESTS = [undefined, 'bronze', 'silver', 'gold', 'qilin'] as const;

/** A milestone: what it asks for, and whether it has been reached and claimed. */
interface Mark {
  cond: number;
  status: number;
}

export const prizeIn = ({ reward }: Rewarding): CellItem | undefined => getItemDataAtStr(reward, false)[0];

/** Tells what a draw has brought, once its light has stopped. */
export function showPrizes(list: readonly Common.Reward[]): void {
  kivra.ViewMgr.showRewardGet(list);
  kivra.ViewMgr.showBuyMallSuccTips({ list });
}

/** A screen to draw on as long as an activity runs. */
export abstract class draw_view extends offer_view {
  /** What a rule asks for. */
  protected goldFor(kind: RuleReader<{ gold: number }>): { id: number; count: number } {
    return { id: CURRENCY.gold, count: this.ruleOf(kind).gold ?? 0 };
  }

  /** Chests along a bar. Whoever passes the last one while it waits to be earned again begins anew. */
  protected showSteps(track: milestone_track, marks: readonly Mark[], reached: number, unit = ''): void {
    const last = marks[marks.length - 1];
    if (!last) return;
    const value = reached > last.cond && !last.status ? reached % last.cond : reached;
    track.setSteps(
      marks.map(({ cond, status }, place) => ({
        text: `${cond}${unit}`,
        state: REWARD_STATES[status] ?? 'waiting',
        chest: CHESTS[place],
      })),
      stepsReached(
        marks.map(({ cond }) => cond),
        value,
      ),
    );
  }

  /** Shows what there is to be won, for whoever cannot claim it now. */
  protected preview(rule: Rewarding | undefined): void {
    kivra.ViewMgr.showUI('weapon_pass_sys', null, 0, {
      reward: getItemDataAtStr(rule?.reward),
      txtNameId: PREVIEW,
    });
  }

  protected override showTime(): void {
    this.time?.countToEndOf(this.ActId);
  }
}
