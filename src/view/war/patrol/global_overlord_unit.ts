/*
 * Shows a step of the ladder and passes a tap on to the view. The choice is not kept here: the
 * view owns `chosen`, and `update` compares it with the step's number, so the old light goes out
 * and the new one comes on without a message between steps.
 */
import { Component, frameByName, type Label, type Node, register, type Sprite } from '../../../engine';

/** The view that the steps belong to. */
interface Ladder {
  readonly chosen: number;
  choose(id: number): void;
}

interface Step {
  id: number;
  /** The one who can be fought next. */
  nowBoss: number;
  ladder: Ladder;
}

/**
 * Opacity of the number, for steps beyond the next overlord and for the others.
 */
const [FAR, NEAR] = [120, 255];

/** A step of the ladder of overlords. */
export class global_overlord_unit extends Component {
  spStep!: Sprite;
  ndLight!: Node;
  ndBeaten!: Node;
  txtLevel!: Label;
  private step!: Step;

  initData(_index: number, step: Step): void {
    this.step = step;
    const { id, nowBoss } = step;
    this.txtLevel.string = String(id);
    this.ndBeaten.active = id < nowBoss;
    this.txtLevel.node.opacity = id > nowBoss ? FAR : NEAR;
    this.showLight();
  }

  private get isChosen(): boolean {
    return this.step.ladder.chosen === this.step.id;
  }

  /**
   * Redraws only when the light is out of step with the choice.
   */
  override update(): void {
    if (this.ndLight.active !== this.isChosen) this.showLight();
  }

  private showLight(): void {
    const { isChosen } = this;
    const { id, nowBoss } = this.step;
    this.ndLight.active = isChosen;
    // A beaten step gets the glow when chosen, but keeps the plain plate: with 13 next, 12 stays
    // plain and 13 changes.
    this.spStep.spriteFrame = frameByName(isChosen && id >= nowBoss ? 'overlord-step-on' : 'overlord-step');
  }

  didClick(): void {
    this.step.ladder.choose(this.step.id);
  }
}

register(global_overlord_unit);
