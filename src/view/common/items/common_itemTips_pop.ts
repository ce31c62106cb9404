/*
 * Shows an item with its description and, on request, buttons cloned from one template. `setData`
 * has to find the item before `showWayBotton` runs, because the ways are looked up by the id it
 * stored. Each of those buttons hands this popup to `follow`, which closes it only if the way is
 * open.
 */
import { type Button, cloneNode, type Label, type Node, register } from '../../../engine';
import type { item_showcase } from '../../../kit/things/item_showcase';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import { follow, waysTo } from './ways';

interface TipButton {
  name: string;
  callfunc: () => void;
}

/** Says in short what an item is, and where it comes from. */
export class common_itemTips_pop extends view_base {
  showcase!: item_showcase;
  ndButtons!: Node;
  /** Copied for each button. */
  btnTemplate!: Button;
  private itemId = 0;

  override initWidget(): void {
    this.btnTemplate.node.active = false;
  }

  setData({ itemData }: { itemData?: { id: number } }): void {
    const item = itemData && Config('item')?.[itemData.id];
    // An unknown id changes nothing: `itemId` keeps its last value, 0 at first.
    if (!item) return;
    this.itemId = itemData.id;
    this.showcase.setItem(itemData.id, item.describe);
  }

  setBtnList(buttons: readonly TipButton[]): void {
    // Old buttons go first, so a second call replaces the list.
    this.ndButtons.destroyAllChildren();
    for (const { name, callfunc } of buttons) {
      const node = cloneNode(this.btnTemplate.node);
      (node.getComponent('Button') as Button).click = callfunc;
      (node.children[0].getComponent('Label') as Label).string = name;
      // The copy is as inactive as its template until here.
      node.active = true;
      this.ndButtons.addChild(node);
    }
  }

  /** One button for each function that the item comes from. */
  showWayBotton(): void {
    this.setBtnList(
      waysTo(this.itemId).map(way => ({ name: way.name ?? '', callfunc: () => follow(way, this, this.itemId) })),
    );
  }
}

register(common_itemTips_pop);
