import type { festival } from '../../../../content/rules/activities/festivals';
import type { RuleOf } from '../../../../content/rules/rule';
import type { CellItem } from '../../../kit/things/item_cell';

/** What can be chosen for each slot, by its number. */
export type Choices = Record<number, CellItem[]>;

/** A pack of which the player chooses a part. */
export interface ChosenPack {
  chooseItem: Choices;
  limit: number;
  count: number;
  /** Comes with every choice. */
  reward: CellItem | undefined;
  endTime: number;
  rechargeId: number;
  money: string;
  /** The look of the festival; 0: that of the row. */
  showType: number;
}

/** Raised with what was chosen for a pack. */
export const CHOSEN = 'changechsoose';

export interface Chosen {
  /** Of the pack, from 0. */
  pos: number;
  /** The option of each slot, from 1. */
  chooseItem: number[];
}

export function choicesOf({ choices }: RuleOf<typeof festival.pack>): Choices {
  const slots: Choices = {};
  for (const { slot, ...thing } of choices) slots[slot] = [...(slots[slot] ?? []), thing];
  return slots;
}
