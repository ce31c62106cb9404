import type { Common } from '../content/made/messages';
import activities from './activities.json';

/** A rule or a reward of an activity. What `cond` means is the activity's own affair. */
interface Rule {
  cond: string[];
  reward?: [id: number, count: number][];
}

const rules = activities as unknown as Record<number, Rule[]>;

/** The rows of an activity; none for one without rules. */
export const rulesOf = (actId: number): readonly Rule[] => rules[actId] ?? [];

export const rewardsIn = ({ reward = [] }: Rule): Common.Reward[] => reward.map(([id, count]) => ({ id, count }));

/** Each season of an activity has its own `uid`, which begins with the activity's id. */
export const activityOf = (uid: string): number => Number.parseInt(uid, 10);
