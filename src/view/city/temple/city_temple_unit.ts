import type { MainCity } from '../../../../content/made/messages';
import { CURRENCY } from '../../../../content/names';
import type { BlessRow } from '../../../../content/tables/city/city.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { getColor } from '../../../helpers/texts/colors';
import { hasAll } from '../../../helpers/things/prices';
import type { price_tag } from '../../../kit/things/price_tag';
import { lang } from '../../../tables/lang_cn';
import { rowWith } from '../../../tables/row_with';

const TOO_POOR = 1001104;
/** Of two characters on the lot, and of more. */
const [LARGE, SMALL] = [
  { fontSize: 27, lineHeight: 30 },
  { fontSize: 22, lineHeight: 22 },
];

/** A blessing: what it gives, and what the next one costs. */
export class city_temple_unit extends BaseComponent {
  txtName!: Label;
  txtrankName!: Label;
  txtAttrName!: Label;
  txtAttr!: Label;
  price!: price_tag;
  ndConsume!: Node;
  ndBless!: Node;
  ndHighest!: Node;
  private blessing: MainCity.Blessing | undefined;

  initData(_index: number, blessing: MainCity.Blessing): void {
    const { name = '', quality = '', color = 0, consume, attr: [[attribute, value]] = [[0, 0]] } = this.rowOf(blessing);
    const names: Record<number, string> = lang.EquipMentType;
    this.blessing = blessing;
    this.txtName.string = name;
    this.txtrankName.string = [...quality].join('\n');
    Object.assign(this.txtrankName, quality.length > 2 ? SMALL : LARGE);
    this.txtrankName.node.color = getColor(color).bright;
    this.txtAttrName.string = names[attribute] ?? '';
    this.txtAttr.string = `+${value / 100}%`;
    this.ndConsume.active = this.ndBless.active = !!consume;
    this.ndHighest.active = !consume;
    if (consume) this.price.setPrice({ id: CURRENCY.blessing, count: consume });
  }

  private rowOf({ type, lv }: MainCity.Blessing): Partial<BlessRow> {
    return rowWith('bless', { type, lv }) ?? {};
  }

  didClickBless(): void {
    const { blessing } = this;
    if (!blessing) return;
    const { type } = blessing;
    const { consume: count = 0 } = this.rowOf(blessing);
    if (!hasAll({ id: CURRENCY.blessing, count })) tell(TOO_POOR);
    else kivra.Net.request(Proto_MAP.MainCity.MsgBlessReq, { type });
  }
}

register(city_temple_unit);
