import { engine, type Updates } from './engine';
import type { Node } from './node';
import type { TimerCall } from './scheduler';

/**
 * A piece of behaviour on a node, or an object of its own that only needs timers.
 * Its constructor takes nothing and touches nothing: set-up calls may follow on the detached tree, then `onLoad`
 * and `onEnable` when it enters an active tree, `start` before its first `update`, `onDisable` and `onDestroy` at its end.
 */
export abstract class Component {
  /** Fields that a copy of a component takes over, with those that its prefab bound. */
  static readonly copied: readonly string[] = [];
  /** Methods that a link in a rich text on the same node may call, with the touch and the link's argument. */
  static readonly links: readonly string[] = [];

  /** Set right after construction; absent on an object that lives without one. */
  node!: Node;
  /** False as soon as it is marked for destruction. */
  isValid = true;
  /** In an active tree and enabled: gets updates, and its timers run. */
  awake = false;
  /** What the prefab bound on this very object. */
  bound: string[] | undefined;

  /** Its updates, while the engine knows of them. */
  updates: Updates | undefined;

  /** One of its steps has failed: it may be half set up, or no longer do its work. */
  broken = false;

  private on = true;
  private loaded = false;
  private started = false;
  private ended = false;

  onLoad(): void {}
  onEnable(): void {}
  start(): void {}
  update(_dt: number): void {}
  onDisable(): void {}
  onDestroy(): void {}

  get enabled(): boolean {
    return this.on;
  }

  set enabled(on: boolean) {
    this.on = on;
    if (this.loaded) this.follow();
  }

  /** While true its timers wait. */
  get resting(): boolean {
    return !!this.node && !this.awake;
  }

  get hasUpdate(): boolean {
    return this.update !== Component.prototype.update;
  }

  schedule(call: TimerCall, interval?: number, repeat?: number, delay?: number): void {
    engine.scheduler.schedule(this, call, interval, repeat, delay);
  }

  scheduleOnce(call: TimerCall, delay?: number): void {
    engine.scheduler.once(this, call, delay);
  }

  unschedule(call: TimerCall): void {
    engine.scheduler.unschedule(this, call);
  }

  unscheduleAll(): void {
    engine.scheduler.unscheduleAll(this);
  }

  destroy(): void {
    if (!this.isValid) return;
    this.isValid = false;
    this.follow();
    engine.bury(this);
  }

  /** Runs `onLoad`, once. Called by the node when it becomes active. */
  load(): void {
    if (this.loaded || !this.isValid) return;
    this.loaded = true;
    take(this, 'onLoad');
  }

  /** Falls asleep or wakes with its node. Called by the node. */
  follow(): void {
    const awake = this.isValid && this.on && this.loaded && this.node.activeInHierarchy;
    if (awake === this.awake) return;
    this.awake = awake;
    if (this.updates) this.updates.isAwake = awake;
    if (!awake) {
      take(this, 'onDisable');
      return;
    }
    engine.enlist(this);
    take(this, 'onEnable');
  }

  /** Runs `start`, once, before the first update. Called by the engine. */
  begin(): void {
    if (this.started) return;
    this.started = true;
    take(this, 'start');
  }

  /** The last step of a destruction. Called by the engine at the end of the frame. */
  end(): void {
    if (this.ended) return;
    this.ended = true;
    engine.scheduler.unscheduleAll(this);
    take(this, 'onDestroy');
    this.node?.forget(this);
  }
}

/** A failure stays with its component: those around it take their steps all the same. */
function take(component: Component, step: 'onLoad' | 'onEnable' | 'start' | 'onDisable' | 'onDestroy'): void {
  try {
    component[step]();
  } catch (error) {
    component.broken = true;
    engine.fail(error, `${component.constructor.name}.${step}`);
  }
}
