import { part, partOfDay, type Role } from '../../world/roles';
import { answer } from '../answers';
import { greet, tellInTime } from '../arrival';
import { deed } from '../deeds';
import type { Game } from '../game';
import { post } from '../goods/mail';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { closeness, FRIEND, hasAnswered, lastAnswer } from './friends';

/** One each to so many friends a day. */
const GIFTS_A_DAY = 3;
const GIFT = [{ id: 1001, count: 5 }];

/** Friends who got one today. */
const given = partOfDay('giftsOfDay', () => ({ to: [] as number[] }));
/** People of the world who got one at a time: they send one back a little later. */
const gifts = part('friendGifts', () => ({ owing: [] as { roleId: number; time: number }[] }));

answer(proto.Friend.MsgSendGiftReq, (player, { roleId = 0 }) => {
  const { role, realm, game } = player;
  if (closeness(player, roleId) !== FRIEND) throw new Refusal();
  const { to } = given(player);
  if (to.includes(roleId) || to.length >= GIFTS_A_DAY) throw new Refusal(ErrorId.UsedUp);
  to.push(roleId);
  deed(player, 'gift');
  const friend = realm.roles.byId(roleId);
  if (friend) send(game, friend, `${role.name}遣人送来薄礼，聊表心意，请主公笑纳。`);
  else gifts(role).owing.push({ roleId, time: realm.clock.seconds() });
  player.send(proto.Friend.MsgSendGiftRsp, { roleId });
  receive(game, role);
});

/** What people of the world send back. */
function receive(game: Game, role: Role): void {
  const { owing } = gifts(role);
  for (const debt of [...owing]) {
    const person = game.realm.people.byId(debt.roleId);
    if (person && !hasAnswered(game.realm, person, debt.time)) continue;
    owing.splice(owing.indexOf(debt), 1);
    if (person) send(game, role, `${person.name}收到厚意，特备回礼，请主公笑纳。`);
  }
}
greet(({ game, role }) => receive(game, role));
tellInTime(
  ({ realm, role }) => lastAnswer(realm, gifts(role).owing),
  ({ game, role }) => receive(game, role),
);

const send = (game: Game, role: Role, text: string) =>
  post(game, role, { titleStr: '好友赠礼', str: [text], attach: GIFT });
