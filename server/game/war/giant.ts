import type { Common } from '../../../content/made/messages';
import { BATTLE, BUTTON, CURRENCY, SETTING } from '../../../content/names';
import { Attribute, WHOLE } from '../../../content/rules/attributes';
import { GIANT_BAR, GIANTS_FROM } from '../../../content/rules/bosses';
import { partOfDay } from '../../world/roles';
import { numbersIn, table } from '../../world/tables';
import { answer } from '../answers';
import { appointment } from '../appointments';
import { eachMinute, eachMorning } from '../arrival';
import { armyOf } from '../battle/armies';
import { grown, troop } from '../battle/lineups';
import { happens, minutes, type Server } from '../diary';
import { rewardsOf } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { isFunctionOpen, opensAt, whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { assault, comers, leadersFor, payRanks, ranked, type SharedBoss, strike } from './shared_boss';

gives(BUTTON.giant, 'dzboss.reward', 'dzbossrankrwd.reward');

const { DZBoss } = proto;
/** Whom the client shows, among all kinds of giants. */
const SHARED = 1;
/** `robotpool` row. */
const ELEPHANT = 20_106;
const PERCENT = 100;

const [tries, highest] = [SETTING.giantTries, SETTING.giantMorale].map(row => numbersIn(row)[0]);
const [price, mostBought] = numbersIn(SETTING.giantTryPrice).slice(1);

interface Giant extends SharedBoss {
  /** The letters have been sent. */
  isPaid: boolean;
}

/** What a player has done today, and the tries that are left: more than those of a day were bought. */
const ownToday = partOfDay('giant', (before?: { count: number }) => ({
  count: Math.max(tries, before?.count ?? 0),
  inspire: 0,
  buyCount: 0,
}));

/** The seconds of a day in which it is there. */
const { time: hours = [] } = table('dzboss')[1];
/** Older blows are forgotten: so many minutes of its hours. */
const TWO_DAYS = 480;
/** Each of the people has one of so many minutes: three in a day, as players have. */
const TURNS = 80;

/** `dzboss` row of the giants that come to a server now. */
function rowOf({ realm, serverId }: Server): number {
  const age = realm.servers.age(serverId);
  return Math.max(1, GIANTS_FROM.filter(day => day <= age).length);
}

function newGiant(server: Server): Giant {
  const { oncehp = 0, num = 0 } = table('dzboss')[rowOf(server)];
  return { hp: oncehp * num, roleList: [], isPaid: false };
}

const giantOf = (server: Server): Giant => server.realm.disk.open(`giants/${server.serverId}`, () => newGiant(server));

/** Everybody gets a letter once it has fallen, or the day is over. */
function pay(server: Server): void {
  const giant = giantOf(server);
  if (giant.isPaid) return;
  giant.isPaid = true;
  payRanks(server, giant, table('dzboss')[1].name ?? '', Object.values(table('dzbossrankrwd')));
}

/** Each day brings a new one. */
happens({
  at: [0],
  act(server) {
    pay(server);
    Object.assign(giantOf(server), newGiant(server));
  },
});

happens({
  at: hours.flatMap(([start, end]) => minutes(start, end)),
  latest: TWO_DAYS,
  act(server) {
    const giant = giantOf(server);
    const people = comers(server, TURNS).filter(({ passLv }) => passLv >= opensAt(BUTTON.giant));
    for (const person of people) if (giant.hp) strike(giant, person, server.realm.clock.seconds());
    if (!giant.hp) pay(server);
  },
});
happens({ at: [hours[hours.length - 1][1]], act: server => pay(server) });

const recordFor = (player: Player, giant: Giant, hitters = ranked(giant)): Common.Boss => ({
  id: rowOf(player),
  type: SHARED,
  hp: giant.hp,
  status: 0,
  expired: 0,
  roleList: leadersFor(player, hitters),
});

const tellGiant = (player: Player, giant = giantOf(player), hitters = ranked(giant)) =>
  player.send(DZBoss.MsgUpdateDZBossDataPsp, { list: [recordFor(player, giant, hitters)] });

answer(DZBoss.MsgDZBossInfoReq, player => {
  const { count, inspire, buyCount } = ownToday(player);
  player.send(DZBoss.MsgDZBossInfoRsp, { count, inspire, buyCount, bossInfo: [recordFor(player, giantOf(player))] });
});

eachMorning(player => {
  const { count, inspire } = ownToday(player);
  player.send(DZBoss.MsgBossCountRsp, { count, inspire });
  tellGiant(player);
});

const isThere = ({ realm: { clock } }: Player) => {
  const second = clock.secondOfDay();
  return hours.some(([start, end]) => start < second && second < end);
};

eachMinute(player => {
  if (isFunctionOpen(player, BUTTON.giant) && isThere(player)) tellGiant(player);
});

/** However it ends, it was worth it. */
answer(
  DZBoss.MsgDZBossBattleReq,
  whileOpen(BUTTON.giant, player => {
    const { realm } = player;
    const giant = giantOf(player);
    const mine = ownToday(player);
    if (!isThere(player) || !giant.hp) throw new Refusal(ErrorId.Gone);
    if (!mine.count) throw new Refusal(ErrorId.UsedUp);
    mine.count--;
    const { oncehp = 0, num = 0, reward = 0 } = table('dzboss')[rowOf(player)];
    const [elephant] = grown(troop(ELEPHANT), oncehp / GIANT_BAR);
    const attributes = { ...elephant.attributes, [Attribute.HitPoints]: oncehp * num };
    const body = { ...elephant, attributes };
    const report = assault(player, giant, { body, army: inspired(player), type: BATTLE.giant });
    if (!giant.hp) pay(player);
    trade(player, { give: rewardsOf(reward) });
    player.send(proto.History.MsgBattleRsp, report);
    player.send(DZBoss.MsgDZBossBattleRsp, { bossCount: mine.count });
    tellGiant(player, giant);
    news.set(player, 0, realm.clock.seconds() + 1);
  }),
);

/** The others hear at once of all that is done to it in a moment. */
const news = appointment('giant', server => {
  const giant = giantOf(server);
  const hitters = ranked(giant);
  for (const player of server.game.playersOn(server.serverId)) tellGiant(player, giant, hitters);
});

/** The player's heroes, who hit harder after some cheering. */
function inspired(player: Player) {
  const { addnum = 0 } = table('inspire')[ownToday(player).inspire] ?? {};
  return armyOf(player.role, { gains: [[Attribute.AttackUp, (WHOLE * addnum) / PERCENT]] });
}

answer(
  DZBoss.MsgDZBossInspireReq,
  whileOpen(BUTTON.giant, player => {
    const mine = ownToday(player);
    const next = table('inspire')[mine.inspire + 1];
    if (!next || mine.inspire >= highest) throw new Refusal(ErrorId.UsedUp);
    trade(player, { take: [{ id: CURRENCY.gold, count: next.costgold ?? 0 }] });
    mine.inspire++;
    player.send(DZBoss.MsgDZBossInspireRsp, { count: mine.inspire });
  }),
);

answer(
  DZBoss.MsgDZBuyCountReq,
  whileOpen(BUTTON.giant, (player, { count = 0 }) => {
    const mine = ownToday(player);
    if (count < 1 || mine.buyCount + count > mostBought) throw new Refusal(ErrorId.UsedUp);
    trade(player, { take: [{ id: CURRENCY.gold, count: count * price }] });
    mine.buyCount += count;
    mine.count += count;
    player.send(DZBoss.MsgDZBuyCountRsp, { count: mine.buyCount, total: mine.count });
  }),
);
