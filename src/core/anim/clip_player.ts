import { Component, register, Sprite } from '../../engine';
import { type Clip, FRAMES_PER_SECOND } from './clip';

/** Told by a node when a clip on it has shown its last frame; a loop tells it each time. */
export const CLIP_END = 'clip-end';

/** Shows the frames of a clip, one after the other, on the sprite of its node. */
export class ClipPlayer extends Component {
  /** What it can play, by name. */
  readonly clips = new Map<string, Clip>();

  private clip: Clip | undefined;
  private sprite: Sprite | null = null;
  private speed = 1;
  /** Frames since the clip began. */
  private at = 0;
  private frame = -1;
  /** What the frame has put on top of the node's own scale. */
  private scaleX = 1;
  private scaleY = 1;
  /** Seconds for which it still holds the frame that it shows. */
  private held = 0;

  /** From the first frame on, which shows with the next update. The sprite keeps its frame when there is no such clip. */
  play(name: string, speed = 1): void {
    this.clip = this.clips.get(name);
    this.speed = speed;
    this.at = 0;
    this.frame = -1;
    this.held = 0;
  }

  stop(): void {
    this.clip = undefined;
  }

  /** Stays at the frame that it shows. */
  pause(): void {
    this.speed = 0;
  }

  /** Holds its frame for a moment, then goes on. */
  hold(seconds: number): void {
    this.held = seconds;
  }

  /** Seconds that a clip takes at its usual speed; 0 for one that is not there. */
  duration(name: string): number {
    return (this.clips.get(name)?.frames.length ?? 0) / FRAMES_PER_SECOND;
  }

  override update(dt: number): void {
    const { clip } = this;
    if (!clip) return;
    if (this.held > 0 && this.frame >= 0) {
      this.held -= dt;
      return;
    }
    const { length } = clip.frames;
    this.at += dt * this.speed * FRAMES_PER_SECOND;
    const ended = this.at >= length;
    // after a long pause of the page several rounds count as one
    if (ended) this.at = clip.loop ? this.at % length : length - 1;
    this.show(clip, Math.floor(this.at));
    if (!ended) return;
    if (!clip.loop) this.stop();
    this.node.emit(CLIP_END, clip.name);
  }

  private show(clip: Clip, index: number): void {
    if (index === this.frame) return;
    this.frame = index;
    const { node } = this;
    const { frame, anchorX, anchorY, scaleX, scaleY } = clip.frames[index];
    if (!this.sprite?.isValid) this.sprite = node.getComponent(Sprite);
    if (!this.sprite) return;
    this.sprite.spriteFrame = frame;
    node.setSize(frame.width, frame.height);
    node.setAnchor(anchorX, anchorY);
    if (scaleX === this.scaleX && scaleY === this.scaleY) return;
    // whoever mirrors or enlarges the node keeps that
    node.setScale((node.scaleX * scaleX) / this.scaleX, (node.scaleY * scaleY) / this.scaleY);
    this.scaleX = scaleX;
    this.scaleY = scaleY;
  }
}

register(ClipPlayer);
