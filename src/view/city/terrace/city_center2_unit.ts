/*
 * Shows one kind of painting as a row of the choice list and starts it when clicked. `initData`
 * keeps the given choice and fills the labels, reward and price from its table row. `didClickBtn`
 * later reads the same choice, so it relies on `initData` having run. A click passes two checks,
 * first tries and then gold, before the request goes out and the owner of the list is told through
 * `chosen`.
 */
import { COUNTER, CURRENCY } from '../../../../content/names';
import type { TongqueRow } from '../../../../content/tables/city/city.rows';
import { Component, type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { itemEnough } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { getTimeToChinese } from '../../../helpers/time';
import type { item_row } from '../../../kit/things/item_row';
import type { price_tag } from '../../../kit/things/price_tag';
import { hasTries } from '../../main/battle/launch';
import type { painting_stand } from './painting_stand';

interface Choice {
  row: TongqueRow;
  chosen(): void;
}

const TEXT = { times: 1001646, guided: 1001869, alone: 1001864 };

/** A kind of painting, with what it brings. */
export class city_center2_unit extends Component {
  stand!: painting_stand;
  txtName!: Label;
  txtLeftFinger!: Label;
  /** How many may guide it. */
  txtFinger!: Label;
  txtTime!: Label;
  ndGet!: item_row;
  ndFree!: Node;
  ndCost!: Node;
  price!: price_tag;
  private choice!: Choice;

  initData(_index: number, choice: Choice): void {
    this.choice = choice;
    const { id, name, quality, reward, costgold = 0, limit, expired = 0 } = choice.row;
    this.stand.setKind(id);
    setTxtItemColor(this.txtName, { name, quality });
    // With a `limit` of 2 the second label shows 2 followed by the text for times. A missing or
    // zero limit switches to the other caption and hides that label.
    this.txtLeftFinger.string = i18n(limit ? TEXT.guided : TEXT.alone);
    this.txtFinger.string = limit ? limit + i18n(TEXT.times) : '';
    this.txtFinger.node.active = !!limit;
    // In the table `expired` is a length of time, while in a painting message it is the moment
    // when the painting ends.
    this.txtTime.string = getTimeToChinese(expired, false, true);
    this.ndGet.setItems(getItemDataAtStr(reward));
    this.ndFree.active = !costgold;
    this.ndCost.active = !!costgold;
    this.price.setPrice({ id: CURRENCY.gold, count: costgold });
  }

  didClickBtn(): void {
    const { id, costgold = 0 } = this.choice.row;
    if (!hasTries(getOneTypeCount(COUNTER.painting)?.today)) return;
    if (!itemEnough({ id: CURRENCY.gold, count: costgold, showpop: true })) return;
    kivra.Net.request(Proto_MAP.TongQueTan.MsgTongPaintReq, { id });
    // Called right after sending, without waiting for a reply.
    this.choice.chosen();
  }
}

register(city_center2_unit);
