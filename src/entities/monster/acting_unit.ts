import { blink, call, delay, fadeOut, moveBy, OPAQUE, type Point, sequence, WHITE } from '../../engine';
import { AnimaType } from '../../global/animation';
import { Side } from '../../global/battle';
import { Act } from '../acts';
import { entity_base } from '../entity_base';

/** Free, moving, attacking, dead, beaten. */
export type UnitState = 'F' | 'M' | 'A' | 'D' | 'B';

/** What a unit does as it takes on a state. */
const ENTRY = { F: '_free', M: '_move', A: '_attack', D: '_die', B: '_beattack' } as const;

const BEATEN_COLOR = 0xf13d3d;
const BEATEN_SECONDS = 0.3;
const RECOIL = 20;
/** Row of `animpath`: light around a unit that comes back to life. */
const REVIVAL = 50006;
/** Row of `action`: dust where a unit falls. */
const FALL = 118;

/** A unit that is always in one state, and shows it. */
export abstract class acting_unit extends entity_base {
  /** Position in the report, and the place on the stage that belongs to it. */
  side = 0;
  pos = 0;
  beginPos: Point = { x: 0, y: 0 };
  /** Side of the screen: 1 left, 2 right. */
  _exchangeSide = 0;
  batSpeed = 1;
  isDie = false;
  /** It is coming back to life. */
  _needRelive = false;
  _stateMachine: { state: UnitState } = { state: 'F' };
  /** What follows the way that it goes. */
  _pathCFunc: (() => void) | undefined;

  abstract play(clip?: string, kind?: number): void;
  abstract _move(): void;
  abstract _free(): void;
  abstract _attack(): void;

  getState(): UnitState {
    return this._stateMachine.state;
  }

  protected enter(state: UnitState): void {
    this._stateMachine.state = state;
    this[ENTRY[state]]();
  }

  move(): void {
    if (this.getState() !== 'M') this.enter('M');
  }

  free(): void {
    this.enter('F');
  }

  attack(): void {
    this.enter('A');
  }

  beattack(): void {
    this.enter('B');
  }

  die(): void {
    this.node.stopAllActions();
    this.enter('D');
  }

  /** Back to life; the living stay as they are. */
  relive(): void {
    if (!this.isDie) return;
    this._stateMachine.state = 'F';
    this.isDie = false;
    this._needRelive = true;
    this.node.stopAllActions();
    this._reliveAct();
  }

  /** Ends its way. */
  stop(): void {}

  // ---- how it shows

  _beattack(): void {
    this.play(Act.hit, AnimaType.BEATTACK);
    this.shining();
  }

  /** The blow's clip is over. */
  override beatackFinish(): void {
    if (this.getState() === 'B') this.free();
  }

  /** Flashes red. */
  shining(): void {
    const { animaNode, node } = this;
    node.opacity = OPAQUE;
    if (!animaNode) return;
    animaNode.color = BEATEN_COLOR;
    this.scheduleOnce(this.endShining, BEATEN_SECONDS);
  }

  private endShining(): void {
    if (this.animaNode) this.animaNode.color = WHITE;
  }

  _die(): void {
    this.isDie = true;
    this.play(Act.die, AnimaType.DIE);
    kivra.SkillMgr.playAddSkiiAction(FALL, this.node, { side: this._exchangeSide });
    this.node.runAction(sequence(delay(0.6), blink(0.4, 2), fadeOut(0.4)));
  }

  _reliveAct(): void {
    const { node } = this;
    const riseAgain = () => {
      const light = kivra.ResMgr.createAnimById(REVIVAL, 1, undefined, 0, 2 * this.batSpeed);
      node.addChild(light);
      this._needRelive = false;
      this.play();
    };
    node.opacity = OPAQUE;
    node.runAction(sequence(blink(0.16, 2), call(riseAgain)));
  }

  /** Leans back from a blow that misses. */
  _playDodgeAction(): void {
    const figure = this.rotateNode;
    if (!figure) return;
    const back = this._exchangeSide === Side.enemy ? RECOIL : -RECOIL;
    figure.stopAllActions();
    figure.x = 0;
    figure.runAction(sequence(moveBy(0.15 / this.batSpeed, back, 0), moveBy(0.05 / this.batSpeed, -back, 0)));
  }
}
