import { dressedIn } from '../../../content/schema/figures';
import { Config } from '../../tables/config';

/** The row of `image` for a hero of the player, whose own character wears what it has put on. */
export function figureOf(cardId = 0): number | undefined {
  const { model, lead } = Config('card')?.[cardId] ?? {};
  if (!model || !lead) return model;
  return dressedIn(kivra.NewStore.getData('wardrobeInfo').currentDress, model);
}
