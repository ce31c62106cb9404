/*
 * Fills the panel below the bag from the table row of the chosen thing. One call to `show` sets
 * the texts and decides about each button anew, so nothing of the former choice remains. Ornaments
 * and silk bags are told by `type`; everything else counts as an item and is ruled by `isuse`.
 */
import { Component, type Label, type Node, register } from '../../../engine';
import { ENOUGH, SHORT } from '../../../kit/text';
import { refusalOf } from '../../../mgrs/data/bag/use_rules';
import { Config } from '../../../tables/config';
import type { BagEntry } from '../things/base_bag_unit';

/** `isuse` of an item. */
const [USE, SELL, COMPOSE] = [1, 2, 3];
/**
 * Also stands in for a missing `lv`, so such a thing offers no reset.
 */
const FIRST_LEVEL = 1;

/** Says what the chosen thing is, with buttons for what can be done with it. */
export class thing_detail extends Component {
  /** While nothing is chosen. */
  ndHint!: Node;
  lbDescribe!: Label;
  ndWay!: Node;
  lbWay!: Label;
  ndCondition!: Node;
  lbCondition!: Label;
  // for items
  ndUse!: Node;
  ndFuse!: Node;
  ndSell!: Node;
  // for ornaments and silk bags
  ndReborn!: Node;
  ndMelt!: Node;
  ndSellBag!: Node;

  /**
   * Without a thing, or without a row for it, `item` is empty: texts are cleared and the item
   * buttons stay hidden.
   */
  show(thing?: BagEntry): void {
    const item = (thing && Config('item')?.[thing.id]) ?? {};
    const { type, isuse, describe = '', getway = '', usecondition = '' } = item;
    const [isOrnament, isSilkBag] = [type === 'ORNAMENT1', type === 'ORNAMENT2'];
    const isItem = !!thing && !isOrnament && !isSilkBag;
    this.ndHint.active = !thing;
    this.lbDescribe.string = describe;
    this.lbWay.string = getway;
    this.ndWay.active = isItem && !!getway;
    this.lbCondition.string = usecondition;
    this.ndCondition.active = isItem && !!usecondition;
    // Only items show a condition, so the colour is left alone for the rest.
    if (isItem) this.lbCondition.node.color = refusalOf(item) ? SHORT : ENOUGH;
    this.ndUse.active = isItem && isuse === USE;
    this.ndFuse.active = isItem && isuse === COMPOSE;
    this.ndSell.active = isItem && isuse === SELL;
    // Level 6 can be reset; level 1 cannot, as nothing was put into it yet.
    this.ndReborn.active = !!thing && !isItem && (thing.lv ?? FIRST_LEVEL) !== FIRST_LEVEL;
    this.ndMelt.active = isOrnament;
    this.ndSellBag.active = isSilkBag;
  }
}

register(thing_detail);
