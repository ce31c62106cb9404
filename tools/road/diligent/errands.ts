/*
 * Plays a busy player's part by sending requests to the server and letting the answers steer what
 * comes next. One function collects rewards, and three tables hold the rest under names by which a
 * caller can pick them. All of it works through the Player it is given, who has to be signed in,
 * as requests go through an open socket. Refusals are ordinary: tries passes over them, while
 * repeats and fights show by them when to stop.
 */
import { ACTIVITY } from '../../../content/names';
import { dateOf } from '../../../content/rules/days';
import { MINUTE } from '../../../content/rules/time';
import { team } from '../../../server/game/heroes/team';
import { type Packed, proto } from '../../../server/game/protocol';
import { table } from '../../../server/world/tables';
import { AT_HOME, EVENTS, each, one, SPOILS, upTo } from '../../../test/errands';
import { craft } from './city';
import type { Player } from './player';

const { Activity, Alliance, AllianceOreWar, AllianceWar, Arena, CountryFight, Cruise, DailyPass, DigOre } = proto;
const { Drill, FightParty, MainCity, MainPass, Race, TrainHorses } = proto;

/**
 * A missing list counts as empty, so a refused request leads to no further ones instead of an
 * error. With 'id', [{ id: 4 }, { id: 7 }] gives [4, 7].
 */
const valuesOf = <Name extends string>(name: Name, things: readonly Record<Name, number>[] = []) =>
  things.map(thing => thing[name]);

// ---- what is there to be taken

/** Gifts, tasks, letters, and whatever events give to who takes part. */
export async function claim(player: Player): Promise<void> {
  const ids = (name: 'task' | 'buttonrwd') => Object.keys(table(name)).map(Number);
  // These go out in this order, fifty at a time. The whole list of tasks is sent three times, so a
  // task refused in one round is asked for again in the next.
  await player.tries([
    ...AT_HOME,
    ...each(MainPass.MsgMainPassGetRwdReq, 'pos', upTo(60)),
    ...upTo(3).flatMap(() => each(proto.Task.MsgFinishTaskReq, 'id', ids('task'))),
    ...each(proto.OpenFunction.MsgGetRewardReq, 'id', ids('buttonrwd')),
    one(Activity.MsgSignRwdReq, { signList: [dateOf(player.server.realm.clock.day())] }),
    ...EVENTS,
    one(Activity.MsgSpiritBoxRwdReq, { pos: 4 }),
  ]);
  const nobility = (await player.does(one(Activity.MsgGeneralInfoReq)))?.MsgGeneralUpdate;
  // The place in this list gives the type, so the order must stay: 1 for the day, 2 for the week,
  // 3 for the month.
  for (const [place, list] of [nobility?.dailyTask, nobility?.weekTask, nobility?.monthTask].entries())
    await player.tries(each(Activity.MsgGenTaskRwdReq, 'key', valuesOf('key', list), { type: place + 1 }));
  await player.tries(each(Activity.MsgGenLvRwdReq, 'lv', valuesOf('lv', nobility?.rwdStatus)));
  for (const actId of [ACTIVITY.levelRush, ACTIVITY.stageRush, ACTIVITY.arenaRush]) {
    const goals = (await player.does(one(Activity.MsgRankRewardReq, { actId })))?.MsgRankRewardRsp?.list;
    await player.tries(each(Activity.MsgGetRankRewardReq, 'key', valuesOf('key', goals), { actId }));
  }
  await player.tries([one(proto.Mail.MsgGetAttachmentReq), one(proto.Mail.MsgClearMailReq)]);
}

// ---- what is done every day

type Errand = (player: Player) => Promise<unknown>;

/** Goes on as long as it wins. */
const climb = (next: (player: Player) => Packed) => async (player: Player) => {
  // The request is made anew for each round, so it can follow what the last win changed. A refusal
  // gives undefined and ends the loop just as a defeat does.
  while (await player.fights(next(player)));
};
/** Tries the hardest of these once, and the one before it as often as there are tries. */
const hardest = (fights: readonly Packed[]) => async (player: Player) => {
  // With four fights last is 3. The fourth is tried once, and so is each one below it until one is
  // accepted; from then on most is 3, and each of the rest gets up to three tries. A lost battle
  // counts as accepted, since repeats looks only for refusals.
  const last = fights.length - 1;
  for (let place = last, most = 1; place >= 0; place--) if (await player.repeats([fights[place]], most)) most = last;
};
/** From the first to the one that is too hard. */
async function ascend(player: Player, fights: readonly Packed[]): Promise<void> {
  for (const fight of fights) if (!(await player.fights(fight))) return;
}
/** Fights so many times, whoever wins. */
const always = (fight: Packed, most: number) => (player: Player) => player.repeats([fight], most);

/** By the names under which their income is told: all that the server lets a free player do in a day. */
export const ERRANDS: Record<string, Errand> = {
  dungeons: async player => {
    for (const type of upTo(6)) {
      const [sweep, fight] = [one(DailyPass.MsgMopUpReq, { type }), one(DailyPass.MsgDailyPassBattleReq, { type })];
      // A fight follows only when the sweep is refused. Refused once and then accepted makes one
      // fight; refused every time makes three, and then the next type has its turn.
      for (let left = 3; left && !(await player.does(sweep)); left--) await player.fights(fight);
    }
  },
  weaponTrial: hardest(each(proto.WeaponFight.MsgWeaponFightReq, 'id', Object.keys(table('weaponfight')).map(Number))),
  horses: async player => {
    const { horseList = [] } = (await player.does(one(TrainHorses.MsgHorsesInfoReq)))?.MsgHorsesInfoRsp ?? {};
    const best = horseList.toSorted((horse, other) => other.horseId - horse.horseId).map(({ pos }) => pos);
    for (const pos of best) await player.repeats(each(TrainHorses.MsgTrainReq, 'point', [3, 2, 1], { pos }));
    while (await player.fights(one(TrainHorses.MsgTrainBattleReq)));
    await player.repeats([one(TrainHorses.MsgTrainMopUpReq)]);
    await player.does(one(TrainHorses.MsgTrainOneKeyRwdReq));
  },
  /** The last drill that is cleared comes first; what is left of the moves leads on. */
  drill: async player => {
    // A refused drill gives 0, so the search goes down from 30 to the first one accepted, repeats
    // that, and leaves the lower ones alone.
    for (const sweep of each(Drill.MsgDrillMopUpReq, 'id', upTo(30).reverse()))
      if (await player.repeats([sweep])) break;
    const lap = upTo(25).flatMap(gridId => [
      one(Drill.MsgDrillRunReq, { gridId }),
      one(Drill.MsgDrillBattleReq, { gridId }),
    ]);
    await player.tries([...lap, ...lap]);
  },
  arena: async player => {
    await player.does(one(Race.MsgBattleListInfoReq));
    // A win moves one row toward 1 and a defeat one toward 5, and neither goes past the end. Win,
    // win, defeat leads from 2 to 1, 1 and 2. Only a refusal sets the row to 0, which ends the
    // loop.
    for (let row = 2; row; ) {
      const isWon = await player.fights(one(Race.MsgRaceBattleReq, { rank: row }));
      row = isWon === undefined ? 0 : isWon ? Math.max(1, row - 1) : Math.min(5, row + 1);
    }
  },
  ladder: async player => {
    const { arenaList = [] } = (await player.does(one(Arena.MsgArenaInfoReq)))?.MsgArenaInfoRsp ?? {};
    await player.tries(each(Arena.MsgArenaBattleReq, 'roleId', valuesOf('roleId', arenaList)));
  },
  hegemony: always(one(proto.WangZhe.MsgPointBattleReq), 5),
  tournament: player =>
    player.tries([
      ...each(FightParty.MsgFirstFightReq, 'rank', [8, 7, 6]),
      one(FightParty.MsgSupportFightReq),
      ...each(FightParty.MsgPartyGuessReq, 'id', upTo(3), { pos: 0 }),
    ]),
  passes: climb(() => one(proto.RisePass.MsgRisePassLvReq)),
  overlords: player => ascend(player, each(Cruise.MsgBossBattleReq, 'lv', upTo(60))),
  // Skips are repeated before the first fight and again after each win. The rewards wait until a
  // fight is lost or refused.
  endless: async player => {
    do await player.repeats([one(Activity.MsgEndLessSkipOffReq)]);
    while (await player.fights(one(Activity.MsgEndLessBattleReq, { result: true })));
    await player.tries(each(Activity.MsgGetEndLessRwdReq, 'key', upTo(40)));
  },
  tower: async player => {
    for (const job of upTo(4)) await ascend(player, each(Activity.MsgPassLvBattleReq, 'layer', upTo(12), { job }));
  },
  legion: async player => {
    const { list = [] } = (await player.does(one(Alliance.MsgAllianceListReq)))?.MsgAllianceListRsp ?? {};
    await player.tries(each(Alliance.MsgJoinAllianceReq, 'allianceId', valuesOf('id', list)));
    await player.repeats([one(Alliance.MsgContributeReq, { type: 1 })], 10);
    await player.tries(each(Alliance.MsgProtectFightReq, 'id', upTo(3)));
  },
  sages: async player => {
    await player.repeats([one(MainCity.MsgSearchSageReq)], 8);
    await player.does(one(MainCity.MsgSageUnderstandReq));
  },
  banquet: async player => {
    await player.repeats(each(proto.Banquet.MsgHoldBanquetReq, 'id', [1, 2]));
    const { list = [] } = (await player.does(one(proto.Banquet.MsgBanquetInfoReq)))?.MsgBanquetInfoRsp ?? {};
    const guests = team(player.role).heroes.map(({ uid }) => uid);
    // Each banquet gets the next three heroes, so nobody is sent to two: place 0 takes heroes 0 to
    // 2, place 1 takes 3 to 5. When the heroes run out the slice is empty and nothing is sent.
    for (const [place, { key }] of list.entries())
      await player.tries(
        each(proto.Banquet.MsgUpdataBanquetReq, 'uid', guests.slice(3 * place, 3 * place + 3), { key }),
      );
  },
};

/** What can be done at each visit. */
export const VISITS: Record<string, Errand> = {
  ore: async player => {
    await player.does(one(DigOre.MsgGetOreRewardReq));
    const found = await player.does(one(DigOre.MsgRefreshQualityReq));
    const { quality: id = 1 } = found?.MsgRefreshQualityRsp ?? {};
    await player.tries([one(DigOre.MsgDigOreReq, { id }), one(DigOre.MsgRefreshOreReq)]);
    await player.tries(each(DigOre.MsgOreBattleReq, 'pos', upTo(5)));
  },
  workshops: craft,
  patrol: async player => {
    await player.tries([
      one(Cruise.MsgCruiseGetRwdReq),
      ...each(Cruise.MsgCruiseAcceptTaskReq, 'id', upTo(8).reverse()),
    ]);
    const { list = [] } = (await player.does(one(Cruise.MsgEnterHomeReq)))?.MsgEnterHomeRsp ?? {};
    await player.tries(each(Cruise.MsgCruiseRobReq, 'tarRoleId', valuesOf('roleId', list.slice(0, 8))));
  },
  arrest: player =>
    player.repeats(each(proto.WorldBoss.MsgBossBattleReq, 'id', Object.keys(table('worldboss')).map(Number))),
  giant: always(one(proto.DZBoss.MsgDZBossBattleReq), 3),
  // The nine are counted over all three ids together, and the limit is looked at only after a
  // whole round: without refusals, 3 + 3 + 3 ends it after three rounds.
  tyrants: player => player.repeats(each(Activity.MsgBattleCrossBossReq, 'id', upTo(3)), 9),
  oreWar: player =>
    player.tries([
      one(AllianceOreWar.MsgGetProfitReq),
      ...each(AllianceOreWar.MsgEnterOreCityReq, 'id', upTo(9).reverse()),
    ]),
};

// ---- wars, for which a player stays a while

/** Every team that can march goes to a city of somebody else, and is healed when it has bled. */
async function countryWar(player: Player): Promise<void> {
  // Each round enters again to read cities and teams as they stand after the last moves and the
  // minute that passed. A refused entry ends the war at once, without the closing requests.
  for (let minute = 0; minute < 10; minute++) {
    const war = (await player.does(one(CountryFight.MsgEnterReq)))?.MsgFightInfoRsp;
    if (!war) return;
    const { country, citylist = [], ownteamlist = [] } = war;
    const others = citylist.filter(city => city.country !== country).map(({ id }) => id);
    for (const { uid, hp } of ownteamlist) {
      if (hp < HALF) await player.does(one(CountryFight.MsgCureSelfTeamReq, { uid }));
      await player.tries(each(CountryFight.MsgMapTeamMoveReq, 'cityId', others, { uid }));
    }
    player.pass(MINUTE);
  }
  await player.tries([...SPOILS, one(CountryFight.MsgLeaveReq)]);
}
/**
 * A team with exactly this much is not healed. The constant may stand below its use because it is
 * read only when the war is run.
 */
const HALF = 5000;

/** On the field that gives most, against whoever is free. */
async function legionWar(player: Player): Promise<void> {
  for (let minute = 0; minute < 24; minute++) {
    // The first field that lets the player in is the only one used in this minute: a refusal goes
    // on to the next, and the closing break skips the rest.
    for (const sceneId of [3, 2, 1]) {
      const field = (await player.does(one(AllianceWar.MsgEnterSceneReq, { sceneId })))?.MsgEnterSceneRsp;
      if (!field) continue;
      // Positions count from 1 but the array from 0: statuses 1, 0, 0 give positions 2 and 3.
      // Without sceneData the list is empty and the lookup is not reached.
      const free = upTo(field.sceneData?.length ?? 0).filter(pos => !field.sceneData![pos - 1].status);
      for (const pos of free) if (await player.does(one(AllianceWar.MsgAlliWarBattleReq, { sceneId, pos }))) break;
      await player.does(one(AllianceWar.MsgEndBattleReq));
      break;
    }
    player.pass(MINUTE);
  }
  await player.tries(each(AllianceWar.MsgGetWarPointRwdReq, 'pos', upTo(5)));
}

export const WARS: Record<string, Errand> = { legionWar, countryWar };
