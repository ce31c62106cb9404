import { BaseComponent } from '../../core/component/base_component';
import { type Label, type RichText, register, type Sprite } from '../../engine';
import { formatString } from '../../helpers/texts/text';
import { Config } from '../../tables/config';
import { ENOUGH } from '../text';

/** Of the row, besides its text. */
const MARGINS = 52;
const LOWEST = 84;

/** What a hero can do. */
export class skill_row extends BaseComponent {
  spMedal!: Sprite;
  lbName!: Label;
  rtText!: RichText;

  /** `decimals`: of the rate in the text. */
  setSkill(id: number, decimals = 0): void {
    const { name = '', des, changerate, coefficient = 0 } = Config('skilllevel')?.[id] ?? {};
    const rate = ((changerate ?? coefficient) / 100).toFixed(decimals);
    this.autoSetSprite(this.spMedal, `art/skill/medal/${id}`);
    this.lbName.string = name;
    this.rtText.string = formatString(des, `<color=${ENOUGH}><b>${rate}%</b></color>`);
    this.node.height = Math.max(LOWEST, this.rtText.node.height + MARGINS);
  }
}

register(skill_row);
