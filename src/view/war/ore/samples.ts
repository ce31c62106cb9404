/*
 * Supplies made-up server replies and row data with which the mining views can be shown without a
 * server. The helpers build ores, counters and ore kinds, and the exported table assigns them to
 * views by name.
 */
import type { DigOre, Replies } from '../../../../content/made/messages';
import { HERO } from '../../../../content/names';
import { Config } from '../../../tables/config';
import { now, OWN_ID, ownRole, type Samples } from '../../dev/kit/sample';

const robber = { roleId: 7, name: '醉卧沙场' };
/**
 * Ends 7030 after now, so it counts as still running. Of the targets, only role 4 gets an outfit,
 * as its id divides by 4.
 */
const ore = (id: number, name: string, lv: number, roleId: number, robList: DigOre.Robber[] = []): DigOre.Ore => ({
  id,
  roleId,
  name,
  lv,
  aname: '龙骧军',
  expired: now + 7030,
  head: HERO.ownGuard,
  outfit: roleId % 4 ? 0 : 6,
  robList,
});
const counter = (type: number, today: number) => ({
  type,
  today,
  todayall: 3,
  nextcount: 0,
  buy: 0,
  toweekall: 0,
  buyweek: 0,
  costcount: 0,
});

/**
 * The third target has been robbed three times, the others not at all.
 */
const targets = [
  ore(2, '何惊鸿', 60, 1),
  ore(1, '青萝', 36, 2),
  ore(3, '小楼听雨', 52, 3, [robber, robber, robber]),
  ore(4, '韦孤城', 80, 4),
  ore(2, '李长风', 41, 5),
];

const messages: Partial<Replies> = {
  ...ownRole,
  MsgAllCountRsp: { data: [counter(11, 1), counter(12, 3)] },
  MsgOreInfoRsp: { quality: 3, refresh: 1, oreList: [ore(3, '白马听风', 36, OWN_ID)], tarList: targets },
};

/**
 * The getter reads the digore table when a row is used, not when this module loads.
 */
const kind = (id: number) => ({
  get digCfg() {
    return { id, ...Config('digore')![id] };
  },
  select: id === 1,
  // The direct row calls this after sending, so it must exist even where there is no popup to
  // close.
  chosen: () => {},
});

export const samples: Samples = {
  dig_copy_sys: { messages },
  dig_copy_unit: { rows: [1, 2, 3].map(kind) },
  dig_copyAtk_unit: { messages, rows: targets.slice(0, 3).map((digData, place) => ({ digData, pos: place + 1 })) },
  dig_direct_sys: { messages },
  dig_direct_unit: { messages, rows: [1, 4].map(kind) },
  dig_atk_sys: { messages, data: { digInfo: targets[0], pos: 1 } },
  dig_result_sys: { data: { digInfo: ore(2, '白马听风', 36, 1, [robber]) } },
};
