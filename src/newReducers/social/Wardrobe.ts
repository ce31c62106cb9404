/*
 * Keeps the outfits and derives the worn one from their list, so the list must be complete before
 * `getCurrentDressId` reads it.
 */
import type { Slices } from '../../../content/made/messages';
import { getCurrentDressId } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { replaceOrAdd } from '../shared/lists';

export const Wardrobe: Reducers<'Wardrobe'> = {
  MsgWardrobeRsp(_dress: Slices['wardrobeInfo'], { wardrobeList = [] }) {
    return { list: wardrobeList, currentDress: getCurrentDressId(wardrobeList) };
  },

  /** Of the outfit that another one replaces the server says nothing. */
  MsgWardrobeUpdate(dress: Slices['wardrobeInfo'], { wardrobe }) {
    dress.list ??= [];
    // All are undressed before the new outfit is filed; afterwards, this would undress that one
    // too.
    if (wardrobe.dressed) for (const outfit of dress.list) outfit.dressed = false;
    replaceOrAdd(dress.list, wardrobe, 'id');
    dress.currentDress = getCurrentDressId(dress.list);
    return dress;
  },
};
