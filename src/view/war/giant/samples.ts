/*
 * Sample data to show the giant's window and its ranking line without a server.
 */
import type { Common, Replies } from '../../../../content/made/messages';
import { OWN_ID, ownRole, type Samples } from '../../dev/kit/sample';

/**
 * Damage falls from 12,864,000 to half of that for the fourth. The third one is the player, so the
 * own line shows a medal.
 */
const hitters = (['醉卧沙场', '韦孤城', '白马听风', '小楼听雨'] as const).map(
  (name, place): Common.Hitter => ({
    roleId: place === 2 ? OWN_ID : place + 1,
    name,
    totalAck: 12_864_000 / (1 + place / 3),
    attack: [],
    beginTime: 0,
    time: 0,
    rank: place + 1,
  }),
);

/**
 * Type 1 is the one that the window looks for.
 */
const messages: Partial<Replies> = {
  ...ownRole,
  MsgDZBossInfoRsp: {
    count: 2,
    inspire: 2,
    buyCount: 0,
    bossInfo: [{ id: 6, type: 1, hp: 10_600_000, status: 0, expired: 0, roleList: hitters }],
  },
};

export const samples: Samples = {
  copy_dzBoss_sys: {
    messages,
    // it comes at noon
    hour: 13,
  },
  copy_dzPeo_unit: { rows: hitters.map(roleData => ({ roleData })) },
};
