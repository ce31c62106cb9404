import type { CounsellorskillRow } from '../../../../content/tables/troops/troops.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';

/** `type` of the great skills. */
const GREAT = 4;
export const KINDS = ['攻', '命', '守', '绝'];

/** A skill in the book. */
export class adviser_book_unit extends BaseComponent {
  spCell!: Sprite;
  lbKind!: Label;
  ndGreat!: Node;
  lbName!: Label;
  private skill!: CounsellorskillRow;

  initData(_index: number, skill: CounsellorskillRow): void {
    const { quality = 1, type = 1 } = skill;
    this.skill = skill;
    this.spCell.spriteFrame = frameByName(`cell-${quality}`);
    this.lbKind.string = KINDS[type - 1];
    this.ndGreat.active = type === GREAT;
    setTxtItemColor(this.lbName, skill);
  }

  didClickDetail(): void {
    kivra.ViewMgr.showUI('adviser_detail_pop', null, 0, this.skill);
  }
}

register(adviser_book_unit);
