import type { CounsellorskillRow } from '../../../../content/tables/troops/troops.rows';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { view_base } from '../../view_base';
import { KINDS } from './adviser_book_unit';

/** What a skill of advisers does. */
export class adviser_detail_pop extends view_base {
  spCell!: Sprite;
  lbKind!: Label;
  lbName!: Label;
  lbText!: Label;

  override initData(skill: CounsellorskillRow): void {
    const { quality = 1, type = 1 } = skill;
    this.spCell.spriteFrame = frameByName(`cell-${quality}`);
    this.lbKind.string = KINDS[type - 1];
    setTxtItemColor(this.lbName, skill);
    this.lbText.string = skill.des ?? '';
  }
}

register(adviser_detail_pop);
