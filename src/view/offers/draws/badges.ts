/*
 * Ties each draw button to a check for its red dot and to the events after which the check is
 * worth repeating. Two entries use the shared Active checks, the others read a store or the bag
 * directly. The checks keep no state, so an event missing from a list leaves a dot stale.
 */
import { BUTTON, ITEM } from '../../../../content/names';
import { READY } from '../../../global/rewards';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

/** Nothing is left on the ring of one's choice. */
const ALL_DRAWN = 2;

export const badges: Badges = {
  [BUTTON.draws]: toldBy('Active', 'allDrawPoint', [...EVENTS.luckyDraw, 'MsgMainPassLvUpdate']),
  [BUTTON.luckyDraw]: toldBy('Active', 'luckDrawPoint', EVENTS.luckyDraw),
  [BUTTON.luckyRecharge]: {
    // A missing or zero value gives no dot.
    value: () => !!kivra.NewStore.getData('luckrecherge').rateGlod,
    events: ['MsgRebateUpdate'],
  },
  [BUTTON.payWheel]: {
    value: () => !!kivra.NewStore.getData('luckdraw').count,
    events: ['MsgWeekendLuckDrawRsp'],
  },
  [BUTTON.abacus]: {
    // One milestone ready to be claimed is enough; before the store is filled there is no dot.
    value: () => !!kivra.NewStore.getData('ruyiluck').rwdStatus?.some(({ status }) => status === READY),
    events: ['MsgRuyiInfoRsp', 'MsgUpdateRuyiRsp', 'MsgLuckRuyiRwdRsp'],
  },
  [BUTTON.spirits]: {
    value: () => kivra.DataMgr.getDataInst('Bag').getItemCount(ITEM.spiritJade) > 0,
    events: EVENTS.bag,
  },
  [BUTTON.choice]: {
    // Draws left over do not count once all prizes are drawn.
    value() {
      const { status, count } = kivra.NewStore.getData('ChoiceData');
      return status !== ALL_DRAWN && !!count;
    },
    events: ['MsgChoiceRwdInfoRsp', 'MsgUpdataChoiceRsp'],
  },
};
