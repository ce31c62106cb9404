import { Component, type Label, register } from '../../../engine';
import { getValueColorName } from '../../../helpers/texts/colors';
import type { item_cell } from '../../../kit/things/item_cell';
import { Config } from '../../../tables/config';

const RECRUITMENT = 1;

/** Tells how likely heroes of each quality are, with one of them beside it. */
export class chance_board extends Component {
  heads!: item_cell[];
  qualities!: Label[];
  chances!: Label[];

  override onLoad(): void {
    const heroes = Object.values(Config('drawshow') ?? {}).map(({ card = 0 }) => card);
    const chances = Config('draw')?.[RECRUITMENT]?.chances ?? [];
    for (const [place, [quality, chance]] of chances.slice(0, this.heads.length).entries()) {
      const id = heroes.find(card => Config('card')?.[card]?.quality === quality);
      this.heads[place].setItem(id ? { id } : undefined);
      this.qualities[place].string = getValueColorName(quality);
      this.chances[place].string = `${chance}%`;
    }
  }
}

register(chance_board);
