import { Component, type Label, type RichText, register } from '../../engine';
import { skillTexts } from '../../helpers/things/skills';
import { ENOUGH } from '../text';

/** A skill in words alone. */
export class skill_words extends Component {
  lbTitle!: Label;
  rtText!: RichText;

  /** `title` names what sort of skill it is. Without a skill there is nothing to read. */
  setSkill(id: number | undefined, title: (name: string) => string): void {
    const { name, text } = skillTexts(id ?? 0, ENOUGH);
    this.lbTitle.string = id ? title(name) : '';
    this.rtText.string = id ? text : '';
  }
}

register(skill_words);
