import { Component, type Label, type RichText, register } from '../../engine';
import { skillTexts } from '../../helpers/things/skills';
import { ENOUGH } from '../text';

/** Height of the row besides its text. */
const MARGINS = 54;

/** A skill in words alone. */
export class skill_words extends Component {
  lbTitle!: Label;
  rtText!: RichText;
  /** The row is never lower; 0: it keeps its height. */
  lowest = 0;

  /** `title` names what sort of skill it is. Without a skill there is nothing to read. */
  setSkill(id: number | undefined, title: (name: string) => string): void {
    const { name, text } = skillTexts(id ?? 0, ENOUGH);
    this.lbTitle.string = id ? title(name) : '';
    this.rtText.string = id ? text : '';
    if (this.lowest) this.node.height = Math.max(this.lowest, this.rtText.node.height + MARGINS);
  }
}

register(skill_words);
