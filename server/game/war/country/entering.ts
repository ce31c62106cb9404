import { BUTTON } from '../../../../content/names';
import { answer } from '../../answers';
import { whileOpen } from '../../openings';
import { proto } from '../../protocol';
import { attend, isOpen, opening, warNow } from './course';
import { exploitsOf } from './exploits';
import { cityRecord, lookAway, mapRecords, ownTeams } from './news';
import { nextRaid } from './raids';
import { join } from './season';
import { tellTalk } from './talk';
import { defenders } from './teams';
import { serversIn, teamsOf } from './war';

const { CountryFight } = proto;

answer(
  CountryFight.MsgEnterReq,
  whileOpen(BUTTON.countryWar, player => {
    const nextopen = opening(player);
    if (!isOpen(player)) {
      player.send(CountryFight.MsgEnterRsp, { country: 0, serv: [], isnew: false, nextopen });
      return;
    }
    const turn = warNow(player);
    const { war, zone } = turn;
    const { roleId } = player.role;
    if (!teamsOf(war, roleId).length) join(turn, player.realm.people.who(player.role));
    attend(player, turn);
    const [{ country }] = teamsOf(war, roleId);
    tellTalk(player);
    player.send(CountryFight.MsgFightInfoRsp, {
      country,
      citylist: Object.values(war.cities).map(city => cityRecord(turn, city)),
      mapteamlist: mapRecords(turn, Object.values(war.teams)),
      ownteamlist: ownTeams(player, turn),
      myTeam: [...defenders(player.role).order],
      nextyellow: nextRaid(player),
      ...exploitsOf(player),
    });
    const isnew = war.newcomers.includes(roleId);
    war.newcomers = war.newcomers.filter(each => each !== roleId);
    player.send(CountryFight.MsgEnterRsp, { country, serv: serversIn(player.realm, zone), isnew, nextopen });
  }),
);

answer(CountryFight.MsgLeaveReq, player => void lookAway(player));
