import { BaseComponent } from '../../core/component/base_component';
import { type Label, type RichText, register, type Sprite } from '../../engine';
import { skillTexts } from '../../helpers/things/skills';
import { ENOUGH } from '../text';

/** What a hero can do. */
export class skill_row extends BaseComponent {
  spMedal!: Sprite;
  lbName!: Label;
  rtText!: RichText;

  /** `decimals`: of the rate in the text. */
  setSkill(id: number, decimals = 0): void {
    const { name, text } = skillTexts(id, ENOUGH, decimals);
    this.autoSetSprite(this.spMedal, `art/skill/medal/${id}`);
    this.lbName.string = name;
    this.rtText.string = text;
  }
}

register(skill_row);
