import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { ENOUGH, SHORT } from '../../../kit/text';
import type { attribute_list } from '../../../kit/values/attribute_list';
import type { Piece } from '../gear/piece_after';
import { isFull, type Kind } from './kinds';

const TEXT = { talent: 1001049, character: 1001050, ranks: 1001047 };

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** What a piece gives now, the next talent and whom it was made for. */
export class overview_board extends BaseComponent {
  /** Of the attributes, the talents, the heroes and what it gives to them. */
  lbTitles!: Label[];
  gains!: attribute_list;
  lbTalent!: Label;
  lbCharacter!: Label;
  lbRanks!: Label;
  rtHeroes!: RichText;
  rtLinked!: RichText;
  lbLinked!: Label;

  show(kind: Kind, piece: Piece): void {
    const { texts, isWeapon } = kind;
    const data = heroes();
    for (const [place, label] of this.lbTitles.entries()) label.string = i18n(texts.parts[place]);
    this.gains.setGains(data.getAttrWepon(piece, isWeapon).slice(0, 4));
    const isTop = isFull(kind, 'rank', piece);
    const write = (label: Label, text: number, step: ReturnType<typeof data.getMountTalentStr>) => {
      const rank = isTop ? '' : ` (${i18n(texts.unlocked, step.level)})`;
      label.string = i18n(text, step.index + 1) + step.string + rank;
      label.node.color = step.enough ? ENOUGH : SHORT;
    };
    write(this.lbTalent, TEXT.talent, data.getMountTalentStr(piece, isWeapon));
    write(this.lbCharacter, TEXT.character, data.getMountCharStr(piece, isWeapon));
    this.lbRanks.string = i18n(TEXT.ranks);
    this.rtHeroes.string = data.getMountFetter(piece, isWeapon, true);
    this.rtLinked.string = data.getMountFetterAdd(piece, isWeapon);
    this.lbLinked.string = i18n(texts.linked);
  }
}

register(overview_board);
