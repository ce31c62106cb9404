import type { Activity as Messages } from '../../../../content/made/messages';
import { TAKEN } from '../../../global/rewards';
import { dataOf } from '../../../helpers/data';
import type { Reducers } from '../../../newReducer';
import { changeRecord } from '../../shared/lists';
import { change, copy, keepIn, merge } from '../../shared/slices';

type Entry = Record<string, unknown>;
type Lists = Record<string, Entry[] | undefined>;

/** Makes the reducer that marks a reward as taken in one of the lists. */
function take(name: string) {
  return (lists: Lists, { key }: { key: number }) => {
    changeRecord(lists[name], { key, status: TAKEN }, 'key');
    return lists;
  };
}

/** Makes the reducer of the gifts that are earned by speed; their lists have different keys. */
function changeGifts(keyOf: (list: string) => string | undefined) {
  return (gifts: Lists, { list = [], point, startTime }: Messages.MsgOpenSerGiveUpdateByType) => {
    for (const { type, ...given } of list) {
      const key = keyOf(type);
      const entries = (given as Lists)[type];
      const known = gifts[type];
      if (key && known) gifts[type] = known.map(old => dataOf(entries, key, old[key]) ?? old);
    }
    return Object.assign(gifts, { point, startTime });
  };
}

const KEYS: Record<string, string | undefined> = { speed: 'type', awdStatus: 'key' };

/** The activities of a new server. The local world sends none of this. */
export const openings: Reducers<'Activity'> = {
  MsgOpenSerDayRwdRsp: take('awdStatus'),
  MsgOpenSerBoxRwdRsp: take('boxStatus'),
  MsgOpenSerDailyRwdRsp: take('serStatus'),

  MsgSerLimitRsp(offers: { limitStatus?: Messages.KeyCount[] }, { key }) {
    const offer = dataOf(offers.limitStatus, 'key', key);
    if (offer) offer.count++;
    return offers;
  },

  MsgOpenSerGiveUpdateByType: changeGifts(list => KEYS[list]),
  MsgOpenSerGiveRwdUpdate: changeGifts(() => 'key'),

  MsgGetOpenActInfoRsp: (info: { useData?: number }, message) =>
    info.useData ? change(info, { useData: message.useData }) : merge(info, message),

  /** Fields that nobody has asked for are left out. */
  MsgTreasureRollRsp: (treasure: object, message) =>
    copy(...Object.keys(treasure).filter(field => field in message))(treasure, message),

  MsgCollectWordInfoRsp: merge,
  MsgActKillBossRsp: keepIn('actKillBoss'),
  MsgGetCheapRwdInfoRsp: keepIn('fundsInfo'),
  MsgGetLimitBuyInfoRsp: keepIn('weeklyInfo'),
  MsgGetLimitBuyRwdRsp: keepIn('awardGet'),
  MsgUpdateWordRsp: keepIn('UpdateWordInfo'),
};
