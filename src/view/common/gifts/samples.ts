/*
 * Gives the flower message its chat line; the packets need no data.
 */
import { chatLine, type Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  friend_flower_anim: { data: chatLine('诸葛亮送给黄月英九十九朵牡丹') },
  friend_redbag_anim: {},
  redbag_anim: {},
};
