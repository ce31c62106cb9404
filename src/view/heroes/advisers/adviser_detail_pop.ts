import type { CounsellorskillRow } from '../../../../content/tables/troops/troops.rows';
import { type Label, register } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { view_base } from '../../view_base';

/** What a skill of advisers does. */
export class adviser_detail_pop extends view_base {
  lbName!: Label;
  lbText!: Label;

  override initData(skill: CounsellorskillRow): void {
    setTxtItemColor(this.lbName, skill);
    this.lbText.string = skill.des ?? '';
  }
}

register(adviser_detail_pop);
