/*
 * Lets a player into the country war and out of it, and sends him how it stands. Entering brings
 * the war up to now, gives teams to whoever has none, makes him a watcher and then sends the whole
 * war before the answer itself. The same records serve the morning message, in full for watchers
 * and cut down to the player's own standing for others.
 */
import { BUTTON } from '../../../../content/names';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { isFunctionOpen, whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { attend, isOpen, opening, warNow } from './course';
import { exploitsOf } from './exploits';
import { cityRecord, isWatching, lookAway, mapRecords, ownTeams } from './news';
import { nextRaid } from './raids';
import { join } from './season';
import { tellTalk } from './talk';
import { defenders } from './teams';
import { serversIn, teamsOf } from './war';

const { CountryFight } = proto;

/** What a player is in the war, and has earned today. */
const standing = (player: Player) => ({
  country: teamsOf(warNow(player).war, player.role.roleId)[0]?.country ?? 0,
  nextyellow: nextRaid(player),
  ...exploitsOf(player),
});

/** The whole war as a player sees it who has a part in it. */
function warOf(player: Player) {
  // standing asks for the war once more. Within the same ten seconds that adds no step, since live
  // has already moved war.until up to now.
  const turn = warNow(player);
  return {
    ...standing(player),
    citylist: Object.values(turn.war.cities).map(city => cityRecord(turn, city)),
    mapteamlist: mapRecords(turn, Object.values(turn.war.teams)),
    ownteamlist: ownTeams(player, turn),
    myTeam: [...defenders(player.role).order],
  };
}

answer(
  CountryFight.MsgEnterReq,
  whileOpen(BUTTON.countryWar, player => {
    // At 7:00 this is 8:00 today, at noon it is 8:00 today and already past, and from 23:00 on it
    // is 8:00 tomorrow.
    const nextopen = opening(player);
    // Outside opening hours nobody joins or starts to watch; the client learns just when to come
    // back.
    if (!isOpen(player)) {
      player.send(CountryFight.MsgEnterRsp, { country: 0, serv: [], isnew: false, nextopen });
      return;
    }
    const turn = warNow(player);
    const { war, zone } = turn;
    const { roleId } = player.role;
    // This has to come before warOf, which reads the country from the player's first team and
    // would send 0 without one.
    if (!teamsOf(war, roleId).length) join(turn, player.realm.people.who(player.role));
    attend(player, turn);
    tellTalk(player);
    const record = warOf(player);
    player.send(CountryFight.MsgFightInfoRsp, record);
    // Read before the next line strikes him off, so that he counts as new on one entry and no
    // longer on the next.
    const isnew = war.newcomers.includes(roleId);
    war.newcomers = war.newcomers.filter(each => each !== roleId);
    player.send(CountryFight.MsgEnterRsp, {
      country: record.country,
      serv: serversIn(player.realm, zone),
      isnew,
      nextopen,
    });
  }),
);

answer(CountryFight.MsgLeaveReq, player => void lookAway(player));

/** What was earned ends with the day: the client takes a zero from nothing but this. */
eachMorning(player => {
  // The message goes out even while the war is closed for the night: warNow then lives no steps
  // but still keeps the month, so the country sent is the current one.
  if (!isFunctionOpen(player, BUTTON.countryWar)) return;
  player.send(CountryFight.MsgFightInfoRsp, isWatching(player) ? warOf(player) : standing(player));
});
