import { levelText } from '../../../content/rules/terms';
import { BaseComponent } from '../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../engine';
import { setTxtItemColor } from '../../helpers/texts/colors';
import { formatNumToBig } from '../../helpers/texts/numbers';
import { openItemView } from '../../helpers/things/items';
import { Config } from '../../tables/config';

export interface CellItem {
  id: number;
  /** A text when it was made short. */
  count?: number | string;
  lv?: number;
}

/** Parts of the cell that the picture fills: a hero's as far as the frame. */
const ICON = 0.66;
const PORTRAIT = 0.78;

/** Types of items that lie on a pile. */
const STACKED = new Set([
  'PROP',
  'RATEITEM',
  'REWARD',
  'DICEITEM',
  'BATTLEITEM',
  'GEM',
  'CARDCHIP',
  'SPECIALTY',
  'BOOK',
]);

/** An item in the frame of its quality. */
export class item_cell extends BaseComponent {
  spFrame!: Sprite;
  spIcon!: Sprite;
  lbCount!: Label;
  /** Beneath the count, which would not be read over the frame. */
  ndCount!: Node;
  lbName: Label | undefined;
  /** What a tap does in place of opening the item's view; an empty cell has nothing else to do. */
  tapped: ((cell: item_cell) => void) | undefined;
  item: CellItem | undefined;

  override onLoad(): void {
    this.node.on('click', this.onTap, this);
  }

  /** Without an item it is an empty place. */
  setItem(item?: CellItem): void {
    this.item = item;
    const row = item && Config('item')?.[item.id];
    this.spFrame.spriteFrame = frameByName(`cell-${item ? (row?.quality ?? 1) : 0}`);
    this.lbCount.string = textOf(item);
    this.ndCount.active = !!this.lbCount.string;
    this.spIcon.node.active = !!item;
    if (this.lbName) this.lbName.node.active = !!item;
    if (!item) return;
    const size = this.node.width * (row?.type === 'CARD' ? PORTRAIT : ICON);
    this.spIcon.node.setSize(size, size);
    this.autoSetItemSprite(this.spIcon, item.id, 1, null, false, true);
    if (this.lbName) setTxtItemColor(this.lbName, { id: item.id });
  }

  private onTap(): void {
    if (this.tapped) this.tapped(this);
    else if (this.item) openItemView(this.item.id);
  }
}

/** What has a level comes one by one. Things that stack have one too in the bag, which says nothing. */
function textOf({ id = 0, count = '', lv }: Partial<CellItem> = {}): string {
  if (lv && !STACKED.has(Config('item')?.[id]?.type ?? '')) return levelText(lv);
  return String(typeof count === 'number' ? formatNumToBig(count) : count);
}

register(item_cell);
