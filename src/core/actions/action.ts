import { Component, call, delay, forever, type Action as Motion, type Node, register, sequence } from '../../engine';

/** Moves a node as soon as its prefab is shown; each kind says in which steps. */
export class Action extends Component {
  /** What moves; by default its own node. */
  target: Node | undefined;
  /** Starts by itself. */
  loadRun = true;
  /** Seconds before the first step. */
  delay = 0;
  /** Seconds that a step takes. */
  time = 0;
  forever = false;
  /** Seconds of rest after the last step. */
  nextDelay = 0;
  /** Ends each round with the start value. */
  endToOrig = false;
  /** Whether it may write its start value. */
  isSetOrig = true;

  private motion: Motion | undefined;

  override onLoad(): void {
    if (this.loadRun) this.run();
  }

  run(): void {
    const { moved } = this;
    if (!moved.isValid) return;
    this.stop();
    const motion = this._setAction(moved);
    if (motion) this.motion = moved.runAction(motion);
  }

  stop(): void {
    if (this.motion) this.moved.stopAction(this.motion);
    this.motion = undefined;
  }

  /** Lets the target rest: whatever else moves it pauses as well. */
  pause(): void {
    this.moved.pauseAllActions();
  }

  resume(): void {
    this.moved.resumeAllActions();
  }

  /** Everything that the action does to its target, from the first step to the last. */
  protected _setAction(target: Node): Motion | undefined {
    const steps = this.steps(target);
    if (this.endToOrig) steps.push(call(() => this.restore(target)));
    if (!steps.length) return undefined;
    const round = sequence(...steps, delay(Math.max(0, this.nextDelay)));
    return sequence(delay(Math.abs(this.delay)), this.forever ? forever(round) : round);
  }

  /** Gives the target its start value, where the kind begins with one, and says what follows. */
  protected steps(_target: Node): Motion[] {
    return [];
  }

  /** Gives the target its start value. */
  protected restore(_target: Node): void {}

  protected get moved(): Node {
    return this.target ?? this.node;
  }
}

register(Action);
