/*
 * Keeps the friends of each role and the requests between them. A request to another role waits in
 * that role's list until it is accepted or dropped, while one to a person of the world waits in
 * the asker's own list until an appointment lets them agree. Every consent ends in `agree`, which
 * enters the friendship on both sides where both are roles. Lists change through `add`, `drop` and
 * `ask`, and `tell` passes changes of friends and requests on to whoever is playing.
 */
import type { Friend } from '../../../content/made/messages';
import type { Person } from '../../world/people/person';
import { part, type Role } from '../../world/roles';
import { answer } from '../answers';
import { appointment } from '../appointments';
import type { Game } from '../game';
import { inherit } from '../legacies';
import { distinct } from '../lists';
import { Opt } from '../opt';
import type { Player } from '../player';
import { proto } from '../protocol';

/** `applyRes` of somebody in a list. */
const [STRANGER, ASKED] = [0, 1];
export const FRIEND = 2;

/**
 * Requests lie with the one who is asked, but people of the world have no such part, so what they
 * were asked lies with the asker in `asked`.
 */
const circle = part('friends', () => ({
  friends: [] as number[],
  /** Who would like to be one. */
  requests: [] as number[],
  /** People of the world whom the role has asked: they agree a little later. */
  asked: [] as { roleId: number }[],
  /** Names of those who agreed while the role was away. */
  news: [] as string[],
}));

/** How close the player has come to somebody. */
export function closeness({ role, realm }: Player, roleId: number): number {
  // Only the player's own asking counts as ASKED. Whoever has asked the player is still a STRANGER
  // here, so the player can ask back and `ask` settles it at once.
  if (circle(role).friends.includes(roleId)) return FRIEND;
  const other = realm.roles.byId(roleId);
  const hasAsked = other
    ? circle(other).requests.includes(role.roleId)
    : circle(role).asked.some(each => each.roleId === roleId);
  return hasAsked ? ASKED : STRANGER;
}

/** Seconds after which people of the world answer from home. */
export const PATIENCE = 120;

export function friendEntry({ roleId, name, head, lv, lastlogout }: Person, applyRes = STRANGER): Friend.Friend {
  return { roleId, name, head, lv, lastlogout, applyRes };
}

// ---- lists

const entries = ({ realm }: Player, ids: readonly number[]) =>
  ids.flatMap(id => realm.people.byId(id) ?? []).map(person => friendEntry(person));

answer(proto.Friend.MsgFriendListReq, player => {
  player.send(proto.Friend.MsgFriendListRsp, { list: entries(player, circle(player.role).friends) });
});

answer(proto.Friend.MsgApplyListReq, player => {
  player.send(proto.Friend.MsgApplyListRsp, { list: entries(player, circle(player.role).requests) });
});

// nobody is ever shut out
answer(proto.Friend.MsgBlockListReq, player => player.send(proto.Friend.MsgBlockListRsp, {}));

// Handing the names over empties the list, so each is told once.
answer(proto.Friend.MsgNewAddListReq, player => {
  player.send(proto.Friend.MsgNewAddListRsp, { list: circle(player.role).news.splice(0) });
});

// ---- requests

/** At once: more than are ever proposed. */
const MOST_ASKED = 50;

answer(proto.Friend.MsgAddApplyReq, (player, { roleId: ids = [] }) => {
  const { role, serverId, realm } = player;
  // The player's own id, friends and those already asked fall out here, so no request is entered
  // twice.
  const strangers = distinct(ids, MOST_ASKED).filter(id => id !== role.roleId && closeness(player, id) === STRANGER);
  const people = strangers.flatMap(id => realm.people.byId(id) ?? []).filter(each => each.serverId === serverId);
  // The answer goes out before the asking, because `ask` may lead to a friendship at once and its
  // updates should follow the answer.
  player.send(proto.Friend.MsgAddApplyRsp, { result: !!people.length, roleId: people.map(({ roleId }) => roleId) });
  for (const person of people) ask(player, person);
});

const consent = appointment('friends', ({ realm, game }, asker) => {
  const role = realm.roles.byId(asker);
  if (!role) return;
  // The list is emptied before anybody agrees, so a later appointment does not enter the same
  // friendship again.
  for (const { roleId } of circle(role).asked.splice(0)) {
    const person = realm.people.byId(roleId);
    if (person) agree(game, person, role);
  }
});

inherit((server, roles) => {
  // The roles handed over here may still have open requests, which get a new appointment counted
  // from now, not from when they were asked.
  for (const { roleId } of roles.filter(role => circle(role).asked.length)) {
    consent.set(server, roleId, server.realm.clock.seconds() + PATIENCE);
  }
});

/**
 * Has three outcomes: friendship at once, a delayed consent from a person of the world, or a
 * request in the other role's list, of which that role hears if it is playing.
 */
function ask(player: Player, person: Person): void {
  const { role, realm, game } = player;
  const { roleId, lastlogout } = person;
  const other = realm.roles.byId(roleId);
  // both want it, or somebody of the world is there to agree
  if (circle(role).requests.includes(roleId) || (!other && !lastlogout)) agree(game, person, role);
  else if (!other) {
    circle(role).asked.push({ roleId });
    consent.set(player, role.roleId, realm.clock.seconds() + PATIENCE);
  } else {
    circle(other).requests.push(role.roleId);
    tell(game, other, 'requests', Opt.Add, [role.roleId]);
  }
}

answer(proto.Friend.MsgAddFriendReq, ({ role, realm, game }, { roleId, onekey }) => {
  const own = realm.people.who(role);
  // `drop` gives back the ids it really took off, so an id that never asked cannot become a friend
  // this way.
  for (const id of drop(game, role, 'requests', roleId, onekey)) {
    const asker = realm.roles.byId(id);
    if (asker) agree(game, own, asker);
  }
});

answer(proto.Friend.MsgRemoveApplyReq, ({ role, game }, { roleId, onekey }) => {
  drop(game, role, 'requests', roleId, onekey);
});

// ---- friendship

/** Somebody becomes a friend of who has asked for it. */
function agree(game: Game, { roleId, name }: Person, asker: Role): void {
  const { news } = circle(asker);
  const other = game.realm.roles.byId(roleId);
  add(game, asker, roleId);
  if (other) add(game, other, asker.roleId);
  const player = game.playing(asker.roleId);
  if (player) player.send(proto.Friend.MsgNewAddListRsp, { list: [name] });
  else news.push(name);
}

function add(game: Game, role: Role, friendId: number): void {
  const { friends, requests } = circle(role);
  // When both have asked each other, the open request is still here and would stay in the list
  // beside the new friend.
  if (requests.includes(friendId)) drop(game, role, 'requests', friendId);
  friends.push(friendId);
  tell(game, role, 'friends', Opt.Add, [friendId]);
}

// The friendship ends on both sides without asking the other, who gets an update if playing.
answer(proto.Friend.MsgRemoveFriendReq, ({ role, realm, game }, { roleId = 0 }) => {
  drop(game, role, 'friends', roleId);
  const other = realm.roles.byId(roleId);
  if (other) drop(game, other, 'friends', role.roleId);
});

// ---- changes

const updates = { friends: proto.Friend.MsgFriendListUpdate, requests: proto.Friend.MsgApplyListUpdate };
/**
 * These names are also keys of the `friends` part, since `drop` uses them for both. A further one
 * needs a list of ids there.
 */
type List = keyof typeof updates;

/** Takes somebody off a list of a role, or everybody: gives who that was. */
function drop(game: Game, role: Role, list: List, roleId = 0, all = 0): number[] {
  // What goes is collected first, because splicing a list while walking it would skip entries.
  // From [7, 8, 9] with `roleId` 8 it takes [8] and leaves [7, 9]; with `all` set it takes all
  // three.
  const ids = circle(role)[list];
  const gone = ids.filter(id => all || id === roleId);
  for (const id of gone) ids.splice(ids.indexOf(id), 1);
  tell(game, role, list, Opt.Remove, gone);
  return gone;
}

/**
 * Ids that no longer lead to a person are left out, and a role that is not playing is sent
 * nothing, as it can ask for the whole list later.
 */
function tell(game: Game, { roleId }: Role, list: List, opt: Opt, ids: readonly number[]): void {
  const people = ids.flatMap(id => game.realm.people.byId(id) ?? []);
  const changes = people.map(person => ({ opt, role: friendEntry(person) }));
  game.playing(roleId)?.send(updates[list], { list: changes });
}
