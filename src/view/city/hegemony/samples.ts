/*
 * Supplies made-up standings, tries and battle records with which the hegemony's views can be
 * shown by name. One list of ranked people feeds the pages, the single rows and the records, so
 * they agree with each other. Views that read the store get messages, while single units get rows
 * shaped like the data their initData takes.
 */
import type { Common, WangZhe } from '../../../../content/made/messages';
import { COUNTER, HERO } from '../../../../content/names';
import { ownRole, type Samples } from '../../dev/kit/sample';

/**
 * Keep these sorted from most points to fewest, since ranks are given by order and not worked out
 * from the points.
 */
const PEOPLE: [name: string, head: number, points: number][] = [
  ['醉卧沙场', HERO.guanYu, 540],
  ['韦孤城', HERO.dianWei, 525],
  ['司马长歌', HERO.xiahouDun, 500],
  ['千钧', HERO.huangZhong, 485],
  ['何惊鸿', HERO.lvBu, 470],
  ['江山如画', HERO.zhangFei, 465],
  ['云中鹤', HERO.zhaoYun, 450],
  ['映雪', HERO.simaYi, 435],
  ['老卒温酒', HERO.sunCe, 430],
];
/**
 * The first person gets role 1, rank 1 and level 78; the ninth gets rank 9 and level 78 - 2 × 8 =
 * 62.
 */
const list = PEOPLE.map(([name, head, points], index): Common.RankEntry => {
  return {
    roleId: index + 1,
    name,
    aname: '',
    head,
    lv: 78 - 2 * index,
    allipos: 0,
    title: 0,
    outfit: 0,
    type: 0,
    rankValue: [points],
    point: 0,
    rank: index + 1,
  };
});
/**
 * Here place is an index into list, so 4 means the person of rank 5; it has to stay between 0 and
 * 8, as there is nobody to read beyond.
 */
const record = (place: number, result: boolean): WangZhe.DuelLog => {
  const { name: otherName, head: otherHead, rank: otherRank } = list[place];
  return {
    tarName: '白马听风',
    tarRank: 10,
    tarHead: HERO.ownSpear,
    tarOutfit: 0,
    otherName,
    otherRank,
    otherHead,
    otherOutfit: place % 4,
    result,
    hisId: place,
  };
};
/**
 * Three of five tries are left, so hegemony_sys hides the hint about used up tries and its match
 * button starts a fight without offering to buy one.
 */
const tries = { today: 3, todayall: 5, nextcount: 0, buy: 0, toweekall: 35, buyweek: 0, costcount: 5 };
/**
 * Continues the list: rank 10 comes right after its nine people, and 425 points lie under the 430
 * of the last.
 */
const standing = { rank: 10, point: 425, name: '', head: 0, myName: '' };
/**
 * The role's other attributes are kept and openSerDay is added behind them. The people arrive as
 * list 0, the one hegemony_sys draws as ships; the sample of hegemony_rank_sys puts the same
 * people in list 1 instead.
 */
const messages = {
  MsgRoleAttrUpdate: { data: [...(ownRole.MsgRoleAttrUpdate?.data ?? []), { name: 'openSerDay', value: '30' }] },
  MsgMainPassLvUpdate: { passLv: 200 },
  MsgAllCountRsp: { data: [{ ...tries, type: COUNTER.hegemony }] },
  MsgWangZheUpdateRankRsp: standing,
  MsgGetWZRankListRsp: { index: 0, list },
};
const hub = { name: 'city_duel_sys', data: { chooseNum: 2 } };
const records = { list: [record(0, true), record(4, false)] };

export const samples: Samples = {
  hegemony_sys: { messages, hub, hour: 21 },
  hegemony_unit: { rows: [{ item: list[0], canChallenge: true, click() {} }] },
  hegemony_load_sys: {
    messages,
    data: { name: '醉卧沙场', head: HERO.guanYu, myName: '白马听风' },
    // or it would be over before anybody sees it
    opened(view) {
      view.update = () => {};
    },
  },
  hegemony_look_sys: {
    messages,
    // The records are not among the messages but are triggered as an event, so the view has to be
    // listening by the time this runs.
    opened: () => kivra.NewStore.triggerDesignListener('MsgRankBattleLogRsp', records),
  },
  hegemony_look_unit: { rows: [record(0, true)] },
  hegemony_rank_sys: { messages: { ...messages, MsgGetWZRankListRsp: { index: 1, list } } },
  hegemony_rank_unit: { rows: [{ entry: list[0], value: '积分' }] },
  hegemony_rank2_unit: { messages, rows: list.slice(0, 3) },
  hegemony_reward_sys: { messages },
  hegemony_reward_unit: { rows: [{ rank: [4, 10], reward: [{ type: 'currency', value: '22:320' }] }] },
};
