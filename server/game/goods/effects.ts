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

/** Puts what has come to where it stands from now on. */
type Placing = (player: Player) => void;

const placings: Record<number, Placing> = {};

/** Says where an item belongs that never lies in the bag. */
export function place(item: number, put: Placing): void {
  placings[item] = put;
}

export const placingOf = (id: number): Placing | undefined => placings[id];
