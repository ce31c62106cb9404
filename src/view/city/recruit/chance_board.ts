import { Component, type Label, register } from '../../../engine';
import { getValueColorName } from '../../../helpers/texts/colors';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { item_cell } from '../../../kit/things/item_cell';
import { Config } from '../../../tables/config';

const RECRUITMENT = 1;
/** The type that troops have in `treasurepool`. */
const TROOPS = 5;

/** Something that can come, and how often anything as good does, in percent. */
interface Chance {
  id?: number;
  quality: number;
  chance: number;
}

/** Tells how likely heroes or troops of each quality are, with one of them beside it. */
export class chance_board extends Component {
  isOfTroops = false;
  heads!: item_cell[];
  qualities!: Label[];
  chances!: Label[];

  override onLoad(): void {
    const chances = this.isOfTroops ? troopChances() : heroChances();
    for (const [place, { id, quality, chance }] of chances.slice(0, this.heads.length).entries()) {
      this.heads[place].setItem(id ? { id } : undefined);
      this.qualities[place].string = getValueColorName(quality);
      this.chances[place].string = `${chance}%`;
    }
  }
}

function heroChances(): Chance[] {
  const heroes = Object.values(Config('drawshow') ?? {}).map(({ card = 0 }) => card);
  return (Config('draw')?.[RECRUITMENT]?.chances ?? []).map(([quality, chance]) => {
    return { id: heroes.find(card => Config('card')?.[card]?.quality === quality), quality, chance };
  });
}

function troopChances(): Chance[] {
  const troops = Object.values(Config('treasurepool') ?? {}).filter(({ type }) => type === TROOPS);
  return [...new Set(troops.map(({ quality = 1 }) => quality))].map(quality => {
    const alike = troops.filter(troop => troop.quality === quality);
    const chance = alike.reduce((sum, { rate = 0 }) => sum + rate, 0);
    return { id: getItemDataAtStr(alike[0].reward, false)[0]?.id, quality, chance: Math.round(10 * chance) / 10 };
  });
}

register(chance_board);
