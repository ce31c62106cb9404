import { rewardsIn, rulesOf, seasonOf } from '../../world/calendar';
import { part } from '../../world/roles';
import { eachMorning, greet } from '../arrival';
import { showGains } from '../goods/gains';
import { post } from '../goods/mail';
import { totals, trade } from '../goods/trade';
import type { Player } from '../player';
import { ErrorId, Refusal } from '../refusal';
import { onPurchase } from './purchases';

type Rule = ReturnType<typeof rulesOf>[number];

const [WAITING, READY, TAKEN] = [0, 1, 2];
const LATE = '主公充值所得之赏尚未领取，今随信奉上，敬请查收。';

interface Earning {
  actId: number;
  /** Whether the player has done what a rule asks for; `place` counts from 0. */
  isEarned(player: Player, rule: Rule, place: number): boolean;
  /** All can be earned again each day; else once a season. */
  daily?: boolean;
  /** Rewards for payments are never lost: those that nobody claimed in time come in a letter of this title. */
  letter?: string;
}

/** The rewards of an activity: each rule has one, to be claimed once. Numbers of rewards begin with 1. */
export function claims({ actId, isEarned, daily, letter }: Earning) {
  const taken = part(`claimed${actId}`, () => ({
    round: '',
    numbers: [] as number[],
    /** What the last payment of the round had earned. */
    paid: [] as number[],
  }));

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

  function notePaid(player: Player): void {
    sendLate(player);
    const round = roundOf(player);
    const ready = states(player).flatMap((state, place) => (round && state === READY ? [place + 1] : []));
    Object.assign(taken(player.role), { round, numbers: takenBy(player), paid: ready });
  }
  function sendLate(player: Player): void {
    const own = taken(player.role);
    if (own.round === roundOf(player)) return;
    const late = own.paid.filter(number => !own.numbers.includes(number));
    own.paid = [];
    const attach = totals(late.flatMap(number => rewardsIn(rulesOf(actId)[number - 1])));
    if (attach.length) post(player.game, player.role, { titleStr: letter, str: [LATE], attach });
  }
  if (letter) {
    onPurchase(notePaid);
    greet(sendLate);
    eachMorning(sendLate);
  }
  return { states, claim };
}
