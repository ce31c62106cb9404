/*
 * Builds made-up messages of a country war and, from them, one sample for each component named at
 * the end. Times count from now, so that marches are under way when a sample is taken. The same
 * countryWar serves most entries; rows give the data of several copies, and made fills a copy by
 * its place.
 */
import type { CountryFight, Replies } from '../../../../content/made/messages';
import { HERO } from '../../../../content/names';
import { HOUR } from '../../../../content/rules/time';
import { Config } from '../../../tables/config';
import { chatLine, now, OWN_ID, ownRole, type Samples } from '../../dev/kit/sample';

const [XIANGYANG, JIANGLING, CHIBI, WULING, CHANGSHA, GUIYANG] = [19, 24, 26, 33, 32, 36];
/**
 * City ids by the country that holds them. Ids in none of the lists, such as 2 or 36, get country
 * 0, for which flagOf falls back to the last flag.
 */
const HELD: Record<number, string> = {
  1: '1 3 4 5 6 8 9 10 11 12 13 16 17 19 20',
  2: '7 14 15 18 21 22 23 24 33 34',
  3: '25 26 27 28 29 30 31 32',
};

/**
 * Takes job before sex, but info holds sex before job, the order in which setData of
 * fight_move_unit reads it.
 */
const player = (roleId: number, name: string, country: number, job = 1, sex = 1): CountryFight.WarPlayer => ({
  info: [roleId, roleId % 16, sex, job, country, 0],
  name,
  robotId: 0,
  outfit: 0,
});

const city = (id: number): CountryFight.WarCity => {
  // Splits the list before the search, so that 1 is not found inside 11.
  const [country = '0'] = Object.entries(HELD).find(([, held]) => held.split(' ').includes(String(id))) ?? [];
  return {
    id,
    country: Number(country),
    t: now - id * HOUR,
    yellow: id === WULING ? 10 : 0,
    ...(id === XIANGYANG && { attack: [2, 3, 3, 2], defence: [1, 4] }),
    ...(id === JIANGLING && { owner: player(7, '何惊鸿', 2) }),
  } as CountryFight.WarCity;
};

/**
 * Fills up to six places, with zeros where no hero is given: two ids leave four empty ones, and
 * slots() makes a team without heroes.
 */
const slots = (...ids: number[]) =>
  [0, 1, 2, 3, 4, 5].map(at => ({ cardId: ids[at] ?? 0, uid: ids[at] ?? 0, hp: 9000 }));
/**
 * Two cities in 40 seconds make 20 for each. With 8 passed at now, the team is still on step 0,
 * with 32 - 20 = 12 seconds to go to the first city.
 */
const march = { from: CHIBI, to: [JIANGLING, XIANGYANG], stime: now - 8, etime: now + 32 };
/**
 * With an empty way setMoveTime returns before it starts a walk, so the team stays where it is.
 */
const standing = { from: JIANGLING, to: [], stime: 0, etime: 0 };

/** The war as 白马听风 of 蜀国 sees it. */
export const countryWar: Partial<Replies> = {
  ...ownRole,
  MsgMainPassLvUpdate: { passLv: 150 },
  MsgFightInfoRsp: {
    country: 2,
    citylist: Array.from({ length: 37 }, (_, place) => city(place + 1)),
    mapteamlist: [
      { uid: 1, player: player(OWN_ID, '白马听风', 2), ...march },
      { uid: 2, player: player(OWN_ID, '白马听风', 2), ...standing },
      { uid: 2, player: player(9, '青萝', 3, 3, 2), from: CHANGSHA, to: [GUIYANG], stime: now - 5, etime: now + 15 },
    ],
    ownteamlist: [
      { uid: 1, list: slots(HERO.ownSpear, HERO.sunShangxiang), hp: 9000, state: 1, military: 1, ...march },
      { uid: 2, list: slots(HERO.zhaoYun, HERO.guanYu), hp: 4000, state: 0, military: 2, ...standing },
      { uid: 3, list: slots(), hp: 10_000, state: 0, military: 3, ...standing },
    ],
    myTeam: [1, 2, 3],
    nextyellow: now + HOUR + 1476,
    dailyexploit: 186,
    exploitbox: [2, 2, 1, 1, 0],
    totalbox: 32,
    taskproc: [90, 20, 30, 16, 25, 5],
  },
  MsgLoginWorldChat: {
    msgList: ['襄阳将破，速来助战！', '三队已过江，请守住江陵', '黄巾快来了，先回防'].map(text => ({
      channel: 7,
      roleId: 7,
      msg: chatLine(text),
    })),
  },
};

const bateData = { country: 2, serv: [16, 1, 9], isnew: false, nextopen: 0 };

const ranks = [1, 2, 3].map(campId => ({ campId, campNum: 20 - 5 * campId }));
const teams = countryWar.MsgFightInfoRsp!.ownteamlist!;

export const samples: Samples = {
  fight_main_sys: { messages: countryWar, data: { bateData } },
  fight_litmap_sys: { messages: countryWar },
  fight_campbtn_unit: { messages: countryWar, rows: ranks },
  fight_camprwd_unit: { messages: countryWar, rows: ranks },
  fight_groupleft_unit: {
    messages: countryWar,
    rows: teams.map(groupData => ({ groupData, clickBack() {}, clickNow: false })),
  },
  fight_huangjin_unit: { rows: [10, 13], made: (raiders, place) => raiders.setData(Config('vampire')![10 + place]) },
  fight_litbuild_unit: { messages: countryWar, rows: [19, 21], made: (city, place) => city.initCity([19, 21][place]) },
  fight_move_unit: {
    messages: countryWar,
    rows: [0, 2],
    // Places 0 and 1 pick entries 0 and 2: the own team on its march and another player's, leaving
    // out the own one that stands.
    made: (team, place) => team.setData(countryWar.MsgFightInfoRsp!.mapteamlist![2 * place]),
  },
  entity_fightbuild: { messages: countryWar, rows: [19, 24], made: (city, place) => city.initBuild([19, 24][place]) },
};
