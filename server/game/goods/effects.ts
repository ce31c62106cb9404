import type { Common } from '../../../content/made/messages';
import { table } from '../../world/tables';
import type { Player } from '../player';

/** Takes the used items from the bag, or refuses. */
type Effect = (player: Player, item: Common.Reward, args: readonly string[]) => void;

/** Puts what has come to where it stands from now on. */
type Placing = (player: Player, id: number) => void;

/** An id, or the `type` or `effecttype` of many items. */
type Kind = number | string;

const effects: Record<Kind, Effect> = {};
const placings: Record<Kind, Placing> = {};

/** Says what an item does that brings nothing but changes something. */
export function effect(kind: Kind, use: Effect): void {
  effects[kind] = use;
}

/** Says where an item belongs that never lies in the bag. */
export function place(kind: Kind, put: Placing): void {
  placings[kind] = put;
}

function find<Found>(all: Record<Kind, Found>, id: number): Found | undefined {
  const { type = '', effecttype = '' } = table('item')[id] ?? {};
  return all[id] ?? all[effecttype] ?? all[type];
}

export const effectOf = (id: number) => find(effects, id);
export const placingOf = (id: number) => find(placings, id);
