import type { Common } from '../../../../content/made/messages';
import { partOfSeason, rulesOf } from '../../../world/calendar';
import type { Player } from '../../player';
import { claims } from '../claims';
import { type Owner, roundOf } from '../late';

interface Tally extends Pick<Parameters<typeof claims>[0], 'contentsOf'> {
  actId: number;
  /** `cond[0]` of the rules that are its milestones; `cond[1]` says how much each asks for. */
  kind: string;
  /** Title of the letter with what was reached and never claimed. */
  letter: string;
}

/** Counts a player's draws, or the luck that they bring, as long as a season lasts. */
export function counter(actId: number) {
  const counted = partOfSeason(`drawn${actId}`, actId, () => ({ count: 0 }));
  return {
    count: (owner: Owner): number => counted(owner).count,
    add(owner: Owner, more: number): void {
      counted(owner).count += more;
    },
  };
}

/** The same with milestones, which are claimed. */
export function tally({ actId, kind, contentsOf, letter }: Tally) {
  const { count, add } = counter(actId);
  const rewards = claims({
    actId,
    isEarned: (player, { cond }) => cond[0] === kind && count(player) >= Number(cond[1]),
    contentsOf,
    letter,
  });
  /** Numbers of the rules, from 1. */
  const milestones = (player: Player) =>
    rulesOf(roundOf(player, actId).name || actId).flatMap(({ cond }, place) =>
      cond[0] === kind ? [{ number: place + 1, cond: Number(cond[1]) }] : [],
    );
  const numberOf = (player: Player, pos: number) => milestones(player)[pos - 1]?.number ?? 0;

  return {
    count,
    add(player: Player, more: number): void {
      add(player, more);
      rewards.note(player);
    },
    /** Of each milestone. */
    states(player: Player): { cond: number; status: number }[] {
      const states = rewards.states(player);
      return milestones(player).map(({ number, cond }) => ({ cond, status: states[number - 1] }));
    },
    /** Gives what a milestone brings, and shows it; they are numbered from 1. */
    claim: (player: Player, pos: number): void => rewards.claim(player, numberOf(player, pos)),
    /** The same for whoever shows it himself. */
    take: (player: Player, pos: number): Common.Reward[] => rewards.take(player, numberOf(player, pos)),
  };
}
