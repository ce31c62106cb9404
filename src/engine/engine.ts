import { ActionPlayer } from './actions';
import type { Component } from './component';
import { Listeners } from './events';
import type { Node } from './node';
import { Scheduler } from './scheduler';

/** Something that has to put sizes or positions right before the frame is drawn. */
export interface Arranger {
  readonly isValid: boolean;
  arrange(): void;
}

/** A system that works at a fixed place in every frame. */
export interface Stage {
  step(dt: number): void;
}

/**
 * The updates of a component. All of these have one shape: to ask objects of a hundred classes whether they are awake
 * takes longer than most of them need for their update.
 */
export interface Updates {
  readonly component: Component;
  readonly update: (dt: number) => void;
  /** Once false it gets no more of them, until it is enlisted again. */
  isAwake: boolean;
}

const FRAMES_PER_SECOND = 60;
/** Layouts can call for each other's work; what is not settled after so many rounds goes on in the next frame. */
const MAX_ROUNDS = 8;

/**
 * The frame: input, `start`, `update`, timers and actions, layouts, destruction, drawing, after-draw callbacks.
 * It knows nothing of a screen; tests step it by hand.
 */
export class Engine {
  readonly scheduler = new Scheduler(error => this.fail(error));
  readonly actions = new ActionPlayer(error => this.fail(error));
  /** Nodes that changed since the last drawing. */
  readonly changed: Node[] = [];
  /** Calls "hide" when the player leaves the page, "show" when they are back, and "fault" with its place when one happens. */
  readonly page = new Listeners();
  input: Stage | undefined;
  renderer: Stage | undefined;
  /** Seconds stepped so far. */
  time = 0;

  private updated: Updates[] = [];
  private fresh: Component[] = [];
  private arrangers = new Set<Arranger>();
  private graves: (Component | Node)[] = [];
  private drawn: (() => void)[] = [];
  private sinceFrame = 0;

  /** One frame of `dt` seconds, however many they are. */
  step(dt: number): void {
    this.time += dt;
    this.scheduler.begin();
    this.actions.begin();
    this.input?.step(dt);
    this.startComponents();
    this.updateComponents(dt);
    this.scheduler.step(dt);
    this.actions.step(dt);
    this.arrange();
    this.dig();
    this.draw(dt);
  }

  /** For a display callback: steps a frame when its time has come, so that a fast screen gets no more than 60 a second. */
  tick(dt: number): void {
    this.sinceFrame += dt;
    // half a millisecond of grace: a 60 Hz screen must not lose frames to rounding
    if (this.sinceFrame < 1 / FRAMES_PER_SECOND - 0.0005) return;
    const passed = this.sinceFrame;
    this.sinceFrame = 0;
    this.step(passed);
  }

  /** Calls back once, when the frame under way (or else the next one) has been drawn. */
  afterDraw(callback: () => void): void {
    this.drawn.push(callback);
  }

  /** Has `arrange` called before the next drawing. */
  needsArranging(arranger: Arranger): void {
    this.arrangers.add(arranger);
  }

  /** Settles sizes and positions now. */
  arrange(): void {
    for (let round = 0; this.arrangers.size && round < MAX_ROUNDS; round++) {
      const due = this.arrangers;
      this.arrangers = new Set();
      for (const arranger of due) if (arranger.isValid) this.attempt(() => arranger.arrange());
    }
  }

  enlist(component: Component): void {
    this.fresh.push(component);
  }

  /** Ends a component or a node with all below it at the end of the frame. */
  bury(dead: Component | Node): void {
    this.graves.push(dead);
  }

  /** An error in one callback must not end the frame: it surfaces by itself, as an uncaught one that names its place. */
  fail(error: unknown, place = ''): void {
    const fault = place ? new Error(`${place}: ${error}`, { cause: error }) : error;
    queueMicrotask(() => {
      throw fault;
    });
    queueMicrotask(() => this.page.call('fault', [place]));
  }

  /** Does a piece of work whose failure must stay its own. False when it failed. */
  attempt(work: () => void, place?: string): boolean {
    try {
      work();
      return true;
    } catch (error) {
      this.fail(error, place);
      return false;
    }
  }

  private startComponents(): void {
    while (this.fresh.length) {
      const batch = this.fresh;
      this.fresh = [];
      for (const component of batch) {
        if (!component.awake) continue;
        component.begin();
        if (!component.hasUpdate || component.updates) continue;
        component.updates = { component, update: component.update, isAwake: true };
        this.updated.push(component.updates);
      }
    }
  }

  private updateComponents(dt: number): void {
    let kept = 0;
    const { updated } = this;
    const { length } = updated;
    for (let i = 0; i < length; i++) {
      const each = updated[i];
      if (each.isAwake) this.update(each, dt);
      if (each.isAwake) updated[kept++] = each;
      else each.component.updates = undefined;
    }
    updated.length = kept;
  }

  private update({ component, update }: Updates, dt: number): void {
    try {
      update.call(component, dt);
    } catch (error) {
      // it may well fail in every frame from now on
      if (!component.broken) this.fail(error, `${component.constructor.name}.update`);
      component.broken = true;
    }
  }

  private dig(): void {
    while (this.graves.length) {
      const dead = this.graves;
      this.graves = [];
      for (const each of dead) this.attempt(() => each.end());
    }
  }

  private draw(dt: number): void {
    this.renderer?.step(dt);
    for (const node of this.changed) node.changes = 0;
    this.changed.length = 0;
    if (!this.drawn.length) return;
    const callbacks = this.drawn;
    this.drawn = [];
    for (const callback of callbacks) this.attempt(callback);
  }
}

export const engine = new Engine();
Listeners.fail = (error, place) => engine.fail(error, place);
