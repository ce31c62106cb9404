import { BUTTON, CURRENCY, ITEM } from '../names';
import type { Deed } from './deeds';

export type Term = 'day' | 'week' | 'month';
type Things = readonly (readonly [id: number, count: number])[];

/** What 王侯晋升 asks for. */
interface Task {
  title: string;
  /** With a place for the goal. */
  text: string;
  goal: number;
  reward: Things;
  /** What it counts, and the function that it waits for. Without them it counts the other tasks of its term. */
  deed?: Deed;
  button?: number;
}

/** The coupons of a week are enough for all that 限时兑换 offers in it. */
const DAILY: Things = [
  [CURRENCY.gold, 5],
  [ITEM.coupon, 2],
];

const TERMS: Record<Term, readonly Task[]> = {
  day: [
    {
      title: '闯荡',
      text: '挑战日常副本${str0}次',
      goal: 6,
      reward: DAILY,
      deed: 'dungeon',
      button: BUTTON.dailyDungeons,
    },
    {
      title: '竞技',
      text: '在竞技场挑战${str0}次',
      goal: 5,
      reward: DAILY,
      deed: 'arena',
      button: BUTTON.arena,
    },
    {
      title: '捐献',
      text: '向军团捐献${str0}次',
      goal: 3,
      reward: DAILY,
      deed: 'donation',
      button: BUTTON.legion,
    },
    {
      title: '缉拿',
      text: '缉拿要犯${str0}次',
      goal: 2,
      reward: DAILY,
      deed: 'arrest',
      button: BUTTON.arrest,
    },
    {
      title: '勤勉',
      text: '完成其余${str0}项每日任务',
      goal: 4,
      reward: [
        [ITEM.recruitOrder, 1],
        [ITEM.coupon, 5],
      ],
    },
  ],
  week: [
    {
      title: '招募',
      text: '招募武将${str0}次',
      goal: 7,
      reward: [[ITEM.eliteOrder, 1]],
      deed: 'recruitment',
      button: BUTTON.recruitment,
    },
    {
      title: '试剑',
      text: '在试剑台挑战${str0}次',
      goal: 10,
      reward: [[ITEM.eliteOrder, 1]],
      deed: 'weaponTrial',
      button: BUTTON.weaponTrial,
    },
    {
      title: '巡行',
      text: '完成巡行任务${str0}次',
      goal: 10,
      deed: 'patrol',
      button: BUTTON.patrol,
      reward: [
        [ITEM.grandInvitation, 1],
        [ITEM.spiritJade, 1],
      ],
    },
    {
      title: '守护',
      text: '参与军团守护${str0}次',
      goal: 12,
      deed: 'guard',
      button: BUTTON.legion,
      reward: [
        [ITEM.returnPill, 1],
        [ITEM.insightCoin, 2],
      ],
    },
    {
      title: '擂台',
      text: '在擂台挑战${str0}次',
      goal: 15,
      deed: 'ladder',
      button: BUTTON.ladder,
      reward: [
        [ITEM.overlordToken, 5],
        [ITEM.insightCoin, 3],
      ],
    },
  ],
  month: [
    {
      title: '签到',
      text: '签到${str0}次',
      goal: 20,
      reward: [[ITEM.royalOrder, 1]],
      deed: 'signIn',
      button: BUTTON.signIn,
    },
    { title: '赠礼', text: '在私聊中向好友赠礼${str0}次', goal: 30, reward: [[ITEM.redPacket, 1]], deed: 'gift' },
    {
      title: '访贤',
      text: '寻访贤士${str0}次',
      goal: 100,
      reward: [[ITEM.scholarCard, 1]],
      deed: 'sage',
      button: BUTTON.sages,
    },
    {
      title: '国战',
      text: '开启国战功勋宝箱${str0}个',
      goal: 40,
      reward: [[ITEM.musterOrder, 2]],
      deed: 'warChest',
      button: BUTTON.countryWar,
    },
    {
      title: '无尽',
      text: '在无尽试炼通过${str0}层',
      goal: 300,
      reward: [[ITEM.heroCard, 2]],
      deed: 'floor',
      button: BUTTON.endlessTrial,
    },
  ],
};

/** Their places, from 1, are rows of `generalorder`. */
export const TASKS = Object.entries(TERMS).flatMap(([term, tasks]) =>
  tasks.map(task => ({ ...task, term: term as Term })),
);
