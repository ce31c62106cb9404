import { BaseComponent } from '../../../core/component/base_component';
import {
  type Color,
  call,
  cloneNode,
  cssColor,
  delay,
  fadeOut,
  moveBy,
  type Node,
  parallel,
  type RichText,
  register,
  sequence,
} from '../../../engine';

type TipColor = Color | string;

/** Room beside the text. */
const PADDING = 200;

/** Shows short texts that float up and fade. The newest stands at the unit's own place, the others make room. */
export class main_tips_unit extends BaseComponent {
  /** Copied for each tip; the part that moves is its child `ndTips`. */
  ndTips!: Node;
  ndContent!: Node;
  color: TipColor = '#fff3d0';
  /** Seconds that a tip stands still, and that it takes to go. */
  delayTime = 1.5;
  moveFadeTime = 1;
  _upY = 60;
  /** Where the stack grows downwards, the newest has to come first. */
  newestFirst = false;

  private shown = 0;
  private queue: { text: string; color?: TipColor }[] = [];

  override onLoad(): void {
    this.ndTips.active = false;
  }

  /** Queues a text, unless the same one still waits. */
  setString(text: string, color?: TipColor): void {
    if (!text || this.queue.some(tip => tip.text === text)) return;
    if (!this.queue.length) this.schedule(this.showNext);
    this.queue.push({ text, color });
  }

  /** One a frame. */
  private readonly showNext = () => {
    if (this.queue.length && !this.mayShow()) return;
    const next = this.queue.shift();
    if (next) this.showTip(next.text, next.color ?? this.color);
    else this.unschedule(this.showNext);
  };

  protected mayShow(): boolean {
    return true;
  }

  private showTip(text: string, color: TipColor): void {
    const holder = cloneNode(this.ndTips);
    const [tip] = holder.children;
    const rich = tip.find('rtText') as Node;
    const label = rich.getComponent('RichText') as RichText;
    const line = rich.height;
    const css = typeof color === 'number' ? cssColor(color) : color;
    label.string = text.includes('#') ? text : `<color=${css}>${text}</color>`;
    const taller = Math.max(0, rich.height - line);
    holder.setSize(holder.width, holder.height + taller);
    tip.setSize(rich.width + PADDING, tip.height + taller);
    this.ndContent.addChild(holder, this.newestFirst ? -++this.shown : 0);
    holder.active = true;
    const leave = parallel(fadeOut(this.moveFadeTime), moveBy(this.moveFadeTime, 0, this._upY));
    tip.runAction(
      sequence(
        delay(this.delayTime),
        leave,
        call(() => holder.destroy()),
      ),
    );
  }

  override onDisable(): void {
    this.queue = [];
    this.ndContent.destroyAllChildren();
  }
}

register(main_tips_unit);
