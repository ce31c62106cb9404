import type { CountryFight } from '../../../../content/made/messages';
import { i18n } from '../../../helpers/i18n';
import { Config } from '../../../tables/config';
import { rowWith } from '../../../tables/row_with';

const GUARDS = 1002507;

/** Somebody by the picture of his head, with the name that goes with it. */
export interface Head {
  head: string;
  name: string;
}

const headOf = (image = 0) => Config('image')?.[image]?.head ?? '';

/** Soldiers of a row of `robotpool`. */
export function guardsIn(troop: number): Head[] {
  const soldiers = Config('robotpool')?.[troop]?.robotid ?? [];
  return soldiers.map(([, robot]) => ({ head: headOf(Config('robot')?.[robot]?.image), name: i18n(GUARDS) }));
}

/** Heroes of somebody by their cards; 0 stands for nobody. */
export const heroesIn = (cards: readonly number[] = [], owner = ''): Head[] =>
  cards.filter(Boolean).map(card => {
    const { model, name = '', lead } = Config('card')?.[card] ?? {};
    return { head: headOf(model), name: (lead && owner) || name };
  });

export function playerHead({ info, name = '', robotId }: CountryFight.WarPlayer): Head {
  if (robotId) return guardsIn(robotId)[0];
  const [, , sex, job] = info ?? [];
  return { head: rowWith('roleimage', { job, sex })?.model ?? '', name };
}
