import { ACTIVITY } from '../../../content/names';
import { GOLD_PER_YUAN, worth } from '../../../content/rules/values';
import { rewardsIn, rulesOf, season, seasonOf } from '../../world/calendar';
import { part } from '../../world/roles';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { onPurchase } from './purchases';

const { Activity } = proto;

/** How many times as much as the price would buy. */
const BARGAIN = 4;
const KIND = '1';
const [FOR_SALE, READY, TAKEN] = [0, 1, 2];

interface Pack {
  /** Its rows of `recharge` and of `i18n`. */
  id: number;
  title: number;
  yuan: number;
  picture: string;
  items: readonly number[];
}

/** The pack, its `recharge` row, its picture, how often a day it is sold, its title. */
const ruleOf = ({ id, title, yuan, picture, items }: Pack) => ({
  cond: [KIND, String(id), picture, '1', String(title)],
  reward: worth(yuan * GOLD_PER_YUAN * BARGAIN, ...items),
});

season({
  actId: ACTIVITY.dailyGift,
  every: 'week',
  rules: [
    { id: 1831, title: 1002725, yuan: 6, picture: 'gift-bronze', items: [1019, 1002, 1001] },
    { id: 1832, title: 1002726, yuan: 12, picture: 'gift-silver', items: [1005, 1007, 1006, 1008] },
    { id: 1833, title: 1002727, yuan: 30, picture: 'gift-gold', items: [1019, 1144, 1003, 1002, 1001] },
  ].map(ruleOf),
});
season({
  actId: ACTIVITY.treasureGift,
  every: 'week',
  rules: [
    { id: 1881, title: 1002791, yuan: 6, picture: 'treasure-gold', items: [1010, 1014, 1009] },
    { id: 1882, title: 1002792, yuan: 12, picture: 'treasure-jade', items: [1043, 1027, 1162, 1161] },
    { id: 1883, title: 1002793, yuan: 30, picture: 'treasure-qilin', items: [1117, 1004, 1013, 1017] },
  ].map(ruleOf),
});

/** By `recharge` row: how many were bought on the last day of a purchase, and how many wait to be claimed. */
const packs = part('gifts', () => ({}) as Record<number, { day: number; count: number; waiting: number }>);

function giftsOf(actId: number) {
  const sold = rulesOf(actId).map(({ cond }) => ({ recharge: Number(cond[1]), limit: Number(cond[3]) }));

  function stateOf(player: Player, recharge: number) {
    const { day = 0, count = 0, waiting = 0 } = packs(player.role)[recharge] ?? {};
    return { count: day === player.realm.clock.day() ? count : 0, waiting };
  }
  const awdStatus = (player: Player) =>
    sold.map(({ recharge, limit }) => {
      const { count, waiting } = stateOf(player, recharge);
      return { recharge, count, status: waiting ? READY : count < limit ? FOR_SALE : TAKEN };
    });

  function buy(player: Player, id: number): boolean {
    const pack = sold.find(({ recharge }) => recharge === id);
    if (!pack) return false;
    const { count, waiting } = stateOf(player, id);
    if (count >= pack.limit || !seasonOf(player.realm, actId)) throw new Refusal(ErrorId.SoldOut);
    packs(player.role)[id] = { day: player.realm.clock.day(), count: count + 1, waiting: waiting + 1 };
    return true;
  }
  /** Takes one that was bought; `key` counts from 1. */
  function claim(player: Player, key: number) {
    const pack = packs(player.role)[sold[key - 1]?.recharge];
    if (!pack?.waiting) throw new Refusal(ErrorId.NoReward);
    const rewardList = rewardsIn(rulesOf(actId)[key - 1]);
    trade(player, { give: rewardList });
    pack.waiting--;
    return { awdStatus: awdStatus(player), rewardList };
  }
  return { awdStatus, buy, claim };
}

const [daily, treasure] = [ACTIVITY.dailyGift, ACTIVITY.treasureGift].map(giftsOf);
const tellDaily = (player: Player) => player.send(Activity.MsgDailyGiftInfoRsp, { awdStatus: daily.awdStatus(player) });
const tellTreasure = (player: Player) =>
  player.send(Activity.MsgTreasureGiftInfoRsp, { awdStatus: treasure.awdStatus(player) });

answer(Activity.MsgDailyGiftInfoReq, tellDaily);
answer(Activity.MsgTreasureGiftInfoReq, tellTreasure);
eachMorning(tellDaily);
eachMorning(tellTreasure);
onPurchase((player, { id }) => {
  if (daily.buy(player, id)) tellDaily(player);
  if (treasure.buy(player, id)) tellTreasure(player);
});

answer(Activity.MsgDailyGiftRwdReq, (player, { key = 0 }) => {
  player.send(Activity.MsgDailyGiftRwdRsp, daily.claim(player, key));
});
answer(Activity.MsgTreasureGiftRwdReq, (player, { key = 0 }) => {
  player.send(Activity.MsgTreasureGiftRwdRsp, treasure.claim(player, key));
});
