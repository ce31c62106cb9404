import { ruleKind } from '../rule';

/** 七日登录 and 七日签到: what each day brings on which a new player comes. */
export const logins = { day: ruleKind(undefined, { day: Number }) };
