import { Component, type Label, register } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { Config } from '../../../tables/config';

/** A skill of an adviser in words. */
export class adviser_skill extends Component {
  lbName!: Label;
  lbText!: Label;

  /** Without one it is out of sight. */
  setSkill(id?: number): void {
    const row = Config('counsellorskill')?.[id ?? 0];
    this.node.active = !!row;
    if (!row) return;
    setTxtItemColor(this.lbName, row);
    this.lbText.string = row.des ?? '';
  }
}

register(adviser_skill);
