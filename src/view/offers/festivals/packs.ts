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

/** A rule names slot, item and count of each option, one after the other. */
export function choicesOf(numbers: readonly number[]): Choices {
  const choices: Choices = {};
  for (let at = 0; at < numbers.length; at += 3) {
    const [slot, id, count] = numbers.slice(at, at + 3);
    choices[slot] = [...(choices[slot] ?? []), { id, count }];
  }
  return choices;
}
