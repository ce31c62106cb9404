import type { Common, Replies } from '../../../../content/made/messages';
import { Config } from '../../../tables/config';
import { now, ownRole, type Samples } from '../../dev/kit/sample';

const hitter = (name: string, totalAck: number, rank: number): Common.Hitter => ({
  roleId: totalAck,
  name,
  totalAck,
  attack: [],
  beginTime: 0,
  time: 0,
  rank,
});
const boss = (id: number, hp: number, expired = 0, ...roleList: Common.Hitter[]): Common.Boss => ({
  id,
  type: 0,
  hp,
  status: 0,
  expired,
  roleList,
});

const messages: Partial<Replies> = {
  ...ownRole,
  MsgAllCountRsp: {
    data: [{ type: 23, today: 2, todayall: 3, nextcount: now + 2535, buy: 0, toweekall: 0, buyweek: 0, costcount: 3 }],
  },
  MsgWorldBossInfoRsp: {
    bossInfo: [
      boss(1, 0, now + 276),
      boss(2, 590_000, 0, hitter('醉卧沙场', 430_000, 1), hitter('韦孤城', 380_000, 2)),
      boss(3, 2_580_000),
    ],
  },
};

export const samples: Samples = {
  copy_arrest_sys: { messages },
  copy_arrest_unit: {
    messages,
    rows: [
      {
        get bossCfg() {
          return Config('worldboss')![2];
        },
        isOpen: true,
        bossData: messages.MsgWorldBossInfoRsp?.bossInfo?.[1],
      },
    ],
  },
  arrest_reward_sys: {
    data: {
      botReward: 51_020,
      showList: [1, 2, 3, 4].map(place => ({
        cfgInfo: {
          rank: [
            [1, 1],
            [2, 3],
            [4, 10],
            [11, 9999],
          ][place - 1],
          reward: 51_020 + place,
        },
      })),
    },
  },
  arrest_reward_unit: { rows: [{ cfgInfo: { rank: [2, 3], reward: 51_022 } }] },
};
