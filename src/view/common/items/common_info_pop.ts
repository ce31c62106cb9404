/*
 * Fills the item window from the tables and hides the parts for which the item has nothing.
 * initData does this in one pass and keeps the id, from which a tap on the button looks up the way
 * again.
 */
import { type Label, type Node, register } from '../../../engine';
import { shortAttribute } from '../../../helpers/things/attributes';
import { getBaseAttr } from '../../../helpers/things/items';
import { ENOUGH, SHORT } from '../../../kit/text';
import type { item_showcase } from '../../../kit/things/item_showcase';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { refusalOf } from '../../../mgrs/data/bag/use_rules';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import { follow, waysTo } from './ways';

/** Says what an item is, where it comes from, how it is used and what it gives. */
export class common_info_pop extends view_base {
  showcase!: item_showcase;
  txtWay!: Label;
  ndWay!: Node;
  /** Leads to where the item comes from. */
  ndGo!: Node;
  txtUse!: Label;
  ndUse!: Node;
  ndAttr!: Node;
  attributes!: attribute_list;
  ndBuff!: Node;
  txtBuff!: Label;
  private id = 0;

  override initData({ id }: { id: number }): void {
    console.log('道具id捏--->', id);
    this.id = id;
    // An unknown id gives an empty row, so the texts fall back to their defaults instead of
    // failing.
    const item = Config('item')?.[id] ?? {};
    const { describe, getway = '', usecondition = '', type } = item;
    this.showcase.setItem(id, describe);
    this.ndWay.active = !!getway;
    this.txtWay.string = getway;
    // Decided apart from the text: a source may be described though waysTo finds no way, and then
    // the row shows without its button.
    this.ndGo.active = waysTo(id).length > 0;
    this.ndUse.active = !!usecondition;
    this.txtUse.string = usecondition;
    // Whatever refusalOf returns for the item, if it is truthy, turns the condition to the SHORT
    // colour.
    this.txtUse.node.color = refusalOf(item) ? SHORT : ENOUGH;
    const list = getBaseAttr(id) ?? [];
    this.ndAttr.active = list.length > 0;
    this.attributes.setAttributes(list.map(entry => shortAttribute(entry)));
    // Only items of type ORNAMENT1 are looked up in the specialty table; for others the effect's
    // heading and text are both hidden.
    const effect = (type === 'ORNAMENT1' && Config('specialty')?.[id]?.describe) || '';
    this.ndBuff.active = this.txtBuff.node.active = !!effect;
    this.txtBuff.string = effect;
  }

  didClickWay(): void {
    // The first way is taken when there are several; with none the tap does nothing.
    const [way] = waysTo(this.id);
    if (way) follow(way, this, this.id);
  }
}

register(common_info_pop);
