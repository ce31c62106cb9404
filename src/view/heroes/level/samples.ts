import type { Samples } from '../../dev/kit/sample';
import { sampleTeam, spareHeroes } from '../team/sample_team';

export const samples: Samples = {
  card_uplv_sys: { data: { bagUid: spareHeroes[2].uid }, messages: sampleTeam },
  card_knighthood_pop: { data: { data: { name: '白马听风', level: 21 } }, messages: sampleTeam },
};
