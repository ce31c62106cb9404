/*
 * Made-up data to fill the views of the weapon trial. Each key of samples is a view, with replies,
 * an event, data or rows for it.
 */
import type { Common, Replies } from '../../../../content/made/messages';
import { GEAR, HERO } from '../../../../content/names';
import { OWN_ID, ownRole, type Samples } from '../../dev/kit/sample';

/**
 * The first three places have 5 at the head of rankValue and the other two 4, while the third
 * number grows by 9 from 62 to 98. The last entry bears the own role's id.
 */
const entries = ['醉卧沙场', '韦孤城', '何惊鸿', '小楼听雨', '白马听风'].map(
  (name, place): Common.RankEntry => ({
    roleId: place === 4 ? OWN_ID : place,
    name,
    head: HERO.ownSpear,
    lv: 60,
    aname: '',
    allipos: 0,
    title: 0,
    outfit: 0,
    type: 6203,
    rankValue: [place < 3 ? 5 : 4, 0, 62 + 9 * place],
    point: 0,
    rank: place + 1,
  }),
);

/**
 * Level 6003 stops at floor 4, so startLevel gives 6003 and level 6004 stays locked.
 */
const messages: Partial<Replies> = {
  ...ownRole,
  MsgAllCountRsp: {
    data: [{ type: 15, today: 2, todayall: 3, nextcount: 0, buy: 0, toweekall: 0, buyweek: 0, costcount: 3 }],
  },
  MsgWeaponFightInfoRsp: {
    list: [
      { id: 6001, lv: 5 },
      { id: 6002, lv: 5 },
      { id: 6003, lv: 4 },
    ],
  },
};

export const samples: Samples = {
  copy_weapon_sys: {
    messages,
    opened: () => kivra.NewStore.triggerDesignListener('MsgGetRankListRsp', { type: 6203, list: entries }),
  },
  copy_weapon_unit: { rows: entries },
  copy_weaponTab_unit: {
    rows: [false, true].map(isLocked => ({
      type: 6001,
      name: '古锭刀',
      item: GEAR.gudingBlade,
      isLocked,
      clickBack: () => {},
    })),
  },
  weapon_reward_sys: { data: { id: 6003 } },
  weapon_reward_unit: { rows: [{ cfgInfo: { lv: 3, reward: 54_013 } }] },
};
