import { rewardsIn, rulesOf, seasonOf } from '../../world/calendar';
import { part } from '../../world/roles';
import { showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import type { Player } from '../player';
import { ErrorId, Refusal } from '../refusal';

type Rule = ReturnType<typeof rulesOf>[number];

const [WAITING, READY, TAKEN] = [0, 1, 2];

interface Earning {
  actId: number;
  /** Whether the player has done what a rule asks for; `place` counts from 0. */
  isEarned(player: Player, rule: Rule, place: number): boolean;
  /** All can be earned again each day; else once a season. */
  daily?: boolean;
}

/** The rewards of an activity: each rule has one, to be claimed once. Numbers of rewards begin with 1. */
export function claims({ actId, isEarned, daily }: Earning) {
  const taken = part(`claimed${actId}`, () => ({ round: '', numbers: [] as number[] }));

  function roundOf({ realm, role }: Player): string {
    const season = seasonOf(realm, actId, true, role);
    return daily && season ? `${season} ${realm.clock.day()}` : season;
  }
  function takenBy(player: Player): number[] {
    const { round, numbers } = taken(player.role);
    return round === roundOf(player) ? numbers : [];
  }
  /** 0 not earned yet, 1 to be claimed, 2 claimed. */
  function states(player: Player): number[] {
    const numbers = takenBy(player);
    return rulesOf(actId).map((rule, place) => {
      if (numbers.includes(place + 1)) return TAKEN;
      return isEarned(player, rule, place) ? READY : WAITING;
    });
  }
  /** Gives a reward that is ready, and shows it. */
  function claim(player: Player, number: number): void {
    const round = roundOf(player);
    if (!round || states(player)[number - 1] !== READY) throw new Refusal(ErrorId.NoReward);
    const list = rewardsIn(rulesOf(actId)[number - 1]);
    Object.assign(taken(player.role), { round, numbers: [...takenBy(player), number] });
    trade(player, { give: list });
    showGains(player, list);
  }
  return { states, claim };
}
