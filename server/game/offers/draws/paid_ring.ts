import type { RuleReader } from '../../../../content/rules/rule';
import { rewardsIn, rulesOf, seasonOf } from '../../../world/calendar';
import { part } from '../../../world/roles';
import { trade } from '../../goods/trade';
import type { Player } from '../../player';
import { ErrorId, Refusal } from '../../refusal';
import { byMail, type Owner, roundOf } from '../late';
import { onPurchase } from '../purchases';
import { graded, luck } from './luck';

interface PaidRing {
  actId: number;
  /** The rule that says for how many yuan there is a draw. */
  price: RuleReader<{ yuan: number }>;
  /** The rules that are its slots. */
  slot: RuleReader<{ grade: number }>;
  /** So many draws come without a payment. */
  free?: number;
  /** Title of the letter with what nobody has drawn in time. */
  letter: string;
  /** After a payment. */
  tell(player: Player): void;
}

/** A ring of prizes that payments turn. */
export function paidRing({ actId, price, slot, free = 0, letter, tell }: PaidRing) {
  const { draw } = luck(String(actId));
  /** Yuan that were paid in a season, and draws that were made. */
  const kept = part(`paidRing${actId}`, () => ({ season: '', yuan: 0, used: 0 }));
  type State = ReturnType<typeof kept>;

  function stateOf(owner: Owner): State {
    const own = kept(owner.role);
    const season = roundOf(owner, actId);
    return own.season === season ? own : { season, yuan: 0, used: 0 };
  }
  const earned = ({ season, yuan }: State) => Math.floor(yuan / rulesOf(season || actId, price)[0].yuan);

  /** Which slots come next. */
  function turn(owner: Owner, state: State, times: number) {
    const slots = rulesOf(state.season || actId, slot);
    const grades = graded([...slots.keys()], place => slots[place].grade);
    const places = Array.from({ length: times }, () => draw(owner, grades));
    Object.assign(kept(owner.role), state, { used: state.used + times });
    return { numbers: places.map(place => place + 1), prizes: places.flatMap(place => rewardsIn(slots[place])) };
  }

  const mailLate = byMail(letter, owner => {
    const late = kept(owner.role);
    if (late.season === roundOf(owner, actId)) return [];
    // those without a payment came first, and end with the season
    const left = Math.max(0, earned(late) - Math.max(0, late.used - free));
    const { prizes } = turn(owner, late, left);
    kept(owner.role).used = earned(late) + free;
    return prizes;
  });

  onPurchase((player, { price: yuan }) => {
    if (!seasonOf(player.realm, actId, false, player.role)) return;
    mailLate(player);
    const state = stateOf(player);
    Object.assign(kept(player.role), state, { yuan: state.yuan + yuan });
    tell(player);
  });

  return {
    /** Draws that payments have earned, and all that were made. */
    state(player: Player) {
      const state = stateOf(player);
      return { yuan: state.yuan, earned: earned(state), used: state.used, left: earned(state) + free - state.used };
    },
    /** Gives what so many draws bring, and tells the numbers of their slots. */
    draw(player: Player, times: number): number[] {
      if (!seasonOf(player.realm, actId, false, player.role)) throw new Refusal(ErrorId.Over);
      const state = stateOf(player);
      if (earned(state) + free - state.used < times) throw new Refusal(ErrorId.UsedUp);
      const { numbers, prizes } = turn(player, state, times);
      trade(player, { give: prizes });
      return numbers;
    },
  };
}
