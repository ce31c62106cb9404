/*
 * Shows one ore kind with its yield, duration, risk and price, and lets the player start digging
 * it without a draw. The choice handed to initData is kept, because the click handler needs the id
 * and price again and then calls back to close the list.
 */
import { COUNTER, CURRENCY } from '../../../../content/names';
import { Component, frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { hasAll } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { getTimeToChinese } from '../../../helpers/time';
import type { price_tag } from '../../../kit/things/price_tag';
import { hasTries } from '../../main/battle/launch';
import { type OreKind, yieldOf } from './ores';

interface Choice {
  digCfg: OreKind;
  /**
   * Called once the request has been sent, not when its reply arrives.
   */
  chosen(): void;
}

const TEXT = { safe: 1001249, noGold: 1001074 };

/** An ore that can be dug at once. */
export class dig_direct_unit extends Component {
  spHeap!: Sprite;
  txtName!: Label;
  txtThings!: Label;
  txtSafe!: Label;
  ndFree!: Node;
  price!: price_tag;
  private choice!: Choice;

  initData(_index: number, choice: Choice): void {
    this.choice = choice;
    const { id, name = '', quality, costgold = 0, robreward, expired = 0 } = choice.digCfg;
    this.spHeap.spriteFrame = frameByName(`ore-heap-${id}`);
    setTxtItemColor(this.txtName, { name, quality });
    // Joins names and counts into one line: Iron 3 and Wood 5 become Iron3 and Wood5 with two
    // spaces between.
    this.txtThings.string = yieldOf(choice.digCfg)
      .map(([thing, count]) => thing + count)
      .join('  ');
    // An ore counts as open to robbery when its robreward lists at least one item.
    const risk = getItemDataAtStr(robreward).length ? '可被掠夺' : i18n(TEXT.safe);
    this.txtSafe.string = `${getTimeToChinese(expired, false, true)}  ${risk}`;
    // A missing or zero costgold means free.
    this.ndFree.active = !costgold;
    this.price.node.active = !!costgold;
    this.price.setPrice({ id: CURRENCY.gold, count: costgold });
  }

  didClickDirectDig(): void {
    const { id, costgold = 0 } = this.choice.digCfg;
    // Gold is checked first, then the tries left. If either fails, nothing is sent and the popup
    // stays open for another choice.
    if (!hasAll({ id: CURRENCY.gold, count: costgold })) {
      tell(TEXT.noGold);
      return;
    }
    if (!hasTries(getOneTypeCount(COUNTER.ore)?.today)) return;
    kivra.Net.request(Proto_MAP.DigOre.MsgCostDigOreReq, { id });
    this.choice.chosen();
  }
}

register(dig_direct_unit);
