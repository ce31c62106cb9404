/*
 * Answers the order to march a team to a city: checks the target, then the team, then the way, and
 * only then sets it moving and tells the watchers.
 */
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { proto } from '../../protocol';
import { ErrorId, existing, Refusal } from '../../refusal';
import { march, standsIn, waysTo } from './marches';
import { tell } from './news';
import { ownTeam, warOf } from './own';
import { FIT } from './sieges';
import { hpOf } from './teams';
import { capitalOf, isCapital, isHome, State } from './war';

answer(proto.CountryFight.MsgMapTeamMoveReq, (player, { uid = 0, cityId = 0 }) => {
  const turn = warOf(player);
  const { war, now } = turn;
  const team = ownTeam(player, turn, uid);
  const { country } = team;
  const beside = existing(table('countrycity')[cityId]).next ?? [];
  // The target itself may be foreign, but one of its neighbours has to belong to the team's
  // country.
  if (!beside.some(city => war.cities[city].country === country)) throw new Refusal(ErrorId.NoWay);
  if (isCapital(cityId) && cityId !== capitalOf(country)) throw new Refusal(ErrorId.Capital);
  if (team.state === State.Fighting) throw new Refusal(ErrorId.Busy);
  const place = standsIn(team, now);
  const isTired = hpOf(team, now) < FIT;
  // A team below FIT cannot leave its capital at all; from elsewhere it may still go to cities of
  // its own country.
  if (isTired && (place === capitalOf(country) || !isHome(war, country, cityId))) throw new Refusal(ErrorId.Tired);
  const way = waysTo(war, country, cityId).get(place);
  if (!way) throw new Refusal(ErrorId.CutOff);
  // An empty way means that the team is there already.
  if (!way.length) throw new Refusal();
  march(turn, team, way);
  tell(turn);
});
