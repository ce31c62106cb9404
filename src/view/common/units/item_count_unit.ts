import { BaseComponent } from '../../../core/component/base_component';
import { Label, type Node, RichText, register } from '../../../engine';
import { setItemRichtext } from '../../../helpers/texts/markup';
import { setItemCount } from '../../../helpers/things/prices';
import { drawEach } from '../../../kit/copies';

interface NeededItem {
  id: number;
  count: number;
  hideLongNumber?: boolean;
}

/** A line for each thing that is needed: how many, and how many there are. */
export class item_count_unit extends BaseComponent {
  /** Copied for each line. */
  ndReward!: Node;
  size = 24;
  private items: readonly NeededItem[] = [];

  override onLoad(): void {
    this.ndReward.active = false;
  }

  /** From now on the lines follow the bag. */
  initEvent(): void {
    this.followBag(() => this.setData(this.items));
  }

  setSize(size: number): void {
    this.size = size;
  }

  initData(_index: number, items: readonly NeededItem[]): void {
    this.setData(items);
  }

  setData(items: readonly NeededItem[]): void {
    this.items = items;
    drawEach(this.ndReward, RichText, items, (name, item) => {
      const [number] = (name.node.parent as Node).getComponentsInChildren(Label);
      name.string = setItemRichtext(item.id, name, ':');
      setItemCount(number, item);
      name.fontSize = number.fontSize = this.size;
    });
  }
}

register(item_count_unit);
