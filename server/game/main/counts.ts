import type { Count as Messages } from '../../../content/made/messages';
import { COUNTER, CURRENCY } from '../../../content/names';
import { DAYS_A_WEEK, mondayOf } from '../../../content/rules/days';
import { HOUR } from '../../../content/rules/time';
import { part, type Role } from '../../world/roles';
import { setting, table } from '../../world/tables';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import type { Server } from '../diary';
import { readRewards } from '../goods/gains';
import { trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

interface Tries {
  left: number;
  /** Since when nothing has come back, in seconds. */
  since: number;
  /** When something was last used or bought. */
  day: number;
  bought: number;
  boughtInWeek: number;
}

/** Seconds until one more try is there. All other counters are full again each morning. */
const RECOVERY: Record<number, number | undefined> = {
  [COUNTER.guidance]: 2 * HOUR,
  [COUNTER.arrest]: 4 * HOUR,
  [COUNTER.cardFlip]: 2 * HOUR,
};

/** Somebody with counters, in the game or not. */
type Owner = Pick<Player, 'role' | 'realm'>;

/** What was used or bought, by counter. */
const counts = part<Record<number, Tries>>('counts', () => ({}));

answer(proto.Count.MsgAllCountReq, tellAll);
eachMorning(tellAll);

function tellAll(player: Player): void {
  const types = Object.keys(table('globalcount')).map(Number);
  player.send(proto.Count.MsgAllCountRsp, { data: types.map(type => counter(player, type)) });
}

answer(proto.Count.MsgCountBuyReq, (player, { groupId = 0, count = 0 }) => buy(player, groupId, count));

function buy(player: Player, type: number, count: number): void {
  const { costCount = 0 } = table('globalcount')[type] ?? {};
  const tries = triesOf(player, type);
  if (count < 1 || tries.bought + count > costCount) throw new Refusal(ErrorId.UsedUp);
  const price = priceOf(type) * count;
  // troops are bought with supply, and nobody leads more than all
  if (type === COUNTER.troops) {
    if (tries.left + count > (table('globalcount')[type].count ?? 0)) throw new Refusal(ErrorId.AtMost);
    spend(player, COUNTER.supply, price);
  } else trade(player, { take: [{ id: CURRENCY.gold, count: price }] });
  keep(player, type, {
    ...tries,
    left: tries.left + count,
    bought: tries.bought + count,
    boughtInWeek: tries.boughtInWeek + count,
  });
}

/** What can be done only so often: how often still, and how many more tries can be bought. */
export function counter(owner: Owner, type: number): Messages.Counter {
  const { count: todayall = 0, costCount: costcount = 0 } = table('globalcount')[type];
  const { left: today, since, bought: buy, boughtInWeek: buyweek } = triesOf(owner, type);
  const nextcount = today < todayall && RECOVERY[type] ? since + RECOVERY[type] : 0;
  return { type, today, todayall, nextcount, buy, toweekall: costcount * DAYS_A_WEEK, buyweek, costcount };
}

function triesOf({ role, realm }: Owner, type: number): Tries {
  const { count = 0 } = table('globalcount')[type] ?? {};
  const [now, today] = [realm.clock.seconds(), realm.clock.day()];
  const last = counts(role)[type] ?? { left: count, since: now, day: today, bought: 0, boughtInWeek: 0 };
  const isToday = last.day === today;
  const pause = RECOVERY[type];
  const back = pause ? Math.floor((now - last.since) / pause) : isToday ? 0 : count;
  const left = Math.max(last.left, Math.min(count, last.left + back));
  return {
    left,
    since: pause && left < count ? last.since + back * pause : now,
    day: today,
    bought: isToday ? last.bought : 0,
    boughtInWeek: mondayOf(last.day) === mondayOf(today) ? last.boughtInWeek : 0,
  };
}

/** The table names a row of `consume` and mostly the price itself. */
function priceOf(type: number): number {
  const [consume, price] = setting(table('globalcount')[type].configvalue ?? 0);
  return Number(price ?? readRewards(table('consume')[consume].consumeDefs)[0].count);
}

/** Uses tries up; refuses when there are too few. */
export function spend(player: Player, type: number, amount = 1): void {
  const tries = triesOf(player, type);
  if (tries.left < amount) throw new Refusal(ErrorId.UsedUp);
  keep(player, type, { ...tries, left: tries.left - amount });
}

/** Uses a try up; one more is bought where none is left. */
export function spendOrBuy(player: Player, type: number): void {
  if (!triesOf(player, type).left) buy(player, type, 1);
  spend(player, type);
}

/** Gives more tries, for nothing. */
export function regain(player: Player, type: number, amount: number): void {
  const tries = triesOf(player, type);
  keep(player, type, { ...tries, left: tries.left + amount });
}

/** Takes tries from somebody who may be away, as far as there are any. */
export function lose({ game, realm }: Server, role: Role, type: number, amount: number): void {
  const owner = { role, realm };
  const tries = triesOf(owner, type);
  counts(role)[type] = { ...tries, left: Math.max(0, tries.left - amount) };
  game.playing(role.roleId)?.send(proto.Count.MsgCountUpdate, { data: counter(owner, type) });
}

function keep(player: Player, type: number, tries: Tries): void {
  counts(player.role)[type] = tries;
  player.send(proto.Count.MsgCountUpdate, { data: counter(player, type) });
}
