import { SETTING } from '../../../content/names';
import type { Node } from '../../engine';
import { Config } from '../../tables/config';
import { setting } from '../../tables/setting';

// Where the pictures of heroes and items lie on the content server, without their extension.

/** Nothing while the heroes' table is not there. */
export function getHeadPath(cardId: number, headDir?: boolean): string | undefined {
  const cards = Config('card');
  return cards ? getCardHeadPath(cards[cardId]?.model ?? cardId, null, false, undefined, headDir) : undefined;
}

/** The head of a figure. With `useModel` and animated figures on, the name of its model instead. */
export function getCardHeadPath(
  imageId: number,
  scaleNode?: Node | null,
  useModel?: boolean,
  more?: unknown,
  headDir?: boolean,
): string {
  const image = Config('image')?.[imageId];
  if (!image) {
    console.error(`get image config error: imageId = ${imageId}`);
    return `art/card/${imageId}`;
  }
  if (useModel && setting(SETTING.animatedFigures, 0) === 1) return String((more && image.more) || image.model);
  if (scaleNode) scaleNode.scale = setting(SETTING.headScale, 100) / 100;
  if (setting(SETTING.headPictures, 0) !== 1) return `art/card/${image.head}`;
  return headDir ? `art/head/${image.head}` : `art/card/${image.pic}`;
}

export function getItemPath(itemId: number): string {
  return `art/itemicon/${Config('item')?.[itemId]?.icon ?? itemId}`;
}

/** An item beside its number, without a cell: ingots leave their cushion, which is there for the cell's colour. */
export function getSmallItemPath(itemId: number): string {
  return getItemPath(itemId).replace(/\/ingot$/, '/ingot-bare');
}

export function getCardPath(folder: string, name: string): string {
  return `art/${folder}/${name}`;
}
