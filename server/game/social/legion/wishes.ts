import { oneOf } from '../../../world/random';
import { tellInTime } from '../../arrival';
import type { Player } from '../../player';
import { ownLegion, request, roomIn, tellOfficers } from './legions';
import { LEGION_STAGE, membership, Post } from './membership';
import { partOfLegion } from './posts';

/** Seconds for each member until the next one of the world's people asks to join a legion of players. */
const PAUSE = 120;
/** It is one of so many whose level is nearest to the player's: of those who are there, if there are any. */
const LIKELY = 5;

const nextWish = partOfLegion('legionwishes', ({ realm }) => ({ time: realm.clock.seconds() + PAUSE }));

tellInTime(player => {
  const { aid, allipos } = membership(player.role);
  if (!aid || allipos > Post.Deputy) return 0;
  const { time } = nextWish(player, aid);
  return time <= player.realm.clock.seconds() ? time : 0;
}, wish);

/** Somebody without a legion asks, who may have been refused before. */
function wish(player: Player): void {
  const { realm } = player;
  const legion = ownLegion(player, Post.Deputy);
  const { id, members, requests } = legion;
  nextWish(player, id).time = realm.clock.seconds() + PAUSE * members.length;
  const loners = realm.people.similar(player.role).filter(({ roleId, isPlayed, aid, passLv }) => {
    return !aid && passLv >= LEGION_STAGE && !isPlayed && !requests.includes(roleId);
  });
  if (!loners.length || roomIn(legion) <= requests.length) return;
  const present = loners.filter(({ lastlogout }) => !lastlogout);
  const likely = (present.length ? present : loners).slice(0, LIKELY);
  request(player, legion, oneOf(likely, realm.random).roleId);
  tellOfficers(player, id);
}
