import type { Activity } from '../../../../content/made/messages';
import { hasPrefab } from '../../../core/prefabs';

const ADVENTURE = { activity: 10160, view: 123, name: 'adventure_sys' };
const [WAITING, GONE] = [0, -1];

/** Shows an adventure's offer when it is new. */
export class AdventureOffers {
  /** The offers when one was shown last, or when the main screen opened. */
  private known: Activity.Adventure[] | undefined;

  check(): void {
    const { CodeBase, DataMgr, NewStore } = kivra;
    const offers = NewStore.getData('adventrueInfo').list ?? [];
    const end = DataMgr.getDataInst('Active').getActivityOpenTimeEnded(ADVENTURE.activity);
    if (!CodeBase.isTimeStampEffective(end)) return;
    this.known ??= CodeBase.deepCopyObj(offers);
    const known = this.known;
    const isNew = ({ expire, status, count, limitBuy }: Activity.Adventure, place: number) =>
      CodeBase.isTimeStampEffective(expire) &&
      status === WAITING &&
      count < limitBuy &&
      (known[place]?.status ?? GONE) === GONE;
    if (!offers.some(isNew) || !hasPrefab(ADVENTURE.name)) return;
    this.known = CodeBase.deepCopyObj(offers);
    CodeBase.openDesignatedUI(ADVENTURE.view);
  }
}
