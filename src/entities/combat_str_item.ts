import { Component, call, delay, fadeIn, fadeOut, type Node, type Point, register, scaleTo, sequence } from '../engine';
import type { combat_str } from './combat_str';

const FADE_IN = 0.1;
const SWELL = 0.1;
const SHRINK = 0.2;
const FADE_OUT = 0.2;
/** This near to where it rises to, it is there. */
const NEAR = 10;
/** Of the stay of a text, what each push leaves. */
const LEFT_BY_PUSH = 0.8;

/** One of the texts that rise: it swells, rises, stays a while and fades. */
export class combat_str_item extends Component {
  content!: Node;
  pool!: Pick<combat_str, 'itemFinish'> & Settings;

  private target: Point = { x: 0, y: 0 };
  private pushes = 0;
  private waiting = 0;
  private staying = 0;
  private hasArrived = false;
  private state: 'free' | 'playing' | 'fading' = 'free';

  private get pace(): number {
    return kivra.SkillMgr.pace;
  }

  play(): void {
    const { pool, node, content, pace } = this;
    const { defaultPos, maxOffset, minScale, maxScale } = pool;
    node.setPosition(defaultPos.x, defaultPos.y);
    this.target = { x: defaultPos.x + maxOffset.x, y: defaultPos.y + maxOffset.y };
    this.pushes = 0;
    this.waiting = pool.delayStart;
    this.staying = pool.delayFinish;
    this.hasArrived = false;
    this.state = 'playing';
    content.stopAllActions();
    content.opacity = 0;
    content.scale = minScale;
    content.runAction(fadeIn(FADE_IN / pace));
    if (minScale !== maxScale) {
      const [up, down] = [scaleTo(SWELL / pace, maxScale), scaleTo(SHRINK / pace, minScale)];
      content.runAction(sequence(delay(FADE_IN / pace), up, delay(SWELL / pace), down));
    }
    node.active = true;
  }

  /** A newer text has come: this one makes way, and leaves sooner. */
  speedUp(stays = false, count = 1): void {
    this.pushes += count;
    if (this.pushes >= this.pool.maxNum) {
      this.staying = 0;
      this.fade();
      return;
    }
    this.staying *= LEFT_BY_PUSH ** count;
    if (stays) return;
    const { x, y } = this.pool.offsetAdd;
    this.target = { x: this.target.x + x, y: this.target.y + y };
    this.hasArrived = false;
  }

  override update(dt: number): void {
    if (this.state !== 'playing') return;
    const step = Math.min(1, this.pool.speed * dt * this.pace);
    if (this.waiting > 0) this.waiting -= step;
    else if (!this.hasArrived) this.rise(step);
    else if (this.staying > 0) this.staying -= step;
    else this.fade();
  }

  private rise(share: number): void {
    const { node, target } = this;
    const [dx, dy] = [target.x - node.x, target.y - node.y];
    this.hasArrived = Math.hypot(dx, dy) < NEAR;
    const part = this.hasArrived ? 1 : share;
    node.setPosition(node.x + dx * part, node.y + dy * part);
  }

  private fade(): void {
    if (this.state !== 'playing') return;
    this.state = 'fading';
    this.content.stopAllActions();
    this.content.runAction(
      sequence(
        fadeOut(FADE_OUT / this.pace),
        call(() => this.finishNow()),
      ),
    );
  }

  finishNow(): void {
    if (this.state === 'free') return;
    this.state = 'free';
    this.content.stopAllActions();
    this.node.active = false;
    this.pool.itemFinish(this);
  }
}

/** What all texts of a pool have in common. */
type Settings = Pick<
  combat_str,
  'maxNum' | 'defaultPos' | 'maxOffset' | 'offsetAdd' | 'maxScale' | 'minScale' | 'speed' | 'delayStart' | 'delayFinish'
>;

register(combat_str_item);
