import { ruleKind } from '../rule';

/** 名将天降: draws that are rewarded, and the heroes whom one may hope for. */
export const heroFall = {
  milestone: ruleKind(1, { goal: Number }),
  hero: ruleKind(2, { id: Number }),
};
