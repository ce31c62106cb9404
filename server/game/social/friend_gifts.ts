/*
 * Lets a player send a small present to a friend once a day and has people of the world send one
 * back. A request is checked against friendship and the day's list, then either mails the present
 * to another role at once or notes the receiver as owing. An appointment under the giver's id
 * later empties that list and mails the same attachment the other way.
 */
import { ITEM } from '../../../content/names';
import { part, partOfDay, type Role } from '../../world/roles';
import { answer } from '../answers';
import { appointment } from '../appointments';
import { deed } from '../deeds';
import type { Game } from '../game';
import { post } from '../goods/mail';
import { gives } from '../goods/ways';
import { inherit } from '../legacies';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { closeness, FRIEND, PATIENCE } from './friends';

gives(null, ITEM.martialNotes);

/** One each to so many friends a day. */
const GIFTS_A_DAY = 3;
const GIFT = [{ id: ITEM.martialNotes, count: 5 }];

/** Friends who got one today. */
const given = partOfDay('giftsOfDay', () => ({ to: [] as number[] }));
/** People of the world who got one: they send one back a little later. */
const gifts = part('friendGifts', () => ({ owing: [] as { roleId: number }[] }));

answer(proto.Friend.MsgSendGiftReq, (player, { roleId = 0 }) => {
  const { role, realm, game } = player;
  if (closeness(player, roleId) !== FRIEND) throw new Refusal();
  const { to } = given(player);
  // A second gift to the same friend and a fourth gift of the day fail alike: with three ids in
  // `to`, the next request is refused whomever it names.
  if (to.includes(roleId) || to.length >= GIFTS_A_DAY) throw new Refusal(ErrorId.UsedUp);
  to.push(roleId);
  deed(player, 'gift');
  const friend = realm.roles.byId(roleId);
  if (friend) send(game, friend, `${role.name}遣人送来薄礼，聊表心意，请主公笑纳。`);
  else {
    gifts(role).owing.push({ roleId });
    thanks.set(player, role.roleId, realm.clock.seconds() + PATIENCE);
  }
  player.send(proto.Friend.MsgSendGiftRsp, { roleId });
});

const thanks = appointment('friendGifts', ({ realm, game }, giver) => {
  const role = realm.roles.byId(giver);
  if (!role) return;
  // `splice(0)` empties the list as it hands it over, so each debt is repaid once even if the
  // appointment comes round again.
  for (const { roleId } of gifts(role).owing.splice(0)) {
    const person = realm.people.byId(roleId);
    if (person) send(game, role, `${person.name}收到厚意，特备回礼，请主公笑纳。`);
  }
});

inherit((server, roles) => {
  for (const { roleId } of roles.filter(role => gifts(role).owing.length)) {
    thanks.set(server, roleId, server.realm.clock.seconds() + PATIENCE);
  }
});

const send = (game: Game, role: Role, text: string) =>
  post(game, role, { titleStr: '好友赠礼', str: [text], attach: GIFT });
