import { BUTTON, COUNTER } from '../../../../content/names';
import { getOneTypeCount } from '../../../helpers/things/counts';
import type { Badges } from '../../../mgrs/redpoint/keys';

/** Lights up until the player has been there today. */
const untilFirst = (counter: number): Badges[number] => ({
  value() {
    const { today = 0, todayall = 0 } = getOneTypeCount(counter) ?? {};
    return todayall > 0 && today >= todayall;
  },
  events: ['MsgAllCountRsp', 'MsgCountUpdate'],
});

export const badges: Badges = {
  [BUTTON.arena]: untilFirst(COUNTER.arena),
  [BUTTON.contests]: untilFirst(COUNTER.ladder),
  [BUTTON.ladder]: untilFirst(COUNTER.ladder),
};
