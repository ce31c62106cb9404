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
    this.update();
  }

  override update(): void {
    const { id, nowBoss, ladder } = this.step;
    const isChosen = ladder.chosen === id;
    if (this.ndLight.active === isChosen && this.spStep.spriteFrame) return;
    this.ndLight.active = isChosen;
    this.spStep.spriteFrame = frameByName(isChosen && id >= nowBoss ? 'overlord-step-on' : 'overlord-step');
  }

  didClick(): void {
    this.step.ladder.choose(this.step.id);
  }
}

register(global_overlord_unit);
