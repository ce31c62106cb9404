/*
 * Lists the player's heroes, highest level first, and marks those who already sit at a banquet.
 * The picker sends nothing itself: it passes `clickBack` into the entries, and the view that
 * opened it decides what a choice does.
 */
import type { Banquet } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { view_base } from '../../view_base';
import { guestsOf } from './banquet_texts';
import type { banquet_up_unit } from './banquet_up_unit';

interface PickData {
  banData: Banquet.Banquet;
  /** Gets the uid of the hero. */
  clickBack(uid: number): void;
}

/** Lets the player choose who goes to a banquet. */
export class banquet_up_sys extends view_base {
  vexaScollView!: ScrollView<banquet_up_unit>;

  override initData({ banData, clickBack }: PickData): void {
    const { list = [] } = kivra.NewStore.getData('Banquet');
    // Looks through all banquets in the store, not just `banData`, so a hero who sits at one is
    // marked as taken for the others too.
    const seated = list.flatMap(guestsOf).filter(({ roleId }) => roleId === RoleId);
    const heroes = kivra.DataMgr.getDataInst('Card').getAllRedCard();
    heroes.sort((one, other) => other.lv - one.lv);
    this.vexaScollView.showItem(
      heroes.map(cardInfo => {
        const isJoin = seated.some(({ uid }) => uid === cardInfo.uid);
        // The mark is worked out once, when the picker opens; `endTime` is the same for all rows,
        // being that of the banquet.
        return { cardInfo, endTime: banData.times, isJoin, clickBack };
      }),
    );
  }
}

register(banquet_up_sys);
