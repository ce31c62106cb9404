import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { item_showcase } from '../../../kit/things/item_showcase';
import { NumberPop } from '../counts/number_pop';

interface ItemCountData {
  id: number;
  /** The first choice. */
  num: number;
  max: number;
  min?: number;
  /** Text of the title, and of what is done. */
  titleId?: number;
  /** The number stays as it is. */
  hideButton?: boolean;
  /** What comes of that number, said below the name. */
  describe?(count: number): string;
  sureClick?(count: number): void;
  /** Told of every number that is shown. */
  click?(count: number): void;
}

const USE = 1001637;

/** Chooses how many of an item are used, sold or spent. */
export class common_itemadd_pop extends NumberPop {
  showcase!: item_showcase;
  txtTitle!: Label;
  txtSure!: Label;
  ndMin!: Node;
  ndReduce!: Node;
  ndAdd!: Node;
  ndMax!: Node;
  private data!: ItemCountData;

  override initData(data: ItemCountData): void {
    this.setData(data);
  }

  setData(data: ItemCountData): void {
    this.data = data;
    const { id, num, max, min = 0, titleId = USE } = data;
    Object.assign(this, { min, max });
    this.showcase.setItem(id);
    this.txtTitle.string = this.txtSure.string = i18n(titleId);
    this.hieButton();
    this.setCount(num);
  }

  hieButton(): void {
    const { ndMin, ndReduce, ndAdd, ndMax, edNumber } = this;
    const isFree = !this.data.hideButton;
    for (const button of [ndMin, ndReduce, ndAdd, ndMax]) button.active = isFree;
    edNumber.enabled = isFree;
  }

  protected override showCount(): void {
    const { id, describe, click } = this.data;
    if (describe) this.showcase.setItem(id, describe(this.count));
    click?.(this.count);
  }

  clickSure(): void {
    if (!this.hasNumber()) return;
    this.data.sureClick?.(this.count);
    this.close();
  }
}

register(common_itemadd_pop);
