import type { Common } from '../../../../content/made/messages';
import { Component, type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { flyUp } from '../../../kit/fly_up';

type Member = Common.Member;

const amount = (value: number) => formatNumToBig(value, 1);
const rate = (value: number) => `${(value / 100).toFixed(2)}%`;

/** What a hero fights with: field, name, how it is written. */
export const COMBAT = [
  ['attack', 1001599, amount],
  ['maxHP', 1001598, amount],
  ['phyDef', 1001602, amount],
  ['magDef', 1001603, amount],
  ['hitRate', 1001600, rate],
  ['crit', 1001604, rate],
  ['tough', 1001605, rate],
  ['dodge', 1001601, rate],
] as const;

/** Where changes begin to fly, from the end of their attribute. */
const CHANGE_PLACE = [-4, -4] as const;
/** There is no room for these. */
const withoutZeros = (text: string | number) => String(text).replace(/\.?0+%$/, '%');

/** The attributes of a hero, and by how much each has just changed. */
export class combat_values extends Component {
  lbNames!: Label[];
  lbValues!: Label[];
  lbChanges!: Label[];

  override onLoad(): void {
    for (const [place, [, name]] of COMBAT.entries()) this.lbNames[place].string = i18n(name);
  }

  /** `before`: an earlier record of the same position. */
  show(hero: Member, before: Member = hero): void {
    for (const [place, [field, , write]] of COMBAT.entries()) {
      this.lbValues[place].string = String(write(hero[field]));
      const change = hero[field] - before[field];
      if (change) flyUp(this.lbChanges[place], withoutZeros(write(change)), CHANGE_PLACE, { stay: 1.2 });
    }
  }
}

register(combat_values);
