import {
  contains,
  Layout,
  middleOf,
  type Node,
  type Point,
  type Rect,
  register,
  TOUCHES,
  type TouchEvent,
} from '../../../engine';
import type { StepView } from '../../../mgrs/guide/steps';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import { placeBy } from './edges';
import type { guide_cover } from './guide_cover';
import type { guide_pointer } from './guide_pointer';
import type { guide_speaker } from './guide_speaker';
import { GuideTouches } from './guide_touches';
import { around, within } from './holes';

const COVERED = [...TOUCHES, 'mouse-wheel'];
/** Seconds between two looks at what lies in front. */
const CHECK = 0.3;
/** No hole is too small for it. */
const FINGER = 64;
/** Of the way out, from the upper edge and from the side. */
const SKIP = { top: 24, side: 16 };

/** Shows nothing, and waits for nothing. */
const NO_STEP: StepView = {
  guideid: 0,
  stepid: 0,
  stepidx: 0,
  stepcfg: {},
  resetcall() {},
  closecall() {},
  finishcall: () => true,
};

/**
 * Shows one step of a guide: a dark ground with a hole over what to tap, somebody who explains it, and a hand.
 * It stands under the step's view, or over all views; `close` and the callbacks of its data end it.
 */
export class guide_sys extends view_base {
  /** All that the step shows, from the lower left corner of the window. */
  ndGuide!: Node;
  cover!: guide_cover;
  pointer!: guide_pointer;
  speaker!: guide_speaker;
  ndSkip!: Node;

  /** No other view lies over the step. */
  _guideActive = true;
  private data: StepView = NO_STEP;
  private holes: readonly Rect[] = [];
  private readonly touches = new GuideTouches(this);
  private isPressed = false;
  private isOver = false;
  private sinceCheck = 0;
  private window = WinSize;

  override initData(data: StepView): void {
    this.data = data;
  }

  override start(): void {
    const { target } = this.data;
    for (const type of COVERED) this.node.on(type, (event: TouchEvent) => this.touches.handle(event), this);
    if (target?.isValid) this.watch(target);
    this.layOut();
  }

  // ---- the target

  /** A tap on the control itself counts, wherever else the step takes touches. */
  private watch(target: Node): void {
    // a control that takes no touches of its own must not begin to
    if (!target.listeners?.has('touch-start')) target.swallowsTouches = false;
    target.on('touch-start', () => (this.isPressed = true), this);
    target.on('touch-cancel', () => (this.isPressed = false), this);
    target.on('touch-end', () => this.isPressed && this.next(), this);
  }

  private get targetRect(): Rect | undefined {
    const { target } = this.data;
    if (!target?.isValid) return undefined;
    // the name of a building hangs out of its picture
    const names = target.children.filter(node => node.active && node.getComponent(Layout));
    const { x, y, width, height } = around([target, ...names].map(({ worldRect }) => worldRect));
    const from = this.ndGuide.toLocal({ x, y });
    const to = this.ndGuide.toLocal({ x: x + width, y: y + height });
    return { ...from, width: to.x - from.x, height: to.y - from.y };
  }

  // ---- what it looks like

  private layOut(): void {
    const { stepcfg: step } = this.data;
    this.window = WinSize;
    this.fill();
    this.speaker.show(step);
    this.cutHoles();
    this.pointer.show(step, this.holes[0]);
    this.cover.setDark(!!step.graybg);
    this.touches.step = step;
    this.touches.isOn = !step.timetouch;
    if (step.timetouch) this.scheduleOnce(this.takeTouches, step.timetouch);
    if (step.timeend && step.event) this.scheduleOnce(this.next, step.timeend);
    this.checkFront();
  }

  /** As large as the window, whatever view it stands in. */
  private fill(): void {
    const { node, ndGuide } = this;
    const layer = kivra.ViewMgr.getUIView();
    for (const each of [node, ndGuide]) each.setSize(WinSize.width, WinSize.height);
    ndGuide.setPosition(-WinSize.width / 2, -WinSize.height / 2);
    const middle = node.parent?.toLocal(middleOf(layer.worldRect));
    if (middle) node.setPosition(middle.x, middle.y);
  }

  private cutHoles(): void {
    const { rect, rectwidget } = this.data.stepcfg;
    const { targetRect } = this;
    const rects = rect?.map(([x, y, width, height]) => ({ x, y, width, height }));
    const holes = rects ? placeBy(rects, rectwidget) : targetRect ? [targetRect] : [];
    this.holes = within(WinSize, holes);
    this.cover.cut(this.holes);
    this.placeSkip();
  }

  /** In the upper right corner, or in the other one where it would lie over a hole. */
  private placeSkip(): void {
    const { ndSkip, holes } = this;
    const [x, y] = [SKIP.side + ndSkip.width / 2, WinSize.height - SKIP.top - ndSkip.height / 2];
    const [left, bottom] = [WinSize.width - x - ndSkip.width / 2, y - ndSkip.height / 2];
    const isInWay = holes.some(hole => hole.x + hole.width > left && hole.y + hole.height > bottom);
    ndSkip.setPosition(isInWay ? x : WinSize.width - x, y);
  }

  private readonly takeTouches = () => {
    this.touches.isOn = true;
  };

  /** Where in the scene a finger may tap that misses the middle. */
  get spot(): Point | undefined {
    const hole = this.holes.find(({ width, height }) => Math.min(width, height) > FINGER);
    return hole && this.ndGuide.toWorld({ x: hole.x + hole.width / 4, y: hole.y + (3 * hole.height) / 4 });
  }

  // ---- what touches ask

  get isHidden(): boolean {
    return !this.ndGuide.active;
  }

  isInHole(point: Point): boolean {
    const touched = this.ndGuide.toLocal(point);
    const { piercerects } = this.data.stepcfg;
    const counted = piercerects?.length ? piercerects.map(number => this.holes[number - 1]) : this.holes;
    return counted.some(hole => hole && contains(hole, touched));
  }

  hideContent(): void {
    this.ndGuide.active = false;
  }

  hideBigArrow(): void {
    this.pointer.hideBigArrow();
  }

  showHalo(): void {
    this.pointer.showHalo();
  }

  // ---- its end

  readonly next = (): void => {
    if (this.isOver || !this.data.finishcall(this.data)) {
      if (this.isHidden && this._guideActive) this.ndGuide.active = true;
      return;
    }
    this.isOver = true;
    this.data.closecall(this.data);
    this.close();
  };

  nextSoon(): void {
    this.scheduleOnce(this.next);
  }

  /** What it points at has gone. */
  private reset(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.close();
    this.data.resetcall(this.data);
  }

  override close(): void {
    this.isOver = true;
    if (this.data.target?.isValid) this.data.target.targetOff(this);
    super.close();
  }

  didClickSkip(): void {
    kivra.GuideMgr.saveAllGuide();
    this.close();
  }

  // ---- every frame

  override update(dt: number): void {
    super.update(dt);
    this.touches.nextFrame();
    this.sinceCheck += dt;
    const isDue = this.sinceCheck >= CHECK;
    if (isDue) this.checkFront();
    if (isDue) this.sinceCheck = 0;
    if (this.isDone()) {
      this.next();
      return;
    }
    if (isDue) kivra.GuideMgr.callActionFuncs(this.data.stepcfg.checkaction);
    if (!this._guideActive) return;
    if (this.data.nodes?.some(node => !node.isValid)) {
      this.reset();
      return;
    }
    if (this.window !== WinSize) this.layOut();
    else this.followTarget();
    kivra.TimeMgr.resetOptionTimeCount();
  }

  private followTarget(): void {
    if (this.data.stepcfg.rect || !this.data.target) return;
    this.cutHoles();
    this.pointer.point(this.holes[0]);
  }

  private isDone(): boolean {
    const { GuideMgr } = kivra;
    const { nodes = [], stepcfg } = this.data;
    if (this._guideActive && nodes.some(node => node.isValid && !node.active)) {
      this.checkFront();
      if (this._guideActive) return true;
    }
    if (stepcfg.canshowaction?.length && !GuideMgr.callActionFuncs(stepcfg.canshowaction)) return true;
    return !!stepcfg.checkfinishaction?.length && GuideMgr.callActionFuncs(stepcfg.checkfinishaction);
  }

  /** While another view lies over the step, it is out of sight and in nobody's way. */
  checkFront(): void {
    const { view, node, graybg } = this.data.stepcfg;
    const path = node && Config('guidenode')?.[node]?.node;
    const names = [view, path].flatMap(each => (each ? [each.split('/')[0]] : []));
    if (!names.length) return;
    const isActive = !kivra.ViewMgr.checkTopUI(names);
    if (isActive === this._guideActive) return;
    this._guideActive = isActive;
    this.ndGuide.active = isActive;
    this.cover.setDark(isActive && !!graybg);
  }
}

register(guide_sys);
