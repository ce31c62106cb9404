import { showBroadData } from '../../../helpers/texts/broadcasts';
import { view_base } from '../../view_base';

/** Seconds that each is looked at, and after the last one. */
export const EACH = 0.7;
const PAUSE = 0.5;

/** Celebrates heroes or troops who are new, one after the other. It closes when all have been seen. */
export abstract class newcomers extends view_base {
  protected ids: number[] = [];
  private lock = 0;

  override initData({ list }: { list: readonly (number | { id: number })[] }): void {
    this.ids = list.map(each => (typeof each === 'number' ? each : each.id));
    this.lock = this.ids.length * EACH + PAUSE;
  }

  override initWidget(): void {
    this.txtUnderCloseTips!.node.active = false;
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.lock) return;
    this.lock = Math.max(0, this.lock - dt);
    this.txtUnderCloseTips!.node.active = !this.lock;
  }

  /** From now on a notice about them gives nothing away. */
  override onDestroy(): void {
    super.onDestroy();
    showBroadData();
  }

  override close(): void {
    if (!this.lock) super.close();
  }
}
