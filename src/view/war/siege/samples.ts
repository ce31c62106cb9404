/*
 * Keeps made-up data for the siege views, by view name. One reply, `siege`, serves as stored
 * message, as opening data and as what `opened` sends, so all of them tell of the same fight.
 */
import type { CountryFight } from '../../../../content/made/messages';
import { now, OWN_ID, type Samples } from '../../dev/kit/sample';
import { countryWar } from '../country/samples';

const [XIANGYANG, RAIDERS] = [19, 11];
const team = (roleId: number, server: number, name: string, country: number, job: number, sex: number, military = 1) =>
  ({
    uid: 1,
    military,
    win: roleId === OWN_ID ? 3 : 0,
    player: { info: [roleId, server, sex, job, country, 0], name, robotId: 0, outfit: 0 },
  }) as CountryFight.SiegeTeam;

const attack = [
  team(OWN_ID, 12, '白马听风', 2, 1, 1, 2),
  team(5, 12, '司马长歌', 2, 4, 1),
  team(6, 9, '青萝', 3, 3, 2),
  team(7, 7, '小楼听雨', 2, 4, 2),
  team(8, 9, '千钧', 3, 2, 1),
];
/**
 * The soldiers have no `player`, so `forcesOf` counts them to the country of the leader before
 * them: the defence comes to four teams of country 1.
 */
const defence = [
  team(9, 3, '韦孤城', 1, 2, 1),
  ...[1, 2, 3].map(military => ({ uid: 20_009, military, win: 0 }) as CountryFight.SiegeTeam),
];

/**
 * The attacker loses 1200 of 9200 in this round, and the defender all of his 6400.
 */
const siege: CountryFight.MsgBattleInfoRsp = {
  cityId: XIANGYANG,
  nextTime: now + 10,
  hisId: 25,
  country: [2, 1],
  attack,
  defence,
  ohp: [9200, 6400],
  hp: [8000, 0],
  win: [],
};

export const samples: Samples = {
  fight_battle_sys: {
    messages: { ...countryWar, MsgBattleInfoRsp: siege },
    data: { batInfo: siege },
    // The view gets its data on opening; the message on top of it sets off whatever listens for a
    // new state.
    opened: () => kivra.NewStore.triggerDesignListener('MsgBattleInfoRsp', siege),
  },
  fight_name_unit: { messages: { ...countryWar, MsgBattleInfoRsp: siege }, rows: [attack[0], attack[2], defence[1]] },
  fight_bat_unit: {
    messages: countryWar,
    rows: [2, RAIDERS],
    made: (unit, place) => unit.setData([attack[0], defence[1]][place], place, 8600, [2, RAIDERS][place]),
  },
  fight_result_sys: { messages: countryWar, data: { win: 1, myCountry: 2, typeNum: 1 } },
};
