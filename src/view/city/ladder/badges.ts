import { BUTTON, COUNTER } from '../../../../content/names';
import { getOneTypeCount } from '../../../helpers/things/counts';
import type { Badges } from '../../../mgrs/redpoint/keys';

/** Lights up until the player has been there today. */
const untilFirst = (button: number, counter: number): Badges[number] => ({
  value() {
    const { today = 0, todayall = 0 } = getOneTypeCount(counter) ?? {};
    return todayall > 0 && today >= todayall && kivra.DataMgr.getDataInst('Role').getButtonOpenOrClose(button);
  },
  events: ['MsgAllCountRsp', 'MsgCountUpdate', 'MsgMainPassLvUpdate'],
});

export const badges: Badges = {
  [BUTTON.arena]: untilFirst(BUTTON.arena, COUNTER.arena),
  [BUTTON.contests]: untilFirst(BUTTON.contests, COUNTER.ladder),
  [BUTTON.ladder]: untilFirst(BUTTON.ladder, COUNTER.ladder),
};
