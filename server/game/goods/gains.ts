import type { Common } from '../../../content/made/messages';
import type { RewardRow } from '../../../content/tables/common/basis.rows';
import { table } from '../../world/tables';
import { enlist } from '../heroes/team';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { purse } from './purse';
import { addToBag, isStacked } from './stacks';

type Currency = keyof ReturnType<typeof purse>;

/**
 * Puts things where they belong: currencies into the purse, heroes into the barracks, items into the bag. The player
 * hears what changed; what is to be shown as a gain is told by the caller. Refuses all when one thing has no place yet.
 */
export function give(player: Player, rewards: readonly Common.Reward[]): void {
  const currencies = rewards.filter(({ id }) => currencyOf(id));
  const heroes = rewards.filter(({ id }) => table('item')[id]?.type === 'CARD');
  const items = rewards.filter(reward => !currencies.includes(reward) && !heroes.includes(reward));
  if (!items.every(({ id }) => isStacked(id))) throw new Refusal(ErrorId.Unavailable);
  if (currencies.length) pay(player, currencies);
  if (heroes.length) enlist(player, heroes);
  if (items.length) addToBag(player, items);
}

/** Takes a price in currencies, or refuses when the player has not enough. */
export function take(player: Player, prices: readonly Common.Reward[]): void {
  const owned = purse(player.role);
  if (prices.some(({ id, count }) => owned[currencyOf(id)!] < count)) throw new Refusal(ErrorId.TooPoor);
  const losses = prices.map(({ id, count }) => ({ id, count: -count }));
  pay(player, losses);
}

/** The things of a `reward` row. */
export function rewardsOf(row: number): Common.Reward[] {
  return readRewards(table('reward')[row].rewardDefs);
}

/** Tells a player the new values of some fields of the role's record. */
export function tellAttributes(player: Player, values: Record<string, string | number>): void {
  const data = Object.entries(values).map(([name, value]) => ({ name, value: String(value) }));
  player.send(proto.Role.MsgRoleAttrUpdate, { data });
}

function pay(player: Player, currencies: readonly Common.Reward[]): void {
  const owned = purse(player.role);
  const changed: Partial<Record<Currency, number>> = {};
  for (const { id, count } of currencies) {
    const name = currencyOf(id)!;
    owned[name] += count;
    changed[name] = owned[name];
  }
  tellAttributes(player, changed);
}

const currencyOf = (id: number) => table('currency')[id]?.name as Currency | undefined;

/** Tables write "id:count" for items, "id:count" or "name:count" for currencies. */
export function readRewards(rewards: RewardRow['rewardDefs']): Common.Reward[] {
  const list: Exclude<RewardRow['rewardDefs'], string> = typeof rewards === 'string' ? JSON.parse(rewards) : rewards;
  return list.map(reward => {
    if ('id' in reward) return { id: reward.id, count: reward.count };
    const [thing, count] = String(reward.value).split(':');
    return { id: Number(thing) || currencyNamed(thing), count: Number(count) };
  });
}

function currencyNamed(name: string): number {
  return Number(Object.entries(table('currency')).find(([, row]) => row.name === name)?.[0]);
}
