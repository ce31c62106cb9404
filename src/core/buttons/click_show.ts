/*
 * Switches a target node on by call and, from the frame updates, off again once it has been
 * visible for the delay. Time adds up only while the target is active, and only running out sets
 * it back to zero.
 */
import { Component, Node, register } from '../../engine';

/** Shows a node when it is called for, and hides it again after a while. */
export class ClickShow extends Component {
  static override readonly copied = ['target', 'delay'];

  private shown: Node | null = null;
  private wait = 0;
  /**
   * Seconds already used up; a target hidden early after 0.6 of 1 second has 0.4 left the next
   * time.
   */
  private passed = 0;

  get target(): Node | null {
    return this.shown;
  }
  set target(node: Node | null) {
    this.shown = node instanceof Node ? node : null;
  }

  /** Seconds; 0: it stays. */
  get delay(): number {
    return this.wait;
  }
  set delay(seconds: number) {
    // A negative number counts by its size: -1 is one second.
    this.wait = Math.abs(seconds);
  }

  setTarget(node: Node | null): void {
    this.target = node;
  }

  setDelay(seconds: number): void {
    this.delay = seconds;
  }

  override onLoad(): void {
    this.clickHide();
  }

  clickShow(): void {
    if (this.shown) this.shown.active = true;
  }

  clickHide(): void {
    if (this.shown) this.shown.active = false;
  }

  override update(dt: number): void {
    if (!this.shown?.active || !this.wait) return;
    this.passed += dt;
    if (this.passed < this.wait) return;
    this.passed = 0;
    this.clickHide();
  }
}

register(ClickShow);
