/*
 * Supplies sample data for showing the views and rows of the pavilions without a server. Views get
 * the data they would be opened with, plus messages that fill the store; rows get a few entries in
 * different states. The messages describe the weapon pavilion, though every pavilion counts as
 * running.
 */
import { ACTIVITY, BUTTON, GEAR, ITEM } from '../../../../content/names';
import { PAVILIONS } from '../../../../content/rules/pavilions';
import { ownRole, running, type Samples } from '../../dev/kit/sample';

const { actId } = PAVILIONS.Weapon;
/**
 * Statuses 0, 1 and 2 with as many bought; against the limit of 2 set below, the last pack is used
 * up.
 */
const gifts = [1891, 1892, 1893].map((recharge, place) => ({ recharge, status: place, count: place }));
/**
 * With the goals below, 36 draws lie between 30 and 60, so the bar reads 36/60.
 */
const state = { count: 36, times: 56, list: gifts };
/**
 * The two goals already reached have states 2 and 1, the others 0.
 */
const milestones = [10, 30, 60, 100, 200].map((key, place) => ({ key, state: [2, 1, 0, 0, 0][place] }));
const during = {
  ...ownRole,
  ...running(...Object.values(PAVILIONS).map(pavilion => pavilion.actId)),
  MsgWeaponDrawInfoRsp: state,
  MsgRankRewardRsp: { actId: ACTIVITY.weaponPavilion, list: milestones },
};
/**
 * Two special prizes and six others. The rates add up to 2 × 50 + 3 × 300 + 3 × 3000 = 10000,
 * which is 100%.
 */
const pool = [
  GEAR.greenDragonBlade,
  GEAR.skyHalberd,
  GEAR.serpentSpear,
  GEAR.silverSpear,
  GEAR.yitianSword,
  ITEM.swordStone,
  ITEM.whettingSand,
  ITEM.swordSpirit,
].map((id, place) => ({
  quality: place < 2 ? 2 : 1,
  rate: place < 2 ? 50 : place < 5 ? 300 : 3000,
  order: place + 1,
  newReward: [{ id, count: place < 5 ? 1 : 110 }],
}));
const tickets = [{ id: ITEM.weaponTicket, count: 22 }];
/**
 * Copied below with each of the three statuses.
 */
const row = { topStr: '累计抽取30次', reward: tickets, status: 0, txtBtn: '12/30', getBack() {} };

export const samples: Samples = {
  monthend_weapon_sys: { data: { btnId: BUTTON.weaponPavilion }, messages: during },
  monthend_weapon_unit: { rows: pool.slice(0, 3) },
  monthend_wearate_sys: { data: { poolList: pool } },
  monthend_wearate_unit: { rows: pool.slice(0, 3) },
  monthend_weareward_sys: {
    data: { actId, count: 36, taskRwd: Object.fromEntries(milestones.map(({ key }) => [key, tickets])) },
    messages: during,
  },
  monthend_weareward_unit: { rows: [row, { ...row, status: 1 }, { ...row, status: 2 }] },
  monthend_weabuy_sys: {
    data: {
      args: 'Weapon',
      actData: Object.fromEntries(gifts.map(({ recharge }) => [recharge, { reward: tickets, count: 2 }])),
    },
    messages: during,
  },
  monthend_weashop_sys: { data: { mallType: PAVILIONS.Card.shop, count: 36 }, messages: during },
};
