/*
 * Fills a popup with one item and, on request, with buttons that lead to where it comes from.
 * setData stores the id that showWayBotton later reads, so it has to run first; showWayBotton
 * turns the item's table row into names and callbacks, and setBtnList clones the hidden template
 * for each.
 */
import { type Button, cloneNode, type Label, type Node, register } from '../../../engine';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { item_cell } from '../../../kit/things/item_cell';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';

interface TipButton {
  name: string;
  callfunc: () => void;
}

/** Says in short what an item is, and where it comes from. */
export class common_itemTips_pop extends view_base {
  cell!: item_cell;
  txtName!: Label;
  txtDescribe!: Label;
  ndButtons!: Node;
  /** Copied for each button. */
  btnTemplate!: Button;
  /**
   * Stays 0 until setData finds a row for an item; an unknown id leaves the previous item on show.
   */
  private itemId = 0;

  override initWidget(): void {
    this.btnTemplate.node.active = false;
  }

  setData({ itemData }: { itemData?: { id: number } }): void {
    const item = itemData && Config('item')?.[itemData.id];
    if (!item) return;
    this.itemId = itemData.id;
    this.cell.setItem({ id: itemData.id });
    this.txtName.string = item.name ?? '';
    this.txtDescribe.string = item.describe ?? '';
  }

  /**
   * Replaces the buttons that were there, so it can be called again. A clone starts hidden like
   * its template and has to be switched on.
   */
  setBtnList(buttons: readonly TipButton[]): void {
    this.ndButtons.destroyAllChildren();
    for (const { name, callfunc } of buttons) {
      const node = cloneNode(this.btnTemplate.node);
      (node.getComponent('Button') as Button).click = callfunc;
      (node.children[0].getComponent('Label') as Label).string = name;
      node.active = true;
      this.ndButtons.addChild(node);
    }
  }

  /** One button for each function that the item comes from. */
  showWayBotton(): void {
    const buttons = Config('buttonsort');
    // Ids without a row in the button table are dropped: of [3, 9] with no row 9, one button is
    // left.
    const ways = (Config('item')?.[this.itemId]?.waybutton ?? []).map(id => buttons?.[id]).filter(row => !!row);
    this.setBtnList(
      ways.map(({ name = '', type }) => ({
        name,
        callfunc: () => {
          this.close();
          openDesignatedUI(Number(type));
        },
      })),
    );
  }
}

register(common_itemTips_pop);
