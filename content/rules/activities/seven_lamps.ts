import { ruleKind } from '../rule';

/** 七星灯. */
export const sevenLamps = { lamp: ruleKind(1, {}) };
