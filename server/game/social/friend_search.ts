/*
 * Proposes possible friends, either active people of a similar level in random order or those whom
 * a search by name finds. Both requests end in the same answer, which marks how close the player
 * already is to each.
 */
import { DAY } from '../../../content/rules/time';
import type { Person } from '../../world/people/person';
import { answer } from '../answers';
import type { Player } from '../player';
import { proto } from '../protocol';
import { closeness, friendEntry } from './friends';

const SHOWN = 10;
/** Recommendations are taken from so many of a similar level who have been there in the last day. */
const POOL = 40;

answer(proto.Friend.MsgCommendFriendListReq, player => {
  const { realm, role } = player;
  const yesterday = realm.clock.seconds() - DAY;
  const active = realm.people.similar(role).filter(({ lastlogout }) => !lastlogout || lastlogout > yesterday);
  const similar = active.slice(0, POOL);
  // Each person gets one random key beforehand, because a comparison that drew anew at every call
  // would contradict itself while sorting.
  const order = new Map(similar.map(person => [person, realm.random()]));
  show(
    player,
    similar.sort((one, other) => order.get(one)! - order.get(other)!),
  );
});

answer(proto.Friend.MsgSearchRoleReq, (player, { roleName = '' }) => {
  show(player, roleName ? player.realm.people.search(player.serverId, roleName) : []);
});

/** Everybody but the player. */
function show(player: Player, people: Person[]): void {
  // The player goes before the cut, so as not to use up one of the ten places.
  const others = people.filter(({ roleId }) => roleId !== player.role.roleId).slice(0, SHOWN);
  const list = others.map(person => friendEntry(person, closeness(player, person.roleId)));
  player.send(proto.Friend.MsgCommendFriendListRsp, { list });
}
