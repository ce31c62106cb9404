import { BUTTON } from '../../../../content/names';
import { BaseUiData } from '../../../global/views';
import type { Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../team/sample_team';

const CONTAINER = 'sample_pages';

export const samples: Samples = {
  card_base_sys: {
    before() {
      BaseUiData[CONTAINER] = { list: [{ panelUI: 'setting_sys', btnId: BUTTON.trigramPage }] };
    },
    data: { ComBaseId: CONTAINER, btnId: BUTTON.trigrams, pos: 2 },
    messages: sampleTeam,
  },
};
