/*
 * Fills the page on which a piece is planned. show writes all that depends on the paper and the
 * workshop, then sets the range of the counter and draws the materials. From then on a change of
 * the counter redraws only the materials. The chance depends on the chosen place, which is not
 * known here, so the owner passes it through showChance.
 */
import type { PaperRow } from '../../../../content/tables/city/city.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import { Component, type Label, type Layout, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import type { count_picker } from '../../../kit/controls/count_picker';
import type { item_cell } from '../../../kit/things/item_cell';
import { Config } from '../../../tables/config';
import type { stove_item_unit } from './stove_item_unit';
import { materialsOf, productOf, timesFor, workshopOf } from './workshops';

/** What is to be made: how many pieces, of what, and how likely it succeeds. */
export class craft_plan extends Component {
  cell!: item_cell;
  lbProduct!: Label;
  txtItemDes!: Label;
  txtBtnSelName!: Label;
  txtNeedTitle!: Label;
  vwMidItem!: ScrollView<stove_item_unit>;
  counter!: count_picker;
  ndCounter!: Node;
  chance!: Layout;
  txtChanceName!: Label;
  txtBotSuccDes!: Label;
  txtBegin!: Label;
  private paper: PaperRow | undefined;

  override onLoad(): void {
    // Ties the counter to the list: what is needed follows the number of pieces.
    this.counter.changed = () => this.showMaterials();
  }

  /**
   * The counter itself holds the number; the owner reads it from here when it sends the request.
   */
  get count(): number {
    return this.counter.count;
  }

  /** Counts anew, unless only what the player has is another. */
  show(buildId: number, paper: PaperRow, isNew = true): void {
    const { text, most, craft } = workshopOf(buildId);
    const { id } = productOf(paper);
    this.paper = paper;
    this.cell.setItem({ id });
    setTxtItemColor(this.lbProduct, { id });
    this.txtItemDes.string = Config('item')?.[id]?.describe ?? '';
    this.txtBtnSelName.string = i18n(text.papers);
    this.txtNeedTitle.string = i18n(text.materials);
    // The value has a label of its own, so the name is written with an empty one.
    this.txtChanceName.string = i18n(text.chance, '');
    this.txtBegin.string = `开始${craft}`;
    this.ndCounter.active = most > 1;
    // there is less room beside the numbers
    this.chance.type = most > 1 ? 'vertical' : 'horizontal';
    // The limit stays between 1 and most. If most is 10, materials for 3 pieces give 3, for 25
    // give 10, and for none still 1. A plan without materials can thus be looked at, and is
    // refused only when the player begins.
    this.counter.setCount(isNew ? 1 : this.count, Math.min(most, Math.max(1, timesFor(paper))));
    this.showMaterials();
  }

  showChance(chance: string): void {
    this.txtBotSuccDes.string = chance;
  }

  private showMaterials(): void {
    // The counter can call this before the first paper is shown.
    if (!this.paper) return;
    const { count: num } = this;
    // What the player holds goes in as count, and the number of pieces as num, beside the rest of
    // the item's data.
    this.vwMidItem.showItem(materialsOf(this.paper).map(({ held, ...itemData }) => ({ itemData, count: held, num })));
  }
}

register(craft_plan);
