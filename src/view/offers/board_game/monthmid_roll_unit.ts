import { countText } from '../../../../content/rules/terms';
import type { DiceturntableRow } from '../../../../content/tables/offers/welfare.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { getSmallItemPath } from '../../../core/pictures/picture_paths';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { openItemView } from '../../../helpers/things/items';
import type { CellItem } from '../../../kit/things/item_cell';

/** The last cell has a chest. */
const CHEST = 24;

/** A cell of the board, with what it brings. */
export class monthmid_roll_unit extends BaseComponent {
  spGround!: Sprite;
  ndReward!: Node;
  spIcon!: Sprite;
  lbCount!: Label;
  ndBox!: Node;
  private item: CellItem | undefined;

  setData(item: CellItem | undefined, { id, colour }: DiceturntableRow): void {
    this.item = item;
    this.spGround.spriteFrame = frameByName(`walk-cell-${colour}`);
    this.ndBox.active = id === CHEST;
    this.ndReward.active = !!item && id !== CHEST;
    if (!item) return;
    this.autoSetSprite(this.spIcon, getSmallItemPath(item.id), undefined, false, true);
    this.lbCount.string = item.count ? countText(item.count) : '';
  }

  didClick(): void {
    if (this.item) openItemView(this.item.id);
  }
}

register(monthmid_roll_unit);
