/*
 * Shows a thing with the number owned and lets it be chosen. A click marks the row and then tells
 * the owner through clickBack; the owner unmarks the former row with setSelect. That method
 * reports nothing back, so unmarking cannot set off another choice.
 */
import { SETTING } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { costText } from '../../../helpers/texts/numbers';
import { ENOUGH, SHORT } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';

const SAVES = 1001450;

interface Entry {
  itemId: number;
  /** Is chosen from the beginning. */
  clickNow?: boolean;
  clickBack?: (row: build_speedup_unit, itemId: number) => void;
  /** Saves no time: it tells what it is for. */
  hideTips?: boolean;
}

/** A thing that can be chosen, with how many the player has. */
export class build_speedup_unit extends BaseComponent {
  cell!: item_cell;
  spRow!: Sprite;
  ndSelect!: Node;
  txtName!: Label;
  txtCount!: Label;
  txtTime!: Label;
  itemId = 0;
  _enough = false;
  private clickBack: Entry['clickBack'];

  initData(index: number, { itemId, clickNow, clickBack, hideTips }: Entry): void {
    this.itemId = itemId;
    this.clickBack = clickBack;
    const owned = kivra.DataMgr.getDataInst('Bag').getItemCount(itemId);
    // One is enough, whatever time it saves.
    this._enough = owned > 0;
    this.cell.setItem({ id: itemId });
    setTxtItemColor(this.txtName, { id: itemId });
    this.txtCount.string = `(${costText(1, owned)})`;
    this.txtCount.node.color = this._enough ? ENOUGH : SHORT;
    // The time saved is found by the row's place, not by its item: row 1 takes the second entry of
    // the setting. The items must therefore come in the order of that setting.
    this.txtTime.string = hideTips
      ? (Config('item')?.[itemId]?.describe ?? '')
      : i18n(SAVES, setting(SETTING.waterClocks, [])[index] ?? '');
    // Comes before the click below, which does nothing on a row that is still marked. The item and
    // _enough are set by then too, as the owner reads both during clickBack.
    this.setSelect(false);
    if (clickNow) this.didClickThisBtn();
  }

  didClickThisBtn(): void {
    // A second click neither unmarks the row nor calls the owner again.
    if (this.ndSelect.active) return;
    this.setSelect(true);
    this.clickBack?.(this, this.itemId);
  }

  setSelect(isChosen: boolean): void {
    this.ndSelect.active = isChosen;
    this.spRow.spriteFrame = frameByName(isChosen ? 'row-on' : 'row');
  }
}

register(build_speedup_unit);
