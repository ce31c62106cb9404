import { AnimaType } from '../global/animation';
import { entity_anim } from './entity_anim';
import { say } from './say';

/** A figure's height against that of its words. */
const HEAD = 1.2;
/** Directions by the codes that tell a figure where to turn. */
const TURNS: Record<number, number> = { 1: 7, 2: 3, 3: 1, 4: 5 };

/** A figure that knows what its clips stand for, and tells when one is over. */
export class entity_base extends entity_anim {
  useSkillFinish?(): void;
  dieAnimaFinish?(): void;
  beatackFinish?(): void;

  /** `kind` is one of `AnimaType`. */
  override playAnima(path: string, kind?: number): void {
    this._curAnimaType = kind;
    super.playAnima(path);
  }

  override _animFinish(): void {
    const kind = this._curAnimaType;
    if (kind === AnimaType.ATTACK) this.useSkillFinish?.();
    else if (kind === AnimaType.DIE) this.dieAnimaFinish?.();
    else if (kind === AnimaType.BEATTACK) this.beatackFinish?.();
  }

  setDirection(code: number): void {
    if (code) this.updateDiretion(TURNS[code]);
  }

  /** Says something over its head. */
  showTalkString(text: string, layer?: number): void {
    say(this.node, text, this.node.height / HEAD, layer);
  }

  /** Turns with the next clip. */
  setDefaultDirection(direction: number): void {
    this.updateDiretion(direction, true);
  }
}
