import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY, VIEW } from '../../../../content/names';
import { deepCopyObj } from '../../../helpers/data';
import { isTimeStampEffective } from '../../../helpers/time';
import { openDesignatedUI } from '../../../helpers/ways/navigation';

const [WAITING, GONE] = [0, -1];

/** Shows an adventure's offer when it is new, as soon as the player is not busy elsewhere. */
export class AdventureOffers {
  /** The offers when one was shown last, or when the main screen opened. */
  private known: Activity.Adventure[] | undefined;

  check(): void {
    const { DataMgr, NewStore } = kivra;
    const offers = NewStore.getData('adventrueInfo').list ?? [];
    const end = DataMgr.getDataInst('Active').getActivityOpenTimeEnded(ACTIVITY.adventures);
    if (!isTimeStampEffective(end)) return;
    this.known ??= deepCopyObj(offers);
    const known = this.known;
    const isNew = ({ expire, status, count, limitBuy }: Activity.Adventure, place: number) =>
      isTimeStampEffective(expire) && status === WAITING && count < limitBuy && (known[place]?.status ?? GONE) === GONE;
    if (!offers.some(isNew) || !kivra.ViewMgr.isStageWatched()) return;
    this.known = deepCopyObj(offers);
    openDesignatedUI(VIEW.adventures);
  }
}
