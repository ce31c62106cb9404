import { BUTTON } from '../../../../content/names';
import { READY, TAKEN } from '../../../global/rewards';
import { getServTime } from '../../../helpers/time';
import type { Badges } from '../../../mgrs/redpoint/keys';

/** A box has come, which the server tells only who asks, or the great one waits. */
function isAnyThere(): boolean {
  const { awdStatus = [], status } = kivra.NewStore.getData('SupplyBoxInfo');
  const now = getServTime();
  return status === READY || awdStatus.some(box => box.status !== TAKEN && box.time <= now);
}

export const badges: Badges = {
  [BUTTON.supplyBoxes]: { value: isAnyThere, events: ['MsgSpiritBoxInfoRsp', 'LOCAL_TIMING_RED_POINT'] },
};
