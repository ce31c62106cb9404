import { ruleKind } from '../rule';

/** 每日礼包 and 珍宝礼包: what pays for a pack, how it looks, how often a day it is sold, and its title in `i18n`. */
export const gifts = { pack: ruleKind(1, { recharge: Number, picture: String, limit: Number, title: Number }) };
