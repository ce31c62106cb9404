import { dressedIn } from '../../../content/schema/figures';
import { Config } from '../../tables/config';

/** The row of `image` for a hero of the player, or of whoever wears another outfit: only one's own character does. */
export function figureOf(cardId = 0, outfit?: number): number | undefined {
  const { model, lead } = Config('card')?.[cardId] ?? {};
  if (!model || !lead) return model;
  return dressedIn(outfit ?? kivra.NewStore.getData('wardrobeInfo').currentDress, model);
}

/** The painting of such a figure; none where nobody is known. */
export function paintingOf(cardId?: number, outfit?: number): string | undefined {
  const { pic } = Config('image')?.[figureOf(cardId, outfit) ?? 0] ?? {};
  return pic && `art/bookfigure/${pic}`;
}
