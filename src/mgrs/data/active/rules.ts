import type { RuleReader } from '../../../../content/rules/rule';
import type { ActivityConfig } from './activity_configs';

/** Any rule, for what it brings. */
export type Rewarding = Pick<ActivityConfig, 'reward'>;
/** A rule with what it says by name, its reward, and as `key` its place among all rules of the activity. */
export type RuleRow<Named extends object> = Omit<ActivityConfig, 'cond'> & Named;

/** The rules of an activity that are of a kind; none before they have come. */
export function rulesOf<Named extends object>(actId: number, kind: RuleReader<Named>): RuleRow<Named>[] {
  const { data = [] } = kivra.DataMgr.getDataInst('Active').getActCacheCfgsById(actId);
  return kind.in(data);
}

/** The first of them, or an empty one. */
export const ruleOf = <Named extends object>(actId: number, kind: RuleReader<Named>): Partial<RuleRow<Named>> =>
  rulesOf(actId, kind)[0] ?? {};
