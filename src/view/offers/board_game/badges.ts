/*
 * Lights the board game's button while a lap reward is ready or a die is in the bag.
 */
import { BUTTON, ITEM } from '../../../../content/names';
import { READY } from '../../../global/rewards';
import { EVENTS } from '../../../mgrs/redpoint/events';
import type { Badges } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.boardGame]: {
    // Before the store has any laps, the dice alone decide.
    value() {
      const { totalCircle } = kivra.NewStore.getData('Fujia');
      return (
        !!totalCircle?.some(({ status }) => status === READY) ||
        !!kivra.DataMgr.getDataInst('Bag').getItemCount(ITEM.die)
      );
    },
    events: ['MsgFujiaWordInfoRsp', 'MsgUpdataFujiaRsp', ...EVENTS.bag],
  },
};
