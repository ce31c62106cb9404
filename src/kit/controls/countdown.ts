import { Component, type Label, type Node, register } from '../../engine';
import { i18n } from '../../helpers/i18n';
import { getCountDownByTimeStamp, getTimeDownStrAtSecond, transformSecondToData } from '../../helpers/time';
import { lang } from '../../tables/lang_cn';

const ACTIVITY_OVER = 1001358;

/** Without what is 0 in front. */
function inWords(left: number): string {
  const { D = 0, H = 0, M = 0, S = 0 } = transformSecondToData(left) ?? {};
  const parts = [D + lang.DAY, H + lang.HOUR, M + lang.MINUTE, S + lang.Second];
  const first = parts.findIndex(part => Number.parseInt(part, 10));
  return first < 0 ? lang.ActEnd : parts.slice(first).join('');
}

/** Writes the time that is left on its label. */
export class countdown extends Component {
  lbTime!: Label;
  /** "08小时24分36秒" in place of "08:24:36", and in the end that it is over. */
  inWords = false;
  /** Says what the time is left for, as long as some is. */
  ndCaption: Node | undefined;
  private until = 0;
  private left = -1;
  private done: (() => void) | undefined;

  /** `end` is a second of the server. */
  countTo(end: number, done?: () => void): void {
    this.until = end;
    this.done = done;
    this.left = -1;
    this.update();
  }

  /** To the end of an activity, and then that it is over. */
  countToEndOf(actId: number): void {
    this.countTo(kivra.DataMgr.getDataInst('Active').getActivityOpenTimeEnded(actId), () => {
      this.lbTime.string = i18n(ACTIVITY_OVER);
    });
  }

  override update(): void {
    const left = getCountDownByTimeStamp(this.until);
    if (left === this.left) return;
    this.left = left;
    this.lbTime.string = this.inWords ? inWords(left) : getTimeDownStrAtSecond(left);
    if (this.ndCaption) this.ndCaption.active = left > 0;
    if (left) return;
    const { done } = this;
    this.done = undefined;
    done?.();
  }
}

register(countdown);
