/*
 * Draws a bag entry by walking over the labels and looking up the skill and the attribute at the
 * same place in the entry's two lists. Both lists may be missing or shorter than the row of
 * labels.
 */
import { type Label, register } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { type BagEntry, base_bag_unit } from './base_bag_unit';

/** An adviser: two skills, and what luck has made of him. */
export class common_bag8_unit extends base_bag_unit {
  lbSkills!: Label[];
  lbAttributes!: Label[];

  protected override draw({ randomSkill = [], randomAttr = [] }: BagEntry): void {
    const names: Record<number, string> = lang.EquipMentType;
    this.lbSkills.forEach((label, place) => {
      // A place without a skill finds no row, and its label is left empty.
      const skill = Config('counsellorskill')?.[randomSkill[place]];
      label.string = '';
      if (skill) setTxtItemColor(label, skill);
    });
    // Just the name of the attribute's type shows, not its value; a missing attribute or an
    // unknown type gives an empty text.
    this.lbAttributes.forEach((label, place) => {
      label.string = names[randomAttr[place]?.type] ?? '';
    });
  }
}

register(common_bag8_unit);
