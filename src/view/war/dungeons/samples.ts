import { Config } from '../../../tables/config';
import { farStage, type Samples } from '../../dev/kit/sample';

const events = [2, 3, 4, 5, 6, 7];

export const samples: Samples = {
  copy_list_sys: { messages: farStage },
  copy_list_unit: {
    messages: farStage,
    rows: events.map(id => ({
      get cfgInfo() {
        return Config('limitedtimeactive')![id];
      },
    })),
  },
};
