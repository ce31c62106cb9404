import type { Label } from '../../../engine';
import { LEADER } from '../../../global/team';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { heroName } from '../../../helpers/things/heroes';
import { Config } from '../../../tables/config';

/** A hero by the card: the player's own character has the role's name. */
export function nameHero(label: Label, id: number): void {
  const name = heroName({ id, pos: Config('card')?.[id]?.lead ? LEADER : undefined });
  setTxtItemColor(label, { name, quality: Config('item')?.[id]?.quality });
}
