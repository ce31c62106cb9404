/*
 * Writes one awakening level as a title, a star and a single rich text, in which the normal skill
 * comes first, then the special one, then the gains. The level comes from the place in the list,
 * so the rows must arrive in order from level 1.
 */
import type { CardawakenRow } from '../../../../content/tables/heroes/heroes.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type RichText, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { skillTexts } from '../../../helpers/things/skills';
import { ENOUGH, look } from '../../../kit/text';
import { awakeningGains } from './gains';

const TEXT = { level: 1002316, normal: 1002317, special: 1002318 };

/** One level of awakening: its star, both skills and its gains. */
export class card_awake3_unit extends BaseComponent {
  lbTitle!: Label;
  spStar!: Sprite;
  rtText!: RichText;

  initData(index: number, { cardid, skill = [] }: CardawakenRow): void {
    const level = index + 1;
    // The table holds the special skill first, the opposite of the order on screen.
    const [special, normal] = skill;
    this.lbTitle.string = i18n(TEXT.level, level);
    // Star pictures run one ahead of the level: index 0 is level 1 and shows `star-2`.
    this.spStar.spriteFrame = frameByName(`star-${level + 1}`);
    this.rtText.string = [
      skillLine(TEXT.normal, normal),
      skillLine(TEXT.special, special),
      `<color=${ENOUGH}>${awakeningGains(cardid, 0, level)}</color>`,
    ].join('\n');
  }
}

/**
 * Puts the titled name in bold on one line and the skill's text on the next, so each skill takes
 * at least two lines.
 */
function skillLine(title: number, id: number): string {
  const { name, text } = skillTexts(id, ENOUGH);
  return `<color=${look.heading.color}><b>${i18n(title, name)}</b></color>\n${text}`;
}

register(card_awake3_unit);
