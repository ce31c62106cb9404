import type { Banquet as Messages } from '../../../../content/made/messages';
import { BUTTON, COUNTER } from '../../../../content/names';
import type { Rewards } from '../../../../content/tables/forms';
import { newId } from '../../../world/disk/ids';
import { part, partOfDay } from '../../../world/roles';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { appointment } from '../../appointments';
import type { Server } from '../../diary';
import { readRewards } from '../../goods/gains';
import { post } from '../../goods/mail';
import { payFor } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { heroOf } from '../../heroes/team';
import { spend } from '../../main/counts';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, existing, Refusal } from '../../refusal';
import { type Banquet, endOf, guestWith, rowOf } from './banquet';
import { comersTo, company, heldBy, isInvited } from './people';

gives(BUTTON.banquet, 'banquet.rewards', 'banquet.get');

const { Banquet: Hall } = proto;
/** So many visits a day. */
const MOST_A_DAY = 6;
const today = partOfDay('banquetsOfDay', () => ({ visited: 0 }));

/** What has ended, the latest first. */
const past = part('banquets', () => ({ log: [] as Messages.BanquetLog[] }));
const REMEMBERED = 30;
/** `status` in the log. */
const [OWN, VISITED] = [0, 1];
const KINDS = ['小宴', '盛宴'];

// ---- what is held now

/** Banquets that roles hold or have come to: all else of the world's people follows from the time. */
const fileOf = ({ serverId }: Pick<Server, 'serverId'>) => `banquets/${serverId}`;

/** Those that last longest come first. */
function banquets(server: Server, people = company(server)): Banquet[] {
  const { disk, clock } = server.realm;
  const kept = disk.pieces<Banquet>(fileOf(server));
  const others = heldBy(people, server).filter(({ key }) => !kept[key]);
  return [...Object.values(kept), ...others]
    .filter(banquet => endOf(banquet) > clock.seconds())
    .sort((one, other) => endOf(other) - endOf(one));
}

function guestsOf(server: Server, banquet: Banquet, people = company(server)): Messages.Guest[] {
  const visits = [...banquet.visits, ...comersTo(banquet, people, server)];
  const inOrder = visits.sort((one, other) => one.since - other.since);
  return inOrder.slice(0, rowOf(banquet).num).map(({ guest }) => guest);
}

answer(Hall.MsgBanquetInfoReq, player => {
  const people = company(player);
  const list = banquets(player, people).flatMap(banquet => {
    const { key, type, host } = banquet;
    const person = player.realm.people.byId(host);
    if (!person) return [];
    const { roleId, name: roleName } = person;
    return { key, type, roleId, roleName, times: endOf(banquet), roleList: guestsOf(player, banquet, people) };
  });
  player.send(Hall.MsgBanquetInfoRsp, { list });
});

/** Refuses the request at hand unless the player holds this banquet now. */
export function ownBanquet(player: Player, key: number): Banquet {
  const banquet = banquets(player).find(each => each.key === key);
  if (banquet?.host !== player.role.roleId) throw new Refusal(ErrorId.Over);
  return banquet;
}

// ---- hosts and guests

answer(
  Hall.MsgHoldBanquetReq,
  whileOpen(BUTTON.banquet, (player, { id: type = 0 }) => {
    const { realm, role, serverId } = player;
    const { consume } = existing(table('banquet')[type]);
    spend(player, COUNTER.banquet);
    payFor(player, consume);
    const key = newId(realm.disk, `banquet ${serverId}`, 0);
    keep(player, { key, type, host: role.roleId, begun: realm.clock.seconds(), visits: [] });
    player.send(Hall.MsgUpdataBanquetRsp, { type, list: [] });
  }),
);

answer(
  Hall.MsgUpdataBanquetReq,
  whileOpen(BUTTON.banquet, (player, { key = 0, uid }) => {
    const { role, realm } = player;
    const { roleId } = role;
    const all = banquets(player);
    const found = all.find(each => each.key === key);
    if (!found) throw new Refusal(ErrorId.Over);
    const hero = heroOf(role, uid);
    if (found.host === roleId || !isInvited(hero.id)) throw new Refusal();
    if (guestsOf(player, found).length >= (rowOf(found).num ?? 0)) throw new Refusal(ErrorId.AtMost);
    const isSeated = all.some(each =>
      each.visits.some(({ guest }) => guest.roleId === roleId && (each === found || guest.uid === uid)),
    );
    if (isSeated) throw new Refusal(ErrorId.Busy);
    if (today(player).visited >= MOST_A_DAY) throw new Refusal(ErrorId.UsedUp);
    today(player).visited++;
    const banquet = keep(player, found);
    banquet.visits.push({ since: realm.clock.seconds(), guest: guestWith(realm.people.who(role), hero) });
    player.send(Hall.MsgUpdataBanquetRsp, { type: banquet.type, list: guestsOf(player, banquet) });
  }),
);

/** From now on it is remembered, and pays in the end. */
function keep(server: Server, banquet: Banquet): Banquet {
  ends.set(server, banquet.key, endOf(banquet));
  return server.realm.disk.openPiece(fileOf(server), String(banquet.key), () => banquet);
}

// ---- the end

const ends = appointment('banquet', (server, key) => {
  const { realm } = server;
  const banquet = realm.disk.pieces<Banquet>(fileOf(server))[key];
  if (!banquet) return;
  const { type, host, visits } = banquet;
  const list = guestsOf(server, banquet);
  const { rewards = [], get = [] } = rowOf(banquet);
  const name = KINDS[type - 1];
  const crowd = list.length ? `${list.length}位宾客尽欢而散` : '今日无客，主公自斟自饮';
  pay(server, host, { status: OWN, type, list }, `主公所设${name}已毕，${crowd}。`, rewards);
  const hostName = realm.people.byId(host)?.name ?? '友人';
  for (const { guest } of visits) {
    pay(server, guest.roleId, { status: VISITED, type, list }, `${hostName}的${name}已毕，宾主尽欢而散。`, get);
  }
  realm.disk.dropPiece(fileOf(server), String(key));
});

function pay(server: Server, roleId: number, entry: Messages.BanquetLog, text: string, rewards: Rewards): void {
  const role = server.realm.roles.byId(roleId);
  if (!role) return;
  past(role).log = [entry, ...past(role).log].slice(0, REMEMBERED);
  post(server.game, role, { titleStr: '宴会犒赏', str: [text], attach: readRewards(rewards) });
}

answer(Hall.MsgBanquetLogReq, player => {
  const { roleId } = player.role;
  const running = banquets(player).flatMap(banquet => {
    const isGuest = banquet.visits.some(({ guest }) => guest.roleId === roleId);
    if (banquet.host !== roleId && !isGuest) return [];
    return { status: isGuest ? VISITED : OWN, type: banquet.type, list: guestsOf(player, banquet) };
  });
  player.send(Hall.MsgBanquetLogRsp, { list: [...running, ...past(player.role).log] });
});
