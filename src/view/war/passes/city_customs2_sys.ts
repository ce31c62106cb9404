/*
 * Joins the ownrise table with the holders from the RisePassInfo store and shows the posts from
 * the highest down. The player's name and picture are set once on opening, while posts, own level
 * and reward are redrawn with each of the followed pass messages.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { item_cell } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import { passEvents } from './city_customs_sys';
import type { city_customs_unit, Post } from './city_customs_unit';

/** Rows of `i18n`. */
const TEXT = { hint: 1001165, pass: 1001160, none: 1001693 };

/** The posts on the road, who guards them, and the player's own one. */
export class city_customs2_sys extends view_base {
  vexaScoll!: ScrollView<city_customs_unit>;
  cell!: item_cell;
  txtName!: Label;
  txtLevel!: Label;
  txtTips!: Label;
  /** What the own post brings. */
  ndReward!: Node;
  rewards!: item_row;

  override initWidget(): void {
    this.followState(() => this.showPosts(), ...passEvents);
    const { name = '', head = 0 } = kivra.DataMgr.getDataInst('Role').getRoleData() ?? {};
    this.txtName.string = name;
    // Without a head the cell is set to empty.
    this.cell.setItem(head ? { id: head } : undefined);
    this.txtTips.string = i18n(TEXT.hint);
    this.showPosts();
  }

  private showPosts(): void {
    const { list = [], riseLv: nowlv = 0 } = kivra.NewStore.getData('RisePassInfo');
    // A post that nobody in the list holds has an undefined item.
    const posts = Object.values(Config('ownrise') ?? {}).map(
      (row): Post => ({ ...row, nowlv, item: list.find(({ lv }) => lv === row.level) }),
    );
    // Finds the lowest post still ahead, which relies on the table rising by level.
    const next = posts.findIndex(({ level = 0 }) => level > nowlv);
    // The list is shown reversed, so the index is mirrored. With posts 5, 10, 15, 20 and 12 passes
    // taken, next is 2 and start is 4 - 1 - 2 = 1, which is post 15 in 20, 15, 10, 5.
    const start = next < 0 ? posts.length - 1 : posts.length - 1 - next;
    this.vexaScoll.showItem(posts.toReversed(), start);

    const own = posts.find(({ item }) => item?.roleId === RoleId);
    this.txtLevel.string = own ? i18n(TEXT.pass, own.level ?? 0) : i18n(TEXT.none);
    this.ndReward.active = !!own;
    if (own?.reward) this.rewards.setItems(getRewardItemData(own.reward));
  }
}

register(city_customs2_sys);
