import type { FightParty } from '../../../../content/made/messages';
import { placesText } from '../../../../content/rules/terms';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setLevelColor } from '../../../helpers/texts/colors';
import { setRoleRichtext } from '../../../helpers/texts/markup';
import { ENOUGH, SHORT } from '../../../kit/text';

const TEXT = { record: 1001561, on: 1002186, out: 1002185 };
/** How many go on where fewer than so many take part. */
const PLACES = [
  { below: 100, places: 16 },
  { below: 200, places: 32 },
];
const MOST_PLACES = 48;

/** With the number of all who take part. */
export type Score = FightParty.ServerScore & { total?: number };

/** A place in the first stage, and whether it leads on. */
export class city_duel8_unit extends BaseComponent {
  txtLevel!: Label;
  txtRank!: Label;
  rtName!: RichText;
  txtNowWin!: Label;
  txtTips!: Label;

  initData(_index: number, score: Score): void {
    const { roleId, name, lv, rank, winCount = 0, falseCount = 0, total = Number.POSITIVE_INFINITY } = score;
    const { places } = PLACES.find(({ below }) => total < below) ?? { places: MOST_PLACES };
    const goesOn = rank <= places;
    setLevelColor(lv, this.txtLevel);
    setRoleRichtext(roleId, this.rtName, name, '', true);
    this.txtRank.string = placesText(rank);
    this.txtNowWin.string = i18n(TEXT.record, winCount, falseCount);
    this.txtTips.string = i18n(goesOn ? TEXT.on : TEXT.out);
    this.txtTips.node.color = goesOn ? ENOUGH : SHORT;
  }
}

register(city_duel8_unit);
