/*
 * Lets the player pick a set for each grade. The choices live in the global SelectTurnTtype, which
 * this view fills from the store, the rows change on each tap, and the confirm button sends.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { view_base } from '../../view_base';
import type { monthmid_turnsel_unit } from './monthmid_turnsel_unit';
import type { WishSets } from './monthmid_turntable_sys';

/** The player chooses what hangs on the tree of wishes, one set of each grade. */
export class monthmid_turnsel_sys extends view_base {
  svGrades!: ScrollView<monthmid_turnsel_unit>;
  private reward: WishSets = [];

  override initData({ reward }: { reward: WishSets }): void {
    this.reward = reward;
  }

  override initWidget(): void {
    const { rwdOptional = [] } = kivra.NewStore.getData('OptionalDraw');
    // Must be filled before the list is shown, since each row reads its entry by index. A grade
    // without a stored choice starts with type 1.
    globalThis.SelectTurnTtype = this.reward.map((_, place) => {
      const { type = 1 } = rwdOptional.find(({ quality }) => quality === place + 1) ?? {};
      return { quality: place + 1, type };
    });
    this.svGrades.showItem(this.reward);
  }

  didClickSure(): void {
    kivra.Net.request(Proto_MAP.Activity.MsgGetOptionalRwdReq, { list: SelectTurnTtype });
    this.close();
  }
}

register(monthmid_turnsel_sys);
