import { refineChain } from '../../../../content/rules/gear_sets';
import { levelText } from '../../../../content/rules/terms';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getValueColorName, setQualityColor, setTxtItemColor } from '../../../helpers/texts/colors';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';

const TEXT = { now: '当前加成', none: '尚无加成', atNext: 1001015, highest: 1001467, refined: 1002221 };
const EMPTY = '#98886c';
/** Of the columns, from the middle. */
export const ASIDE = 155;

/** What the four pieces that a hero wears give together, by how far all of them are refined. */
export class card_refine_sys extends view_base {
  lbNames!: Label[];
  lbRefines!: Label[];
  lbQuality!: Label;
  lbLevel!: Label;
  ndNow!: Node;
  lbNow!: Label;
  /** All that is gone after the last tier. */
  ndNext!: Node;
  lbNext!: Label;
  now!: attribute_list;
  next!: attribute_list;

  override initData({ cardPos }: { cardPos: number }): void {
    const worn = kivra.DataMgr.getDataInst('Card').getEquipData(cardPos);
    for (const [place, label] of this.lbNames.entries()) {
      const piece = worn.find(({ equipIndex }) => equipIndex === place + 1);
      this.lbRefines[place].string = piece ? i18n(TEXT.refined, piece.refine) : '';
      if (piece) setTxtItemColor(label, { id: piece.id });
      else {
        label.string = lang.EquipMentName[1][place];
        label.node.color = EMPTY;
      }
    }
    this.showTiers(refineChain(Config, worn));
  }

  private showTiers({ refine, quality, now, next }: ReturnType<typeof refineChain>): void {
    this.lbQuality.string = quality === undefined ? lang.NotHave : getValueColorName(quality);
    if (quality !== undefined) setQualityColor(this.lbQuality, quality);
    this.lbLevel.string = levelText(now.gains.length ? now.tier : 0);
    const isLast = !next.gains.length;
    this.ndNext.active = !isLast;
    this.ndNow.x = isLast ? 0 : -ASIDE;
    this.lbNow.string = refine && isLast ? i18n(TEXT.highest) : TEXT.now;
    this.lbNext.string = i18n(TEXT.atNext, next.tier);
    if (now.gains.length) this.now.setGains(now.gains);
    else this.now.setAttributes([{ name: TEXT.none, value: '' }]);
    this.next.setGains(next.gains);
  }
}

register(card_refine_sys);
