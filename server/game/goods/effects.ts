import type { Common } from '../../../content/made/messages';
import type { ItemType } from '../../../content/tables/forms';
import type { Player } from '../player';

/** Takes the used items from the bag, or refuses. */
type Effect = (player: Player, item: Common.Reward, args: readonly string[]) => void;

const effects: Partial<Record<ItemType, Effect>> = {};

/** Says what items of a type do that bring nothing, but change something. */
export function effect(type: ItemType, use: Effect): void {
  effects[type] = use;
}

export const effectOf = (type: ItemType): Effect | undefined => effects[type];
