/*
 * Sample data for the views of the tournament. Everything is derived from `NAMES`, which stand in
 * the order of the plates, so that lists by seed, by rank and by seat agree on who is who.
 */
import type { FightParty } from '../../../../content/made/messages';
import { HERO } from '../../../../content/names';
import { BRACKET } from '../../../../content/rules/bracket';
import { farStage, OWN_ID, ownRole, type Samples } from '../../dev/kit/sample';

const NAMES = [
  ...['醉卧沙场', '南宫夜雨', '何惊鸿', '江山如画', '韦孤城', '一剑霜寒', '陆听涛', '云中鹤'],
  ...['司马长歌', '青萝', '千钧', '老卒温酒', '白马听风', '小楼听雨', '李长风', '映雪'],
];

const finalists = NAMES.map((name, place): FightParty.Contestant => {
  // One of them is the player himself, so that his own plate is coloured differently.
  const roleId = name === '白马听风' ? OWN_ID : place + 1;
  return { roleId, name, lv: 113 - place, head: HERO.ownSpear + (place % 8) };
});
/** Seeds stand in the list, names on the plates. */
const seeded = BRACKET.map((_, seed) => finalists[BRACKET.indexOf(seed + 1)]);
/**
 * Best first. The first eight must come from different pairs of plates, the first four from
 * different quarters and the first two from different halves; otherwise two winners would fall
 * into the same match.
 */
const WINNERS = ['醉卧沙场', '白马听风', '韦孤城', '青萝', '何惊鸿', '云中鹤', '老卒温酒', '李长风'];
const ranked = [...WINNERS, ...NAMES.filter(name => !WINNERS.includes(name))].map((name): FightParty.Finalist => {
  const place = NAMES.indexOf(name);
  const { roleId, lv } = finalists[place];
  return { roleId, name, lv, pos: BRACKET[place], hisData: [place + 1] };
});

/**
 * The seventh holder is left out, so that one seat is free.
 */
const list = finalists
  .slice(0, 8)
  .flatMap((holder, place) => (place === 6 ? [] : { ...holder, rank: place + 1, outfit: place }));
/**
 * Equal counts, with which the cheer button is on.
 */
const counter = { today: 1, todayall: 1, nextcount: 0, buy: 0, toweekall: 0, buyweek: 0, costcount: 0 };
/** It begins on the seventh day of a server. */
const openDay = { name: 'openSerDay', value: '30' };
const messages = {
  ...farStage,
  MsgRoleAttrUpdate: { data: [...ownRole.MsgRoleAttrUpdate!.data!, openDay] },
  MsgAllCountRsp: { data: [{ ...counter, type: 25 }] },
  MsgFirstListRsp: { list },
  MsgLastListRsp: { list: seeded },
};
/**
 * Turned around as in the answer of the server, because `showBracket` turns it back. Only the
 * first group has results.
 */
const finals = [{ group: 1, list: ranked.toReversed() }];
const winners = { name: '醉卧沙场', oldName: '韦孤城', servList: [1, 20] };
const record = { head: HERO.ownSpear, otherHead: 10_018, name: '醉卧沙场', otherName: '白马听风' };
/**
 * A `result` of 2 is a win of the left side, so the second battle is the lost one.
 */
const battles = [2, 1, 2].map((result, place) => ({ ...record, hisId: place + 1, result }));

export const samples: Samples = {
  city_duel3_sys: {
    messages,
    hour: 22,
    hub: { name: 'city_duel_sys', data: { chooseNum: 1 } },
    // legions have a message of the same name
    before: () => kivra.NewStore.dispatchData(Proto_MAP.FightParty.MsgLastRankRsp.id, { list: finals }),
    // Sent once the view is open, because it takes the winners from the message and does not read
    // them from the store.
    opened: () => kivra.NewStore.dispatchData(Proto_MAP.FightParty.MsgGetFirstWinRsp.id, winners),
  },
  city_duel_unit: { rows: [undefined, { ...list[0] }], messages, hour: 12 },
  city_duel7_unit: { messages, filled: view => view.setData({ list: seeded, showFinal: true }) },
  city_duel4_pop: { data: { list: battles } },
  city_duel4_unit: { rows: battles },
};
