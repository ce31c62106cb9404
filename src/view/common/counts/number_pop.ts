import type { Edit } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { view_base } from '../../view_base';

const WHOLE_NUMBER = /^\d+$/;
const NO_NUMBER = 1002237;

/** A popup in which the player chooses a number. */
export abstract class NumberPop extends view_base {
  edNumber!: Edit;
  count = 0;
  min = 0;
  max = 0;

  /** The number is another one, or is to be shown again. */
  protected abstract showCount(): void;

  setCount(count: number): void {
    this.count = count;
    this.edNumber.string = String(count);
    this.showCount();
  }

  override initWidget(): void {
    this.edNumber.node.on('text-changed', this.didType, this);
  }

  /** While the player types, the field may hold anything. Tells them when it is no number. */
  protected hasNumber(): boolean {
    const { isNumber } = this;
    if (!isNumber) tell(NO_NUMBER);
    return isNumber;
  }

  private get isNumber(): boolean {
    return WHOLE_NUMBER.test(this.typed);
  }

  /** Input methods for Chinese may write wide digits. */
  private get typed(): string {
    return this.edNumber.string.normalize('NFKC').trim();
  }

  /** The number that the player may type. */
  protected get highest(): number {
    return this.max;
  }

  private didType(): void {
    if (this.isNumber) this.setCount(Math.max(this.min, Math.min(this.highest, Number(this.typed))));
  }

  clickAddOne(): void {
    this.setCount(Math.min(this.max, this.count + 1));
  }

  clickLessOne(): void {
    this.setCount(Math.max(this.min, this.count - 1));
  }

  clickMax(): void {
    this.setCount(this.max);
  }

  clickMin(): void {
    this.setCount(this.min);
  }
}
