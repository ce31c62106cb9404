import type { Common } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import type { PickRow } from '../pick/card_up_pop';
import type { adviser_scroll } from './adviser_scroll';

/** An adviser to choose: his skills, and what he is good at. */
export class adviser_choose_unit extends BaseComponent {
  scroll!: adviser_scroll;
  lbSkills!: Label[];
  lbGains!: Label;
  private row!: PickRow;

  initData(_index: number, row: PickRow): void {
    this.row = row;
    const { id, randomAttr = [], randomSkill = [] } = row.entry as Partial<Common.Item>;
    this.scroll.setAdviser(id);
    for (const [place, label] of this.lbSkills.entries())
      setTxtItemColor(label, Config('counsellorskill')?.[randomSkill[place]] ?? {});
    const names: Record<number, string> = lang.EquipMentType;
    this.lbGains.string = randomAttr.map(({ type }) => names[type]).join('  ');
  }

  didClickBtn(): void {
    this.row.choose();
  }
}

register(adviser_choose_unit);
