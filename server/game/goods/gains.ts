import type { Common } from '../../../content/made/messages';
import { definitionsIn, thingOf } from '../../../content/rules/rewards';
import type { Rewards } from '../../../content/tables/forms';
import { table } from '../../world/tables';
import type { Player } from '../player';
import { proto } from '../protocol';
import { purse } from './purse';

type Currency = keyof ReturnType<typeof purse>;

/** The things of a `reward` row. */
export function rewardsOf(row: number): Common.Reward[] {
  return readRewards(table('reward')[row].rewardDefs);
}

/** Tells a player the new values of some fields of the role's record. */
export function tellAttributes(player: Player, values: Record<string, string | number>): void {
  const data = Object.entries(values).map(([name, value]) => ({ name, value: String(value) }));
  player.send(proto.Role.MsgRoleAttrUpdate, { data });
}

/** Shows a player what came in; after a battle `type` is that of the battle. */
export function showGains(player: Player, list: Common.Reward[], type = 0): void {
  player.send(proto.Bag.MsgRewardUpdate, { type, list });
}

/** Adds to the purse, or takes from it; the player is told. */
export function pay(player: Player, currencies: readonly Common.Reward[]): void {
  if (!currencies.length) return;
  const owned = purse(player.role);
  const changed: Partial<Record<Currency | 'drawcoin', number>> = {};
  for (const { id, count } of currencies) {
    const name = currencyOf(id)!;
    owned[name] += count;
    changed[name] = owned[name];
    if (name === 'drawpoint') changed.drawcoin = owned.drawpoint;
  }
  tellAttributes(player, changed);
}

export const currencyOf = (id: number) => table('currency')[id]?.name as Currency | undefined;

/** The things of a reward list or a price; a number of tries has no id. */
export const readRewards = (rewards: Rewards): Common.Reward[] =>
  definitionsIn(rewards).map(definition => ({ id: 0, count: 0, ...thingOf(definition, currencyNamed) }));

/** So many times as much of each. */
export const multiplied = (things: readonly Common.Reward[], times: number): Common.Reward[] =>
  things.map(({ id, count }) => ({ id, count: count * times }));

function currencyNamed(name: string): number {
  return Number(Object.entries(table('currency')).find(([, row]) => row.name === name)?.[0]);
}
