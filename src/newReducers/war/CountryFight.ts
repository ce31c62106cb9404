/*
 * Keeps the map of the country war with its cities and teams, and beside it the player's own teams
 * and exploits. MsgFightInfoRsp brings the state, and the updates change parts of it.
 */
import type { CountryFight as Messages, Slices } from '../../../content/made/messages';
import { isAlike } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { changeList, Opt } from '../shared/lists';
import { change, copy, filled, mergeWhole } from '../shared/slices';

type War = Slices['fightWorld'];

/** Every player has teams of the same numbers. */
const isSame = (a: Messages.MapTeam, b: Messages.MapTeam) =>
  isAlike(a.uid, b.uid) && isAlike(a.player.info?.[0], b.player.info?.[0]);

export const CountryFight: Reducers<'CountryFight'> = {
  MsgFightInfoRsp: mergeWhole('mapteamlist'),

  MsgCityUpdate(war: War, { list = [] }) {
    // Before the map has come, the change goes to a list that nobody keeps; a city that is not
    // listed is not added.
    for (const city of list) changeList(war.citylist ?? [], Opt.REPLACE, city, 'id');
    return war;
  },

  MsgMapTeamUpdate(war: War, { list = [] }) {
    war.mapteamlist ??= [];
    for (const { opt, data } of list) {
      // An added team goes to the end without a search. For the others, -1 means not found, and
      // nothing changes.
      const place = opt === Opt.ADD ? -1 : war.mapteamlist.findIndex(team => isSame(team, data));
      if (opt === Opt.ADD) war.mapteamlist.push(data);
      else if (place >= 0) war.mapteamlist.splice(place, 1, ...(opt === Opt.REPLACE ? [data] : []));
    }
    return war;
  },

  MsgSelfTeamInfoUpdate: (war: War, { list }) => change(war, { ownteamlist: list }),
  MsgModifyOwnerTeamRsp: (war: War, { list }) => change(war, { myTeam: list }),
  MsgYellowTimeUpdate: copy('nextyellow'),
  // An exploit told as 0 keeps its former value.
  MsgExploitInfoUpdate: (war: War, exploits) => change(war, filled(exploits)),
};
