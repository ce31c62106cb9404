/*
 * Supplies made-up data to show the legion pages and their rows on their own. Pages get messages
 * and a tab of the hub, while rows get the very arguments of their initData.
 */
import { farStage, now, type Samples } from '../../dev/kit/sample';
import { inLegion, legionTab } from '../legions/samples';
import type { Guard } from './guards';

const soon = now + 1476;
/**
 * Covers three states: guard 1 beaten up to 17, guard 2 in a fight at level 12 with 64% health,
 * guard 3 at rest.
 */
const messages = {
  ...farStage,
  ...inLegion,
  MsgFrontRsp: { list: [{ id: 1, lv: 3 }] },
  MsgProtectCacheRsp: {
    allipro: [
      { id: 1, lv: 17 },
      { id: 3, lv: 6 },
    ],
    proCache: [{ id: 2, lv: 12, chcheHp: 6400 }],
    alliprocd: [{ id: 3, expired: soon }],
    proWin: 46,
  },
};

/**
 * All three have full health for want of a fight, and the last one rests.
 */
const guards = ['白额虎王', '黑山贼王', '鬼面魔将'].map((name, place): Guard => {
  const reward = [{ type: 'currency', value: '12:98' }];
  const cdData = place === 2 ? { id: 3, expired: soon } : undefined;
  return {
    type: place + 1,
    lv: 12,
    cfgProtect: { type: place + 1, lv: 12, name, reward },
    cacheData: undefined,
    cdData,
  };
});

export const samples: Samples = {
  legion_build_sys: { messages, hub: legionTab(2) },
  legion_build_unit: { messages, rows: [1, 2, 3].map(type => ({ type })) },
  legion_attradd_sys: { messages, hub: legionTab(3) },
  legion_attradd_unit: { messages, rows: [7, 0, 0, 0].map((lv, place) => ({ type: place + 1, lv })) },
  legion_shop_sys: { messages, hub: legionTab(6) },
  legion_protect_sys: { messages, hub: legionTab(4) },
  legion_protect_unit: { messages, rows: guards },
};
