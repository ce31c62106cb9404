import type { Common } from '../../../../content/made/messages';
import type { RuleReader } from '../../../../content/rules/rule';
import { partOfSeason, rulesOf } from '../../../world/calendar';
import type { Player } from '../../player';
import { claims } from '../claims';
import { type Owner, roundOf } from '../late';

interface Tally<Named extends { goal: number }> extends Pick<Parameters<typeof claims<Named>>[0], 'contentsOf'> {
  actId: number;
  /** The rules that are its milestones. */
  rule: RuleReader<Named>;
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
export function tally<Named extends { goal: number }>({ actId, rule, contentsOf, letter }: Tally<Named>) {
  const { count, add } = counter(actId);
  const rewards = claims({
    actId,
    rule,
    isEarned: (player, { goal }) => count(player) >= goal,
    contentsOf,
    letter,
  });
  const milestones = (player: Player) => rulesOf(roundOf(player, actId) || actId, rule);
  const numberOf = (player: Player, pos: number) => milestones(player)[pos - 1]?.key ?? 0;

  return {
    count,
    add(player: Player, more: number): void {
      add(player, more);
      rewards.note(player);
    },
    /** Of each milestone. */
    states(player: Player): { cond: number; status: number }[] {
      const states = rewards.states(player);
      return milestones(player).map(({ key, goal }) => ({ cond: goal, status: states[key - 1] }));
    },
    /** Gives what a milestone brings, and shows it; they are numbered from 1. */
    claim: (player: Player, pos: number): void => rewards.claim(player, numberOf(player, pos)),
    /** The same for whoever shows it himself. */
    take: (player: Player, pos: number): Common.Reward[] => rewards.take(player, numberOf(player, pos)),
  };
}
