/*
 * Describes the battles of the daily dungeons, types 4 to 9, which share everything but their
 * land.
 */
import { VIEW } from '../../../../content/names';
import { type BattleKind, type BattleKinds, kindAndName } from '../../../mgrs/battle/kinds';

/** The first of six types, and where each is fought. */
const DAILY = 4;
const LANDS = ['camp', 'pass', 'wall', 'pass-night', 'pass-autumn', 'river-night'];

const dungeon: BattleKind = {
  title: kindAndName(1001245),
  // Turns the battle's type back into the dungeon's number: 4 becomes 1, and 9 becomes 6.
  ended: type => kivra.Net.request(Proto_MAP.DailyPass.MsgEndDailyPassReq, { type: type - DAILY + 1 }),
  rewardedLater: true,
  back: VIEW.dailyInList,
};

export const battles: BattleKinds = Object.fromEntries(
  LANDS.map((land, place) => [DAILY + place, { ...dungeon, land }]),
);
