import type { CountryFight, Sent } from '../../../../content/made/messages';
import { answer } from '../../answers';
import { proto } from '../../protocol';
import { existing } from '../../refusal';
import { playerRecord } from './news';
import { warOf } from './own';
import { ATTACKER, DEFENDER } from './sieges';
import { bodyOf } from './teams';
import type { City, Rank, Siege, Turn } from './war';

const { CountryFight: Fight } = proto;

/** Whoever looks asks again each round: for so long blows are struck that he can see. */
const ATTENTION = 30;

/** Both queues. The round that is on counts for nobody yet. */
function queueOf({ server, war }: Turn, siege: Siege, side: number): CountryFight.SiegeTeam[] {
  const recordOf = (rank: Rank, place: number) => {
    const body = bodyOf(war, rank);
    const isWinning = !place && siege.loser === 1 - side;
    const record: Sent<CountryFight.SiegeTeam> = {
      uid: body.uid,
      military: body.military,
      win: rank.win - Number(isWinning),
    };
    if ('roleId' in body) {
      const person = server.realm.people.byId(body.roleId);
      if (person) record.player = playerRecord(person, body.country);
    }
    return record as CountryFight.SiegeTeam;
  };
  return (side === ATTACKER ? siege.attack : siege.defence).map(recordOf);
}

function siegeRecord(turn: Turn, { id: cityId, siege, country, yellow, ended }: City): CountryFight.MsgBattleInfoRsp {
  if (!siege) {
    const { win = [] } = ended ?? {};
    const none = { attack: [], defence: [], ohp: [], hp: [] };
    return { cityId, nextTime: turn.now, hisId: 0, country: win.slice(1), ...none, win };
  }
  const { nextTime, hisId, ohp, hp } = siege;
  return {
    cityId,
    nextTime,
    hisId,
    ohp,
    hp,
    win: [],
    country: [siege.country, yellow || country],
    attack: queueOf(turn, siege, ATTACKER),
    defence: queueOf(turn, siege, DEFENDER),
  };
}

answer(Fight.MsgBattleInfoReq, (player, { cityId = 0 }) => {
  const turn = warOf(player);
  const city = existing(turn.war.cities[cityId]);
  if (city.siege) city.siege.watched = turn.now + ATTENTION;
  player.send(Fight.MsgBattleInfoRsp, siegeRecord(turn, city));
});
