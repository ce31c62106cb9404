/*
 * Made-up data for showing the seat's windows and cells one by one. A few players, a garrison and
 * three fights are built first, then shared by the entries of `samples`, so the log, the detail
 * window and their rows tell of the same battles. Some entries take their input as `data` or
 * `rows`; others push a server message to the store's listeners from `opened`, or call the cell's
 * own method from `made`.
 */
import type { CountryFight } from '../../../../content/made/messages';
import { HERO } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { countryWar } from '../country/samples';
import { guardsIn, heroesIn } from './heads';

const JIANGLING = 24;
const GUARDS = 20_009;
const player = (roleId: number, name: string, job: number, sex: number): CountryFight.WarPlayer => ({
  info: [roleId, 9, sex, job, 2, 0],
  name,
  robotId: 0,
  outfit: 0,
});
const [he, wei, sima] = [player(7, '何惊鸿', 1, 2), player(8, '韦孤城', 2, 1), player(9, '司马长歌', 4, 1)];
/**
 * A nonzero `robotId` makes `playerHead` take the soldiers' way before it looks at `info`, so the
 * empty array does no harm.
 */
const garrison = { info: [], name: '', robotId: GUARDS, outfit: 0 };

const seat: CountryFight.MsgCityOwnerInfoRsp = {
  owner: he,
  myTeam: [1, 2, 3],
  cardId: [HERO.ownSpear, HERO.zhaoYun, HERO.sunShangxiang],
  list: [],
  holdTime: 100,
};

/**
 * The closing 0 is an empty place, which `heroesIn` drops: these six entries give five heads, and
 * `slice(2)` leaves four entries and three heads.
 */
const attack = [HERO.ownSpear, HERO.zhaoYun, HERO.sunShangxiang, HERO.guanYu, HERO.lvBu, 0];
const fights: CountryFight.OwnerFight[] = [
  { hisId: 124, win: true, attack, defence: [], rid: GUARDS },
  { hisId: 224, win: false, attack: attack.slice(2), defence: [], rid: GUARDS },
  { hisId: 324, win: true, attack, defence: attack.slice(1), rid: 0 },
];
const names = ['何惊鸿', '韦孤城'];
const log = (win: boolean, ...sides: CountryFight.WarPlayer[]) => ({ win, player: sides, list: fights });
const logs: CountryFight.MsgGetOwnerBattleLogRsp = {
  win: [log(true, he, garrison), log(true, he, wei)],
  fail: [log(false, sima, he)],
};

export const samples: Samples = {
  fight_protect_sys: {
    messages: countryWar,
    data: { cityId: JIANGLING },
    opened: () => kivra.NewStore.triggerDesignListener('MsgCityOwnerInfoRsp', seat),
  },
  fight_protect_unit: {
    rows: [0, 1],
    // The two rows cover both branches of `setPeoData`: place 1 has no owner and is looked up as a
    // troop, place 0 as a hero's card.
    made: (team, place) =>
      place ? team.setPeoData(GUARDS, undefined, 1) : team.setPeoData(HERO.ownSpear, '何惊鸿', 0),
  },
  fight_proresult_sys: { data: { win: true, winNum: [0, 1, 0], cityId: JIANGLING } },
  fight_log_sys: {
    data: { cityId: JIANGLING },
    opened: () => kivra.NewStore.triggerDesignListener('MsgGetOwnerBattleLogRsp', logs),
  },
  fight_log_unit: { rows: [...logs.win!, ...logs.fail!] },
  fight_detail_sys: { data: { logList: fights, names } },
  fight_detail_unit: { rows: fights.map(fight => ({ fight, names })) },
  fight_litpeo_unit: {
    rows: [0, 1],
    made: (cell, place) => cell.show(place ? guardsIn(GUARDS)[0] : heroesIn([HERO.zhaoYun])[0]),
  },
};
