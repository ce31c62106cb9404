import type { Common } from '../../../../content/made/messages';
import { Config } from '../../../tables/config';
import { trigramKind } from '../team/gear_kinds';

/** Trigrams for a slot that nobody wears. */
export const spareTrigrams = (slot: number): Common.Item[] =>
  kivra.DataMgr.getDataInst('Bag')
    .getItemList(trigramKind.bag)
    .filter(({ id }) => Config('trigram')?.[id]?.type === slot);
