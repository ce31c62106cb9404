import type { Activity, Common } from '../../../../content/made/messages';
import { ACTIVITY, BATTLE, BUTTON, CURRENCY } from '../../../../content/names';
import { tyrants as rules } from '../../../../content/rules/activities/tyrants';
import { Attribute } from '../../../../content/rules/attributes';
import { MINUTE } from '../../../../content/rules/time';
import { rulesOf } from '../../../world/calendar';
import { entriesOf, withOwn } from '../../../world/people/ranking';
import { partOfDay } from '../../../world/roles';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { eachMinute, eachMorning, greet } from '../../arrival';
import { armyOf } from '../../battle/armies';
import { grown, troop } from '../../battle/lineups';
import { rewardsOf, showGains } from '../../goods/gains';
import { trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { isFunctionOpen, whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, existing, Refusal } from '../../refusal';
import { rankedBy } from '../../social/ranks';
import { assault, leadersFor, ranked } from '../shared_boss';
import { CHEER_GAIN, CHEER_PRICES, TRIES, TRY_PRICES } from './rules';
import { boxes, hit, hours, present, runs, type Tyrant, tyrants } from './tyrants';

gives(BUTTON.tyrants, 'qxzlboss.reward');

const { Activity: messages } = proto;
const { tyrants: actId } = ACTIVITY;

/** `robotpool` row of the first. */
const FIRST_TROOP = 20_107;
const RANKS = 110;

const [UNHURT, HURT, KILLED] = [0, 1, 2];

function recordFor(player: Player, tyrant: Tyrant): Common.Boss {
  const { id, hp, full, expired } = tyrant;
  const status = hp ? (hp < full ? HURT : UNHURT) : KILLED;
  const roleList = tyrant === present(player) ? leadersFor(player, ranked(tyrant)) : [];
  return { id, type: 0, hp, status, expired, roleList };
}

const stateFor = (player: Player) => ({
  bossInfo: tyrants(player).map(tyrant => recordFor(player, tyrant)),
  totalAck: present(player)?.roleList.find(({ roleId }) => roleId === player.role.roleId)?.totalAck ?? 0,
});

function boxStates(player: Player): Activity.CondStatus[] {
  const states = boxes.states(player);
  return rulesOf(actId, rules.box).map(({ key, id, percent }) => ({ key: id, cond: percent, status: states[key - 1] }));
}

/** What is left of a day: more than its own tries were bought. */
const today = partOfDay('tyrants', (before?: { count: number }) => ({
  count: Math.max(TRIES, before?.count ?? 0),
  inspire: 0,
  buyCount: TRY_PRICES.length,
}));

function tellAll(player: Player): void {
  const { count, inspire, buyCount } = today(player);
  player.send(messages.MsgCrossBossInfoRsp, {
    ...stateFor(player),
    count,
    inspire,
    buyCount,
    awdStatus: boxStates(player),
    fullHp: present(player)?.full ?? 0,
  });
}
answer(messages.MsgCrossBossInfoReq, tellAll);
eachMorning(tellAll);
greet(player => {
  if (runs(player)) tellAll(player);
});

/** Both ends excluded; `after` are seconds that still count. */
function isHour({ realm: { clock } }: Player, after = 0): boolean {
  const second = clock.secondOfDay();
  return hours.some(([start, end]) => start < second && second < end + after);
}

function tellBoss(player: Player, count: number): void {
  player.send(messages.MsgUpdataWorldBossRsp, { ...stateFor(player), count, rewardList: [] });
  player.send(messages.MsgUpdataBossAwdRsp, { awdStatus: boxStates(player), rewardList: [] });
}
const SAME_COUNT = -1;
eachMinute(player => {
  if (runs(player) && isHour(player, MINUTE) && isFunctionOpen(player, BUTTON.tyrants)) tellBoss(player, SAME_COUNT);
});

/** The names of all tell whence they come. Who is not among the first still hears of the own place. */
rankedBy(
  type => type === RANKS,
  player => {
    const hitters = ranked(present(player) ?? { hp: 0, roleList: [] });
    const placed = hitters.flatMap(({ roleId, totalAck }) => {
      const person = player.realm.people.byId(roleId);
      return person ? [{ person, points: totalAck, power: 0 }] : [];
    });
    const own = placed.findIndex(({ person }) => person.roleId === player.role.roleId);
    return withOwn(entriesOf(placed, RANKS), placed[own], own + 1).map(entry => {
      const { serverId } = placed[entry.rank - 1].person;
      return { ...entry, name: `S${serverId} ${entry.name}` };
    });
  },
);

/** The one whom the player can fight now. */
function opponent(player: Player): Tyrant {
  const tyrant = present(player);
  if (!runs(player)) throw new Refusal(ErrorId.Over);
  if (!tyrant?.hp || !isHour(player)) throw new Refusal(ErrorId.Gone);
  return tyrant;
}

/** However it ends, it was worth it. */
answer(
  messages.MsgBattleCrossBossReq,
  whileOpen(BUTTON.tyrants, (player, { id = 0 }) => {
    const tyrant = opponent(player);
    const mine = today(player);
    if (id !== tyrant.id) throw new Refusal(ErrorId.Gone);
    if (!mine.count) throw new Refusal(ErrorId.UsedUp);
    mine.count--;
    const { reward = 0 } = table('qxzlboss')[id];
    const [enemy] = grown(troop(FIRST_TROOP + id - 1), tyrant.strength);
    const attributes = { ...enemy.attributes, [Attribute.HitPoints]: tyrant.full };
    const army = armyOf(player.role, { gains: [[Attribute.AttackUp, CHEER_GAIN * mine.inspire]] });
    const body = { ...enemy, attributes };
    const report = hit(player, tyrant, () => assault(player, tyrant, { body, army, type: BATTLE.raid }));
    boxes.note(player);
    const gains = rewardsOf(reward);
    trade(player, { give: gains });
    player.send(proto.History.MsgBattleRsp, report);
    showGains(player, gains, BATTLE.raid);
    tellBoss(player, mine.count);
  }),
);

function tellCounts(player: Player): void {
  const { count, inspire, buyCount } = today(player);
  player.send(messages.MsgUpdataBossCountRsp, { count, inspire, buyCount });
}

answer(
  messages.MsgBuyCountCrossBossReq,
  whileOpen(BUTTON.tyrants, (player, { count = 0 }) => {
    opponent(player);
    const mine = today(player);
    if (count < 1 || count > mine.buyCount) throw new Refusal(ErrorId.UsedUp);
    const bought = TRY_PRICES.length - mine.buyCount;
    const price = TRY_PRICES.slice(bought, bought + count).reduce((sum, each) => sum + each, 0);
    trade(player, { take: [{ id: CURRENCY.gold, count: price }] });
    mine.buyCount -= count;
    mine.count += count;
    tellCounts(player);
  }),
);

answer(
  messages.MsgInspireCrossBossReq,
  whileOpen(BUTTON.tyrants, player => {
    opponent(player);
    const mine = today(player);
    const price = CHEER_PRICES[mine.inspire];
    if (!price) throw new Refusal(ErrorId.UsedUp);
    trade(player, { take: [{ id: CURRENCY.gold, count: price }] });
    mine.inspire++;
    tellCounts(player);
  }),
);

answer(messages.MsgGetCrossBossRwdReq, (player, { key = 0, cond = 0 }) => {
  const box = rulesOf(actId, rules.box).find(({ id, percent }) => id === key && percent === cond);
  const rewardList = boxes.take(player, existing(box).key);
  trade(player, { give: rewardList });
  player.send(messages.MsgUpdataBossAwdRsp, { awdStatus: boxStates(player), rewardList });
});
