import { type Action, call, scaleTo, sequence } from '../actions';
import { Component } from '../component';
import type { TouchEvent } from '../input';

/** A node that can be pressed: it sinks under the finger and calls `click` when the finger lets go of it. */
export class Button extends Component {
  static override readonly copied = ['interactable', 'zoom', 'duration', 'click', 'data', 'quick'];

  /** Told of each release on any button, before the button itself acts: a game can give them all one sound. */
  static released: ((button: Button) => void) | undefined;
  /** Carries out what a tap does, or leaves it: a game can have a button rest between two taps. */
  static tapped: (button: Button, act: () => void) => void = (_button, act) => act();

  interactable = true;
  /** Scale while pressed. */
  zoom = 0.94;
  /** Seconds that it takes to sink and to come back. */
  duration = 0.08;
  click: ((event: TouchEvent, data: unknown) => void) | undefined;
  /** For taps that follow each other fast, as in counting: it never rests longer than it must. */
  quick = false;
  /** Handed to `click`, so that several buttons can share one handler. */
  data: unknown;

  protected pressed = false;
  private restScale: [number, number] = [1, 1];
  private sinking: Action | undefined;

  override onEnable(): void {
    this.node.on('touch-start', this.onTouchStart, this);
    this.node.on('touch-end', this.onTouchEnd, this);
    this.node.on('touch-cancel', this.onTouchCancel, this);
  }

  override onDisable(): void {
    this.node.targetOff(this);
    this.pressed = false;
    if (!this.sinking) return;
    this.node.stopAction(this.sinking);
    this.sinking = undefined;
    this.node.setScale(...this.restScale);
  }

  protected onTouchStart(event: TouchEvent): void {
    if (event.taken) return;
    event.taken = true;
    if (!this.interactable || this.pressed) return;
    this.pressed = true;
    this.showPress(true);
  }

  /** Has it look pressed, or at rest again. */
  protected showPress(isPressed: boolean): void {
    if (!isPressed) {
      this.scaleTo(1);
      return;
    }
    // still swelling back from the last press: its scale is not the one to return to
    if (!this.sinking) this.restScale = [this.node.scaleX, this.node.scaleY];
    this.scaleTo(this.zoom);
  }

  protected onTouchEnd(event: TouchEvent): void {
    if (!this.pressed) return;
    this.letGo();
    Button.released?.(this);
    if (this.interactable) Button.tapped(this, () => this.press(event));
  }

  protected onTouchCancel(_event: TouchEvent): void {
    this.letGo();
  }

  /** What a completed press does. */
  protected press(event: TouchEvent): void {
    this.click?.(event, this.data);
    this.node.emit('click', this);
  }

  private letGo(): void {
    if (this.pressed) this.showPress(false);
    this.pressed = false;
  }

  private scaleTo(share: number): void {
    if (this.sinking) this.node.stopAction(this.sinking);
    const [x, y] = this.restScale;
    const rested = call(() => {
      if (!this.pressed) this.sinking = undefined;
    });
    this.sinking = this.node.runAction(sequence(scaleTo(this.duration, x * share, y * share), rested));
  }
}
