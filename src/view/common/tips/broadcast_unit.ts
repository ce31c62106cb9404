import { BaseComponent } from '../../../core/component/base_component';
import { call, delay, moveTo, type Node, type RichText, register, sequence } from '../../../engine';

/** How far beyond the left end a text runs. */
const TAIL = 280;

/** The strip at the top through which notices scroll. */
export class broadcast_unit extends BaseComponent {
  rtText!: RichText;
  ndWindow!: Node;

  scroll(text: string, done: () => void): void {
    const { node } = this.rtText;
    this.stop();
    this.node.active = true;
    node.setPosition(WinSize.width / 2, 0);
    this.rtText.string = text;
    node.runAction(sequence(delay(0.1), moveTo(scrollSeconds(text.length), -node.width - TAIL, 0), call(done)));
  }

  stop(): void {
    this.unscheduleAll();
    this.rtText.node.stopAllActions();
    this.node.active = false;
  }
}

/** Longer texts get more time, within limits. */
export function scrollSeconds(length: number): number {
  const seconds = length / 10;
  if (seconds > 12) return 12;
  return seconds > 10 && seconds < 12 ? 10 : 8;
}

register(broadcast_unit);
