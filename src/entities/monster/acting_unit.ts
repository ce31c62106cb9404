import { type Action, blink, call, delay, fadeOut, moveBy, OPAQUE, type Point, sequence, WHITE } from '../../engine';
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

const BEATEN_COLOR = 0xf13d3d;
const BEATEN_SECONDS = 0.3;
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

  /** Steps forward out of its column, so that it hides nobody. */
  stepOut(way: number): void {
    const { node, rotateNode, _shadowNode } = this;
    const change = (this.ahead * way) / node.scaleX - this._posX;
    this._posX += change;
    for (const part of [rotateNode, _shadowNode]) if (part) part.x += change;
  }

  /** Where its figure stands. */
  get spot(): Point {
    const { x, y, scaleX } = this.node;
    return { x: x + this._posX * scaleX, y };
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
    const { recoil = 0, stop = 0 } = this.weight ?? {};
    this.swing((home, ahead) => stagger(home, ahead, recoil, stop, this.batSpeed));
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
    const { recoil = 0, stop = 0 } = this.weight ?? {};
    this.swing((home, ahead) => fling(home, ahead, recoil, stop, this.batSpeed));
    kivra.SkillMgr.playAddSkiiAction(FALL, this.spot, { side: this._exchangeSide });
    this.node.runAction(sequence(delay(0.6), blink(0.4, 2), fadeOut(0.4)));
  }

  _reliveAct(): void {
    const { node } = this;
    const riseAgain = () => {
      const light = kivra.ResMgr.createAnimById(REVIVAL, 1, undefined, 0, 2 * this.batSpeed);
      light.x = this._posX;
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
    this.rotateNode?.runAction(motion({ x: this._posX, y: this._posY }, this.ahead));
  }

  /** Upright on its place. */
  protected straighten(): void {
    const { rotateNode } = this;
    if (!rotateNode) return;
    rotateNode.stopAllActions();
    rotateNode.setPosition(this._posX, this._posY);
    rotateNode.rotation = 0;
  }

  override cleanAndInit(): void {
    super.cleanAndInit();
    this.straighten();
  }
}
