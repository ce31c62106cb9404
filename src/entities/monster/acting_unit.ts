import {
  type Action,
  blink,
  call,
  delay,
  fadeOut,
  moveBy,
  OPAQUE,
  type Point,
  sequence,
  tintTo,
  WHITE,
} from '../../engine';
import { AnimaType } from '../../global/animation';
import { Side } from '../../global/battle';
import { FALL } from '../../mgrs/battle/effect_ids';
import type { Weight } from '../../mgrs/battle/weight';
import { Act } from '../acts';
import { entity_base } from '../entity_base';
import { fling, kick, lunge, rejoice, stagger } from './motions';

/** Free, moving, attacking, dead, beaten. */
export type UnitState = 'F' | 'M' | 'A' | 'D' | 'B';

/** What a unit does as it takes on a state. */
const ENTRY = { F: '_free', M: '_move', A: '_attack', D: '_die', B: '_beattack' } as const;

/** The face is soon to be seen again. */
const BEATEN = { color: 0xf13d3d, full: 0.08, fades: 0.22 };
const RECOIL = 20;
/** Row of `animpath`: light around a unit that comes back to life. */
const REVIVAL = 50006;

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
  /** Of the blow that it takes; none of one that misses, or of a blessing. */
  weight: Weight | undefined;
  /** It is coming back to life. */
  _needRelive = false;
  _stateMachine: { state: UnitState } = { state: 'F' };
  /** What follows the way that it goes. */
  _pathCFunc: (() => void) | undefined;

  abstract play(clip?: string, kind?: number): void;
  abstract _move(): void;
  abstract _free(): void;
  abstract _attack(): void;

  /** Is seen so far ahead of its place, and above it: its place stays the one that reports and tables know. */
  standBeside(ahead: number, above: number): void {
    const { node, _shadowNode, beside } = this;
    this.beside = { x: (this.ahead * ahead) / node.scaleX, y: above / node.scaleY };
    _shadowNode?.setPosition(_shadowNode.x + this.beside.x - beside.x, _shadowNode.y + this.beside.y - beside.y);
    this.straighten();
    this._posChange();
  }

  /** So high over its feet, by the size of its figure. */
  protected over(height: number): Point {
    const { x, y } = this.spot;
    return { x, y: y + height * this.node.scaleY };
  }

  /** To which side it looks. */
  protected get ahead(): number {
    return this._exchangeSide === Side.enemy ? -1 : 1;
  }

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
    this.straighten();
    this.node.stopAllActions();
    this._reliveAct();
  }

  /** Ends its way. */
  stop(): void {}

  // ---- how it shows

  _beattack(): void {
    this.play(Act.hit, AnimaType.BEATTACK);
    this.shining();
    const { recoil = 0, halt = 0 } = this.weight ?? {};
    this.swing((home, ahead) => stagger(home, ahead, recoil, halt, this.batSpeed));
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
    animaNode.stopAllActions();
    animaNode.color = BEATEN.color;
    animaNode.runAction(sequence(delay(BEATEN.full), tintTo(BEATEN.fades, WHITE)));
  }

  _die(): void {
    this.isDie = true;
    this.play(Act.die, AnimaType.DIE);
    const { recoil = 0, halt = 0 } = this.weight ?? {};
    this.swing((home, ahead) => fling(home, ahead, recoil, halt, this.batSpeed));
    kivra.SkillMgr.playAddSkiiAction(FALL, this.spot, { side: this._exchangeSide });
    this.node.runAction(sequence(delay(0.6), blink(0.4, 2), fadeOut(0.4)));
  }

  _reliveAct(): void {
    const { node } = this;
    const riseAgain = () => {
      const light = kivra.ResMgr.createAnimById(REVIVAL, 1, undefined, 0, 2 * this.batSpeed);
      light.setPosition(this.beside.x, this.beside.y);
      node.addChild(light);
      this._needRelive = false;
      this.play();
    };
    node.opacity = OPAQUE;
    node.runAction(sequence(blink(0.16, 2), call(riseAgain)));
  }

  /** Leans back from a blow that misses. */
  _playDodgeAction(): void {
    const pace = this.batSpeed;
    this.swing((_home, ahead) =>
      sequence(moveBy(0.15 / pace, -ahead * RECOIL, 0), moveBy(0.05 / pace, ahead * RECOIL, 0)),
    );
  }

  /** Throws itself into a blow, or lets an arrow go. */
  protected strikeOut(isNear: boolean): void {
    this.swing((home, ahead) => (isNear ? lunge : kick)(home, ahead, this.batSpeed));
  }

  /** Its side has won. */
  cheer(): void {
    this.play(Act.cheer);
    this.swing(home => rejoice(home, (this.pos % 3) * 0.06));
  }

  /** Moves the figure about its place, where it comes from any other motion. */
  private swing(motion: (home: Point, ahead: number) => Action): void {
    this.straighten();
    this.rotateNode?.runAction(motion(this.home, this.ahead));
  }

  /** Upright on its place. */
  protected straighten(): void {
    const { rotateNode } = this;
    if (!rotateNode) return;
    rotateNode.stopAllActions();
    rotateNode.setPosition(this.home.x, this.home.y);
    rotateNode.rotation = 0;
  }

  override cleanAndInit(): void {
    this.animaNode?.stopAllActions();
    super.cleanAndInit();
    this.straighten();
  }
}
