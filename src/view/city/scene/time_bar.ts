import { Component, type Node, register } from '../../../engine';
import { getCountDownByTimeStamp, getStringBySecond, isTimeStampEffective } from '../../../helpers/time';
import type { progress_bar } from '../../../kit/progress_bar';

/** Counts down to a time, or to each of many that follow one another. */
export class time_bar extends Component {
  /** Is seen while there is anything to count. */
  ndTime!: Node;
  bar!: progress_bar;
  timeUp: (() => void) | undefined;
  private until = 0;
  private whole = 1;
  private isRepeated = false;
  private shown: number | undefined;

  /** `whole`: the seconds that fill the bar, after which a repeated one begins anew. */
  countTo(until: number, whole: number, isRepeated = false): void {
    Object.assign(this, { until, whole: Math.max(1, whole), isRepeated, shown: undefined });
    this.ndTime.active = isRepeated || isTimeStampEffective(until);
    this.update();
  }

  hide(): void {
    this.ndTime.active = false;
  }

  get isCounting(): boolean {
    return this.ndTime.active;
  }

  override update(): void {
    if (!this.ndTime.active) return;
    const { until, whole, isRepeated } = this;
    const left = isRepeated ? getCountDownByTimeStamp(until) % whole : getCountDownByTimeStamp(until);
    if (left === this.shown) return;
    this.shown = left;
    this.bar.setProgress(left / whole, getStringBySecond(left) || '00:00:00');
    if (left || isRepeated) return;
    this.hide();
    this.timeUp?.();
  }
}

register(time_bar);
