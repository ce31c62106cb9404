import { Component, frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { openItemView } from '../../../helpers/things/items';

interface FlagItem {
  itemId?: number;
  /** Could take a skill. */
  showAdd?: boolean;
  /** Its own click is all that it does. */
  isMid?: boolean;
  callBack?(): void;
}

/** A skill that a war flag was given, a place for one, or a lock. */
export class flag_item_unit extends Component {
  spFrame!: Sprite;
  ndLock!: Node;
  ndAdd!: Node;
  lbName!: Label;
  private item: FlagItem = {};

  override onLoad(): void {
    this.node.on('click', () => this.didClick(), this);
  }

  setData(item: FlagItem): void {
    const { itemId, showAdd = false } = item;
    this.item = item;
    this.spFrame.spriteFrame = frameByName(itemId || showAdd ? 'slot-soul-on-silk' : 'slot-soul-off');
    this.ndAdd.active = !itemId && showAdd;
    this.ndLock.active = !itemId && !showAdd;
    this.lbName.node.active = !!itemId;
    if (itemId) setTxtItemColor(this.lbName, { id: itemId });
  }

  didClick(): void {
    const { itemId, isMid, callBack } = this.item;
    if (itemId && !isMid) openItemView(itemId);
    callBack?.();
  }
}

register(flag_item_unit);
