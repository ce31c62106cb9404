import { Component, type Label, type Node, register } from '../../../engine';
import { getLvName } from '../../../helpers/texts/colors';
import { drawEach } from '../../../kit/copies';
import { ENOUGH } from '../../../kit/text';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';

const TO_COME = '#857558';

/** What a hero gains with each title. */
export class title_bonuses extends Component {
  /** Copied for each title. */
  ndBonus!: Node;

  show(cardId: number, level: number): void {
    const bonuses = Config('card')?.[cardId]?.lvextra ?? [];
    drawEach(this.ndBonus, title_bonus, bonuses, (line, [from, attribute, value, percent]) => {
      const names: Record<number, string> = lang.EquipMentType;
      const amount = percent ? `${value / 100}%` : value;
      line.show(getLvName(from), `${names[attribute] ?? ''}+${amount}`, level >= from);
    });
  }
}

export class title_bonus extends Component {
  lbTitle!: Label;
  lbBonus!: Label;

  show(title: string, bonus: string, isReached: boolean): void {
    this.lbTitle.string = title;
    this.lbBonus.string = bonus;
    for (const label of [this.lbTitle, this.lbBonus]) {
      label.node.color = isReached ? ENOUGH : TO_COME;
      label.bold = isReached;
    }
  }
}

register(title_bonuses);
register(title_bonus);
