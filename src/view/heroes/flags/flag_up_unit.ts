import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import type { item_cell } from '../../../kit/things/item_cell';
import { Config } from '../../../tables/config';

interface SkillItem {
  id: number;
  count: number;
}

const OWNED = 1001771;

/** An item with a skill for war flags. */
export class flag_up_unit extends BaseComponent {
  cell!: item_cell;
  lbName!: Label;
  lbCount!: Label;
  lbGain!: Label;
  private id = 0;

  initData(_index: number, { id, count }: SkillItem): void {
    this.id = id;
    this.cell.setItem({ id });
    setTxtItemColor(this.lbName, { id });
    this.lbCount.string = i18n(OWNED) + count;
    this.lbGain.string = Config('item')?.[id]?.describe ?? '';
  }

  didClickSelectItem(): void {
    kivra.ViewMgr.closeUI('flag_up_sys');
    kivra.ViewMgr.getUIJsByName('main_flag_sys')?._selectItemId(this.id);
  }
}

register(flag_up_unit);
