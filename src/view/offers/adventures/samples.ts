/*
 * Supplies three sample offers, with keys 1, 3 and 2: the first two are for sale, the last can be
 * claimed.
 */
import { ACTIVITY } from '../../../../content/names';
import { now, running, type Samples } from '../../dev/kit/sample';

const offer = { expire: now + 5076, count: 0, limitBuy: 1 };

export const samples: Samples = {
  adventure_sys: {
    messages: {
      ...running(ACTIVITY.adventures),
      MsgAdventrueUpdate: { list: [1, 3, 2].map(key => ({ ...offer, key, status: key === 2 ? 1 : 0 })) },
    },
  },
};
