import type { Common } from '../../../content/made/messages';
import type { ItemType } from '../../../content/tables/forms';
import { table } from '../../world/tables';
import type { Player } from '../player';

/** Takes the used items from the bag, or refuses. */
type Effect = (player: Player, item: Common.Reward, args: readonly string[]) => void;

const effects: Partial<Record<ItemType | number, Effect>> = {};

/** Says what an item does, or all of a type, that brings nothing but changes something. */
export function effect(item: ItemType | number, use: Effect): void {
  effects[item] = use;
}

export function effectOf(id: number): Effect | undefined {
  const { type } = table('item')[id] ?? {};
  return effects[id] ?? (type && effects[type]);
}
