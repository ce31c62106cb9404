import { GEAR } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { pieceOf } from '../../dev/kit/things';
import { sampleTeam } from '../team/sample_team';

const blade = pieceOf(401, GEAR.dragonSword, 1, 1, {
  streng: 7,
  refine: 2,
  pour: 2,
  lithosList: [2, 5, 6, 1].map((type, place) => ({ type, level: 4 - place })),
});

export const samples: Samples = {
  card_firectrl_sys: {
    data: { item: pieceOf(431, GEAR.emptyCity, 1, 1, { lv: 2 }), chooseNum: 1 },
    messages: sampleTeam,
  },
  card_refine_sys: { data: { cardPos: 1 }, messages: sampleTeam },
  card_equipment_sys: { data: { item: blade }, messages: sampleTeam },
};
