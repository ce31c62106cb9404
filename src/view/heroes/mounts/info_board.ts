import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { addRtColor } from '../../../helpers/texts/markup';
import { setOneString } from '../../../helpers/things/attributes';
import { ENOUGH, look, SHORT } from '../../../kit/text';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import type { Piece } from '../gear/piece_after';
import { type Kind, rowOf } from './kinds';

const TEXT = { talent: 1001049, character: 1001050 };

/** Everything that a piece gives and may give one day. */
export class info_board extends BaseComponent {
  lbStory!: Label;
  gains!: attribute_list;
  /** Of the talents, the heroes and what it gives to them; the last one may be missing. */
  lbTitles!: Label[];
  rtTalents!: RichText;
  rtCharacters!: RichText;
  rtHeroes!: RichText;
  rtLinked!: RichText;

  show(kind: Kind, piece: Piece): void {
    const { isWeapon, texts } = kind;
    const data = kivra.DataMgr.getDataInst('Card');
    const { talent = [], char = [] } = rowOf(kind, piece) ?? {};
    this.lbStory.string = Config('item')?.[piece.id]?.describe ?? '';
    const gains = data.getAttrWepon(piece, isWeapon);
    this.gains.setGains(gains.slice(0, 4));
    for (const [place, label] of this.lbTitles.entries()) label.string = i18n(texts.parts[place + 1]);
    const write = (caption: number, steps: typeof talent) =>
      steps
        .map(([rank, ...attribute], place) => {
          const isReached = (piece.rank ?? 0) >= rank;
          const condition = addRtColor(` (${i18n(texts.unlocked, rank)})`, isReached ? ENOUGH : SHORT);
          return addRtColor(i18n(caption, place + 1), look.note.color) + setOneString(attribute) + condition;
        })
        .join('\n');
    this.rtTalents.string = write(TEXT.talent, talent);
    this.rtCharacters.string = write(TEXT.character, char);
    this.rtHeroes.string = data.getMountFetter(piece, isWeapon, true);
    this.rtLinked.string = data.getMountFetterAdd(piece, isWeapon);
  }
}

register(info_board);
