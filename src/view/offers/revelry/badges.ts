/*
 * Tells for three of the revelry's functions whether a badge is due. Each entry pairs a test on
 * stored data with the messages after which the answer may change.
 */
import { BUTTON } from '../../../../content/names';
import { READY } from '../../../global/rewards';
import type { Badges } from '../../../mgrs/redpoint/keys';

/** Of a stage. */
const CARDS = 20;

export const badges: Badges = {
  [BUTTON.cardFlip]: {
    // Without turns left there is none. With turns, either an unturned card or a stage of status 0
    // is enough: 20 cards and statuses 1,1,1,1,1 give false.
    value() {
      const { count, turnCard = [], eventList = [] } = kivra.NewStore.getData('TurnCard');
      return !!count && (turnCard.length < CARDS || eventList.some(({ status }) => !status));
    },
    events: ['MsgTurnCardInfoRsp', 'MsgNextTurnCardRsp'],
  },
  [BUTTON.superRecharge]: {
    value: () => !!kivra.NewStore.getData('SuperRecharge').awdStatus?.some(({ status }) => status === READY),
    events: ['MsgSuperRechargeInfoRsp'],
  },
  [BUTTON.rebate]: {
    value: () => !!kivra.NewStore.getData('CostRebate').rwdStatus?.some(({ status }) => status === READY),
    events: ['MsgCostRebateRsp'],
  },
};
