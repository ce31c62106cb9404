import type { Common } from '../../../content/made/messages';
import { type Rule, type RuleReader, ruleKind } from '../../../content/rules/rule';
import { allRulesOf, rewardsIn, seasonOf } from '../../world/calendar';
import { part } from '../../world/roles';
import { onDeed } from '../deeds';
import { showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import type { Player } from '../player';
import { ErrorId, Refusal } from '../refusal';
import { type Absent, type Again, byMail, type Owner, roundOf } from './late';
import { onPurchase } from './purchases';

/** Not earned yet, to be claimed, claimed. */
export const [WAITING, READY, TAKEN] = [0, 1, 2];

interface Earning<Named extends object> {
  actId: number;
  /** The rules that bring a reward, if not all do. */
  rule?: RuleReader<Named>;
  /** Whether the player has done what a rule asks for; `place` counts from 0. */
  isEarned(player: Absent, rule: Named, place: number): boolean;
  /** All can be earned again each day or week; else once a season. An activity may have claims of each kind. */
  every?: Again;
  /** Tells them from other claims of the same activity. */
  kind?: string;
  /** What it brings, where that is not all that the rule says. */
  contentsOf?(owner: Owner, rule: Named & Pick<Rule, 'reward'>): Common.Reward[];
  /** What payments and deeds have earned and nobody claimed in time comes in a letter of this title. */
  letter?: string;
}

const ANY = ruleKind(undefined, {});

/** The rewards of an activity: each rule has one, to be claimed once. Numbers of rewards begin with 1. */
export function claims<Named extends object>(earning: Earning<Named>) {
  const {
    actId,
    rule: ruled = ANY as RuleReader<object> as RuleReader<Named>,
    isEarned,
    every,
    kind,
    letter,
  } = earning;
  const { contentsOf = (_, rule) => rewardsIn(rule) } = earning;
  const name = [`${actId}${every ?? ''}`, kind].filter(Boolean).join('-');
  const taken = part(`claimed${name}`, () => ({
    round: '',
    numbers: [] as number[],
    /** What had been earned when that was last noted. */
    paid: [] as number[],
  }));
  function rewardOf(owner: Owner, round: string, number: number): Common.Reward[] {
    const rule = allRulesOf(round)[number - 1];
    return contentsOf(owner, { ...ruled.read(rule)!, reward: rule.reward });
  }

  /** What was taken in the present round, and noted. */
  function ownOf(owner: Owner): { numbers: number[]; paid: number[] } {
    const own = taken(owner.role);
    return own.round === roundOf(owner, actId, every) ? own : { numbers: [], paid: [] };
  }
  function states(player: Absent): number[] {
    const { numbers, paid } = ownOf(player);
    const round = roundOf(player, actId, every);
    // after the end nothing more is earned
    const isOver = letter && round && !seasonOf(player.realm, actId, false, player.role);
    return allRulesOf(round || actId).map((rule, place) => {
      if (numbers.includes(place + 1)) return TAKEN;
      const asked = ruled.read(rule);
      const isReady = isOver ? paid.includes(place + 1) : asked && isEarned(player, asked, place);
      return isReady ? READY : WAITING;
    });
  }
  /** These are taken now. */
  function mark(owner: Owner, numbers: readonly number[]): void {
    const round = roundOf(owner, actId, every);
    Object.assign(taken(owner.role), { round, numbers: [...ownOf(owner).numbers, ...numbers] });
  }
  /** Takes a reward that is ready, and tells what it is: the caller gives it to the player. */
  function take(player: Player, number: number): Common.Reward[] {
    const round = roundOf(player, actId, every);
    if (!round) throw new Refusal(ErrorId.Over);
    if (states(player)[number - 1] !== READY) throw new Refusal(ErrorId.NoReward);
    mark(player, [number]);
    return rewardOf(player, round, number);
  }
  /** Gives a reward that is ready, and shows it. */
  function claim(player: Player, number: number): void {
    const list = take(player, number);
    trade(player, { give: list });
    showGains(player, list);
  }

  const mailLate =
    letter === undefined
      ? undefined
      : byMail(letter, owner => {
          const own = taken(owner.role);
          if (own.round === roundOf(owner, actId, every)) return [];
          const late = own.paid.filter(number => !own.numbers.includes(number));
          // who looks back at the last second of that round finds them taken
          Object.assign(own, { numbers: [...own.numbers, ...late], paid: [] });
          return late.flatMap(number => rewardOf(owner, own.round, number));
        });
  /** Remembers what is earned by now, for the letter: payments and deeds are followed by this, all else calls it. */
  function note(player: Absent): void {
    const round = roundOf(player, actId, every);
    if (!mailLate || !round) return;
    const paid = states(player).flatMap((state, place) => (state === READY ? [place + 1] : []));
    const own = taken(player.role);
    const isNew = own.round !== round || paid.some(number => !own.paid.includes(number));
    if (!paid.length || !isNew) return;
    mailLate(player);
    Object.assign(own, { round, numbers: ownOf(player).numbers, paid });
  }

  if (mailLate) {
    onPurchase(note);
    onDeed(note);
  }
  return { states, mark, take, claim, note, mailLate };
}
