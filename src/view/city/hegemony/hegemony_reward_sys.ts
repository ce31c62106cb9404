/*
 * Fills the reward popup once, from the reward table and from the standings already in the store.
 * It sends no request and listens to no message, so the standings have to be loaded before it
 * opens. The player's rank picks the row whose prizes are shown as their own.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { placeText } from '../../../helpers/ranks';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { row_grid } from '../../../kit/row_grid';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { hegemony_rank2_unit } from './hegemony_rank2_unit';
import type { hegemony_reward_unit } from './hegemony_reward_unit';

const LEADERS = 3;

/** What each place in the hegemony brings in the evening, and who holds the first ones now. */
export class hegemony_reward_sys extends view_base {
  vexaScoll!: ScrollView<hegemony_reward_unit>;
  leaders!: row_grid<hegemony_rank2_unit>;
  txtRank!: Label;
  rewards!: item_row;

  override initWidget(): void {
    const rows = Object.values(Config('wzreward') ?? {});
    const { rank = 0 } = kivra.NewStore.getData('WangZheRank');
    // Both ends of a range belong to it: a row with [4, 10] serves rank 4 as well as rank 10. When
    // no row fits, own stays undefined and the prizes are worked out from no reward.
    const own = rows.find(({ rank: [first, last] = [0, 0] }) => first <= rank && rank <= last);
    this.vexaScoll.showItem(rows);
    // The entries are copied before they get a rank from their order, so those in the store stay
    // as they are. The first gets 1 and the third 3; a list not loaded yet gives no leaders.
    this.leaders.showItem(
      (kivra.NewStore.getData('WangZheAllRank')[0] ?? [])
        .slice(0, LEADERS)
        .map((entry, place) => ({ ...entry, rank: place + 1 })),
    );
    this.txtRank.string = placeText(rank);
    this.rewards.setItems(getItemDataAtStr(own?.reward, false));
  }
}

register(hegemony_reward_sys);
