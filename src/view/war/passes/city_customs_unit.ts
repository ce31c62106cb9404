/*
 * Fills the row of a post and starts the fight for it. `initData` keeps the post, and the click
 * handlers read it from there, so it has to run before a click. A post can be fought for once the
 * player has taken as many passes as its level, unless he holds it himself. Which post he holds is
 * looked up in the store at the click, not at filling.
 */
import type { RisePass } from '../../../../content/made/messages';
import type { OwnriseRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { reqRoleInfo } from '../../../helpers/texts/markup';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { item_cell } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';

export interface Post extends OwnriseRow {
  /** Who guards it; nobody at a free one. */
  item?: RisePass.Post;
  /** Passes that the player has taken. */
  nowlv: number;
}

/** Rows of `i18n`. */
const TEXT = { pass: 1001160, opens: 1001164, own: 1002196, title: 1001474, leaves: 2200011 };

/** A post on the road. */
export class city_customs_unit extends BaseComponent {
  cell!: item_cell;
  txtName!: Label;
  /** Why there is nothing to fight for. */
  txtTips!: Label;
  txtTips1!: Label;
  rewards!: item_row;
  ndButton!: Node;
  ndNoHero!: Node;
  private post!: Post;

  /**
   * With `nowlv` 12 a post of level 10 is reached and shows the button, one of level 15 shows the
   * text that names its level. A post without `item` has no holder, so it cannot count as the
   * player's own.
   */
  initData(_index: number, post: Post): void {
    const { level = 0, reward, item, nowlv } = post;
    const isReached = nowlv >= level;
    const isOwn = item?.roleId === RoleId;
    this.post = post;
    this.txtTips1.string = i18n(TEXT.pass, level);
    this.txtName.string = item?.name ?? '';
    this.cell.node.active = !!item;
    if (item) this.cell.setItem({ id: item.head });
    this.ndNoHero.active = !item;
    this.rewards.setItems(reward ? getRewardItemData(reward) : []);
    this.ndButton.active = isReached && !isOwn;
    this.txtTips.string = isReached ? (isOwn ? i18n(TEXT.own) : '') : i18n(TEXT.opens, level);
  }

  didClickDetail(): void {
    if (this.post.item) reqRoleInfo(this.post.item.roleId);
  }

  /** Whoever wins a post leaves the one before: a better one not without a question. */
  didClickBattle(): void {
    if (isBattleOpen()) return;
    const { level = 0 } = this.post;
    // 0 if the player holds none, so that a post of level 1 or more is fought for without a
    // question.
    const own = kivra.NewStore.getData('RisePassInfo').list?.find(({ roleId }) => roleId === RoleId)?.lv ?? 0;
    // Holding 10, he goes straight to the fight for 15; for 5, and for 10 itself, he is asked
    // first.
    if (own < level) this.fight();
    else kivra.ViewMgr.showAlert({ describe: i18n(TEXT.leaves, level, own), sureCallback: () => this.fight() });
  }

  /**
   * A free post has no name to fight against, so the name of the pass stands in the title.
   */
  private fight(): void {
    const { item, level: lv = 0 } = this.post;
    if (item) globalThis.BattleCustomType = TEXT.title;
    askForBattle({ name: item?.name ?? i18n(TEXT.pass, lv) }, Proto_MAP.RisePass.MsgOwnPassBattleReq, { lv });
  }
}

register(city_customs_unit);
