import { getOneTypeCount } from '../../../helpers/things/counts';
import type { Badges } from '../../../mgrs/redpoint/keys';

const [RACE, LADDER] = [17, 107];

/** Lights up until the player has been there today. */
const untilFirst = (button: number, counter: number): Badges[number] => ({
  value() {
    const { today = 0, todayall = 0 } = getOneTypeCount(counter) ?? {};
    return todayall > 0 && today >= todayall && kivra.DataMgr.getDataInst('Role').getButtonOpenOrClose(button);
  },
  events: ['MsgAllCountRsp', 'MsgCountUpdate', 'MsgMainPassLvUpdate'],
});

export const badges: Badges = {
  1025: untilFirst(1025, RACE),
  1027: untilFirst(1027, LADDER),
  1173: untilFirst(1173, LADDER),
};
