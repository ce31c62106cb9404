import type { GuidestepRow } from '../../../../content/tables/main/guide.rows';
import type { Point, TouchEvent } from '../../../engine';

/** What touches do to the step that is shown. */
interface Overlay {
  readonly _guideActive: boolean;
  /** The step's pictures are out of sight. */
  readonly isHidden: boolean;
  isInHole(point: Point): boolean;
  hideContent(): void;
  hideBigArrow(): void;
  showHalo(): void;
  /** The step is done. */
  next(): void;
  /** It is done with the next frame. */
  nextSoon(): void;
}

/** Decides touch by touch what reaches the game below, and what completes the step. */
export class GuideTouches {
  /** What the step says; no touch counts before. */
  step: GuidestepRow | undefined;
  isOn = false;

  private isInside = false;
  private hasMoved = false;
  /** After a release, until the next frame: one tap is one tap. */
  private rests = false;
  private keeps = true;

  constructor(private readonly overlay: Overlay) {}

  nextFrame(): void {
    this.rests = false;
  }

  handle(event: TouchEvent): void {
    const { step, overlay } = this;
    if (!overlay._guideActive) this.keeps = false;
    else if (step && this.isOn && !this.rests) this.judge(event, step);
    event.swallow = this.keeps;
  }

  private judge({ type, touch }: TouchEvent, step: GuidestepRow): void {
    const { overlay } = this;
    const isMove = type === 'touch-move' || type === 'mouse-wheel';
    const isEnd = type === 'touch-end' || type === 'touch-cancel';
    this.hasMoved ||= isMove;
    if (overlay.isHidden) this.keeps = false;
    else if (!overlay.isInHole(touch.location)) this.judgeOutside(type, step, isMove, isEnd);
    else {
      if (type === 'touch-start') this.isInside = true;
      if (this.isInside) this.judgeInside(type, step, isMove, isEnd);
    }
    if (!isEnd) return;
    this.rests = true;
    this.isInside = false;
    this.hasMoved = false;
    if (overlay.isHidden) overlay.nextSoon();
  }

  private judgeInside(type: TouchEvent['type'], step: GuidestepRow, isMove: boolean, isEnd: boolean): void {
    const { overlay } = this;
    this.keeps = !(isMove ? step.movepicrece : step.pierce);
    if (type === 'touch-start' && step.touchhide) overlay.hideContent();
    if (!isEnd) return;
    if (step.touchhidebigarraows) overlay.hideBigArrow();
    if (this.hasMoved && step.moveevent) overlay.nextSoon();
    if (step.event) overlay.next();
  }

  private judgeOutside(type: TouchEvent['type'], step: GuidestepRow, isMove: boolean, isEnd: boolean): void {
    const { overlay } = this;
    this.keeps = !(isMove || (isEnd && this.hasMoved) ? step.movepicrecebg : step.piercebg);
    if (type === 'touch-start') overlay.showHalo();
    if (!isEnd) return;
    if (this.hasMoved && step.moveeventbg) overlay.nextSoon();
    if (step.eventbg) overlay.next();
  }
}
