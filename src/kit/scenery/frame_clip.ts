import { Component, register, Sprite, SpriteFrame } from '../../engine';

/** Plays the equal frames that its sprite's picture holds side by side. */
export class frame_clip extends Component {
  count = 4;
  /** Frames a second. */
  rate = 7;
  private sprite!: Sprite;
  private frames: SpriteFrame[] = [];
  private time = 0;

  override onLoad(): void {
    this.sprite = this.node.getComponent(Sprite) as Sprite;
    const strip = this.sprite.spriteFrame;
    if (!strip) return;
    const { picture, rect, scale } = strip;
    const width = rect.width / this.count;
    this.frames = Array.from(
      { length: this.count },
      (_, i) => new SpriteFrame(picture, { ...rect, x: rect.x + i * width, width }, scale),
    );
    this.sprite.spriteFrame = this.frames[0];
  }

  override update(dt: number): void {
    if (!this.frames.length) return;
    this.time += dt;
    this.sprite.spriteFrame = this.frames[Math.floor(this.time * this.rate) % this.count];
  }
}

register(frame_clip);
