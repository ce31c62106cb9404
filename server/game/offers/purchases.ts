import type { Common } from '../../../content/made/messages';
import { ACTIVITY, CURRENCY } from '../../../content/names';
import { payments as rules } from '../../../content/rules/activities/payments';
import { GOLD_PER_YUAN } from '../../../content/rules/values';
import { rewardsIn, rulesOf, season } from '../../world/calendar';
import { part, type Role } from '../../world/roles';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { showGains, tellAttributes } from '../goods/gains';
import { trade } from '../goods/trade';
import { command, isTester } from '../obey';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import type { Owner } from './late';

/** Something that was bought for real money. */
export interface Purchase {
  /** Its `recharge` row. */
  id: number;
  /** In yuan. */
  price: number;
  /** What the offer wanted to know of the choice; 0 mostly. */
  choice: number;
}

type Listener = (player: Player, purchase: Purchase) => void;

/** What happens to the client's list of purchases. */
const [ADD, CHANGE] = [1, 3];

season({
  actId: ACTIVITY.firstPurchases,
  every: 'always',
  rules: [6, 30, 68, 128, 328, 648].map(yuan =>
    rules.doubled({ yuan, times: 1 }, [[CURRENCY.gold, yuan * GOLD_PER_YUAN]]),
  ),
});

/** How often each row was bought. */
const bought = part<Record<number, number>>('purchases', () => ({}));
/** Yuan that were paid on each day. */
const payments = part<Record<number, number>>('payments', () => ({}));
const listeners: Listener[] = [];

/** Tells a feature of every purchase: what it sells it gives to the player then. */
export function onPurchase(listener: Listener): void {
  listeners.push(listener);
}

export const hasPaid = (role: Role): boolean => Object.keys(bought(role)).length > 0;

/** The days on which a role paid for something, and how many yuan, the earliest first. */
export const paidDays = (role: Role): { day: number; yuan: number }[] =>
  Object.entries(payments(role)).map(([day, yuan]) => ({ day: Number(day), yuan }));

/** Yuan that a role has paid since a day, or ever. */
export const paidSince = (role: Role, first = 0): number =>
  paidDays(role).reduce((sum, { day, yuan }) => (day < first ? sum : sum + yuan), 0);

export const paidToday = ({ role, realm }: Owner): number => payments(role)[realm.clock.day()] ?? 0;

/** Books what was paid for: its gold is paid out, and who sells something for it hears of it. */
function book(player: Player, id: number, choice = 0): void {
  const { currency, diamonds } = table('recharge')[id] ?? {};
  if (!currency) throw new Refusal(ErrorId.SoldOut);
  const counts = bought(player.role);
  const count = (counts[id] ?? 0) + 1;
  const list = [...amounts(diamonds), ...bonusOf(id, count)];
  trade(player, { give: list });
  counts[id] = count;
  const price = priceOf(id);
  payments(player.role)[player.realm.clock.day()] = paidToday(player) + price;
  tellAttributes(player, { isrecharge: 1 });
  player.send(proto.Activity.MsgDoubleRechargeUpdate, { opt: count > 1 ? CHANGE : ADD, list: [{ id, count }] });
  if (list.length) showGains(player, list);
  for (const listener of listeners) listener(player, { id, price, choice });
}

function bonusOf(id: number, count: number): Common.Reward[] {
  if (!table('recharge')[id].isshow) return [];
  return rulesOf(ACTIVITY.firstPurchases, rules.doubled)
    .filter(({ yuan, times }) => yuan === priceOf(id) && count <= times)
    .flatMap(rewardsIn);
}

const priceOf = (id: number) => amounts(table('recharge')[id].currency)[0].count;

/** Reads "type:amount|…". */
function amounts(text = ''): Common.Reward[] {
  const pairs = text.split('|').filter(Boolean);
  return pairs.map(pair => pair.split(':').map(Number)).map(([id, count]) => ({ id, count }));
}

answer(proto.Activity.MsgGetDoubleRechargeReq, player => {
  const list = Object.entries(bought(player.role)).map(([id, count]) => ({ id: Number(id), count }));
  player.send(proto.Activity.MsgDoubleRechargeInfoRsp, { list });
});

answer(proto.Activity.MsgRechargeReq, (player, { id = 0, choice }) => {
  if (!isTester(player) && !mayBuyForNothing(player)) throw new Refusal(ErrorId.NoPayment);
  book(player, id, choice);
  player.send(proto.Activity.MsgRechargeRsp, { id });
});

/** Where the world allows it, who plays without a password may. */
function mayBuyForNothing({ realm, account }: Player): boolean {
  return realm.freePurchases && !realm.accounts.hasPassword(account);
}

/** recharge ID CHOICE: buys without paying. */
command('recharge', (player, words) => book(player, words.number(), words.areLeft ? words.number() : 0));
