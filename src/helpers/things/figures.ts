import { dressedIn } from '../../../content/schema/figures';
import { Config } from '../../tables/config';
import { rowWith } from '../../tables/row_with';

/** The row of `image` for a hero of the player, or of whoever wears another outfit: only one's own character does. */
export function figureOf(cardId = 0, outfit?: number): number | undefined {
  const { model, lead } = Config('card')?.[cardId] ?? {};
  if (!model || !lead) return model;
  return dressedIn(outfit ?? kivra.NewStore.getData('wardrobeInfo').currentDress, model);
}

/** The pictures of somebody's own character in an outfit: a folder of art/role/. */
export function characterOf(role: { job?: number; sex?: number }, outfit?: number | null): string | undefined {
  const { job, sex } = role;
  const { model } = rowWith('roleimage', { job, sex }) ?? {};
  const { pic } = Config('wardrobe')?.[outfit ?? 0] ?? {};
  return model && pic ? `${model}-${pic}` : model;
}

const pictureIn =
  (folder: string) =>
  (image = 0): string | undefined => {
    const { pic } = Config('image')?.[image] ?? {};
    return pic && `art/${folder}/${pic}`;
  };

/** The painting that belongs to a row of `image`; none where nobody is known. */
export const paintingAt = pictureIn('bookfigure');

/** The same, half as large, for a card among many. */
export const smallPaintingAt = pictureIn('bookcard');

/** That of such a figure. */
export const paintingOf = (cardId?: number, outfit?: number): string | undefined =>
  paintingAt(figureOf(cardId, outfit));

/** Where the figures of players lie who walk on a map, in an outfit or without one, for whoever has them come ahead. */
export function walkingPlayers(outfit = 0): string[] {
  const { pic } = Config('wardrobe')?.[outfit] ?? {};
  return Object.values(Config('roleimage') ?? {}).map(({ model }) => `art/role/${pic ? `${model}-${pic}` : model}`);
}
