/*
 * Shows one grade and keeps its choice. The tab that matches the stored type clicks itself as it
 * is filled, and that goes through choose just as a tap does, so the prizes appear without a call
 * of their own.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { row_grid } from '../../../kit/row_grid';
import type { monthmid_chance_unit } from './monthmid_chance_unit';
import type { WishPrize } from './monthmid_prize_unit';
import type { monthmid_select_unit } from './monthmid_select_unit';

/** Names of the grades, each followed by those of its sets. */
const NAMES = 1002750;

/** The sets of prizes of one grade, of which the player chooses one. */
export class monthmid_turnsel_unit extends BaseComponent {
  lbName!: Label;
  vwSets!: row_grid<monthmid_select_unit>;
  vwPrizes!: row_grid<monthmid_chance_unit>;
  private place = 0;
  private sets: readonly WishPrize[][] = [];
  private chosen: monthmid_select_unit | undefined;

  initData(index: number, sets: readonly WishPrize[][]): void {
    this.place = index;
    this.sets = sets;
    // Forgets the tab of an earlier filling, which may now stand for another set.
    this.chosen = undefined;
    // Grades are parted by bars and names by colons: from "A:x:y|B:z:w", index 1 takes B as title
    // and z and w as names.
    const [title, ...names] = i18n(NAMES).split('|')[index]?.split(':') ?? [];
    this.lbName.string = title ?? '';
    const { type } = SelectTurnTtype[index];
    const clickBack = (option: monthmid_select_unit) => this.choose(option);
    this.vwSets.showItem(sets.map((_, set) => ({ name: names[set] ?? '', clickNow: type === set + 1, clickBack })));
  }

  private choose(option: monthmid_select_unit): void {
    this.chosen?.setSelect(false);
    this.chosen = option;
    // Written at once to the shared list. Places count from 0, but grades and types from 1.
    SelectTurnTtype[this.place] = { quality: this.place + 1, type: option.place + 1 };
    this.vwPrizes.showItem(this.sets[option.place]);
  }
}

register(monthmid_turnsel_unit);
