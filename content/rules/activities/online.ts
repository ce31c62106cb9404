import { ruleKind } from '../rule';

/** Seconds online that each reward takes: on the stage one after the other, in 福利 all of a day together. */
export const online = { reward: ruleKind(undefined, { seconds: Number }) };
