/*
 * Supplies example data for the picker popup and both kinds of its rows, with entries of several
 * `showType` values so that different texts and heights can be seen.
 */
import { GEAR } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { sampleTeam, spareBlades, spareHeroes } from '../team/sample_team';

/**
 * Rows must have a `choose`; this one does nothing.
 */
const choose = () => {};
const [hero] = spareHeroes;
const [blade] = spareBlades;
/**
 * `id` is the index here: 0 goes with type 2, and 1 with type 8.
 */
const luck = [2, 8].map((type, id) => ({ id, type, value: 100, percent: 1 }));

export const samples: Samples = {
  card_up_pop: {
    data: { itemList: spareHeroes.map(each => ({ ...each, showType: 'wear7' })) },
    messages: sampleTeam,
  },
  card_up_unit: {
    rows: [
      { entry: { ...hero, showType: 'level' }, choose },
      { entry: { ...blade, showType: 'wear1' }, choose },
      { entry: { uid: 1, id: GEAR.serpentSpear, rank: 2, refine: 4, star: 1, showType: 'wear5' }, choose },
      { entry: { uid: 2, id: GEAR.tigerSoul, lv: 21, randomAttr: luck, showType: 'wear6' }, choose },
    ],
    messages: sampleTeam,
  },
  card_up2_unit: { rows: [{ entry: { uid: 1, id: 50113 }, choose }] },
};
