import { contains, type Layout, type Node, OPAQUE, register, type TouchEvent } from '../../../engine';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { main_btns_unit } from './main_btns_unit';

/** Seconds until it may close by itself: its buttons come one a frame. */
const PATIENCE = 2;

/** The buttons gathered behind one button of the stage, beside it. */
export class act_actbtns_sys extends view_base {
  btns!: main_btns_unit;
  pnlBtns!: Layout;
  /** Carries the panel. */
  ndAlign!: Node;
  /** The most buttons in one row. */
  landCount = 4;

  private btnId = 0;
  private passed = 0;
  /** Buttons that had come by the last frame. */
  private known = 0;

  override initData({ btnId }: { btnId: number }): void {
    this.btnId = btnId;
    this.btns.posType = Config('buttonsort')?.[btnId]?.viewpos ?? 0;
  }

  override update(dt: number): void {
    super.update(dt);
    const count = this.pnlBtns.node.children.filter(({ active }) => active).length;
    this.resize(Math.min(count, this.landCount));
    // one that has just come may still stand in a row of its own
    this.ndAlign.opacity = count && count === this.known ? OPAQUE : 0;
    this.known = count;
    this.realign();
    this.passed += dt;
    if (this.passed >= PATIENCE && !count) this.close();
  }

  private resize(columns: number): void {
    const { node, padLeft, padRight, spacingX } = this.pnlBtns;
    const [button] = node.children;
    if (!columns) return;
    // a little more than they need, so that no rounding wraps the last one
    node.width = button.width * columns + padLeft + padRight + spacingX * (columns - 1) + 1;
    this.ndAlign.width = node.width;
  }

  /** Any other button also does its work; the one that opened it only puts it away. */
  override touchMask(event: TouchEvent): void {
    event.swallow = !!this.button && contains(this.button.worldRect, event.touch.location);
    super.touchMask(event);
  }

  private get button(): Node | undefined {
    return kivra.DataMgr.getDataInst('MainBtn').getMainSideBtn(this.btnId);
  }

  /** Down to the lower edge of the button that opened it, wherever the window puts that. */
  private realign(): void {
    const { button } = this;
    if (!button) return;
    const { x, y } = button.worldRect;
    this.ndAlign.y = this.node.toLocal({ x, y }).y;
  }
}

register(act_actbtns_sys);
