import { type Action, type Component, call, moveTo, OPAQUE, type Point, sequence } from '../engine';
import { Side } from '../global/battle';
import { Config } from '../tables/config';
import { Act } from './acts';
import { monster } from './monster';

const RIGHT = 2;
const LEFT = 6;

const USUAL_SCALE = 200;
const WALK_SECONDS = 0.2;
/** Degrees that it leans forward as it runs. */
const LEAN = 8;

/** A unit with the figure of a hero or a monster: it faces right or left, acts, and walks in straight lines. */
export abstract class role_figure extends monster {
  /** Name of the model. */
  _cardPath: string | null = null;
  _actPath = '';
  _defaultAct: string = Act.stand;
  private marching = false;

  /** The view on which it walks. */
  _mapCp: Component | undefined;
  _moveActon: Action | undefined;
  /** The unit is free once it has arrived. */
  _moveEnd = false;

  /** Dresses the figure as its row of `image` says. `applyLineup`: also places the unit itself. */
  addWeapon(applyLineup = false): void {
    const { scale = USUAL_SCALE, overturn, location, hideshadow, lineup } = Config('image')?.[this._modelId] ?? {};
    this._overturn = !!overturn;
    this._posY = location?.[1] ?? 0;
    // the large figures are drawn with theirs
    this._hideShadow = !!hideshadow || this._defaultAct === Act.pose;
    if (applyLineup) {
      const [percent, y] = lineup ?? [100, 0];
      this.setNodeScale(percent);
      this.node.y = y;
    }
    this.setAnimScale(scale);
    this.updateDiretion(this._exchangeSide === Side.enemy ? LEFT : RIGHT, true, true);
    this.play(this._defaultAct);
  }

  // ---- clips

  play(clip: string = Act.stand, kind?: number): void {
    this._actPath = clip === Act.stand && this.marching ? Act.walk : clip;
    this.playAnima(`art/role/${this._cardPath}/`, kind);
  }

  /** Mirroring alone shows where it faces. */
  override _getAnimPath(): string {
    return this._animaPath + this._actPath;
  }

  /** While the ground passes under it, it walks where it stands. */
  setMarching(on: boolean): void {
    if (on === this.marching) return;
    this.marching = on;
    if (this._actPath === (on ? Act.stand : Act.walk)) this.play();
  }

  // ---- walking

  /** Every way takes the same time. */
  getMoveTime(_point: Point): number {
    return WALK_SECONDS / this.batSpeed;
  }

  moveBackPos(arrived?: () => void): void {
    this.moveTo(this.beginPos, false, arrived);
  }

  /** A new way takes the place of the one under way, whose end nobody hears of. */
  moveTo(point: Point, freeAtEnd = false, arrived?: () => void): void {
    this._pathCFunc = undefined;
    if (this._moveActon) {
      this.endWalk();
      if (this._needRelive) this._reliveAct();
      this.node.opacity = OPAQUE;
    }
    if (!this._mapCp) {
      arrived?.();
      return;
    }
    this._pathCFunc = arrived;
    this._moveEnd = freeAtEnd;
    const way = moveTo(this.getMoveTime(point), point.x, point.y);
    this._moveActon = this.node.runAction(
      sequence(
        way,
        call(() => this._finishAction()),
      ),
    );
    this.move();
    this.play(Act.walk);
    if (this.rotateNode) this.rotateNode.rotation = LEAN * Math.sign(Math.round(point.x - this.node.x));
  }

  _finishAction(): void {
    this._moveActon = undefined;
    this.straighten();
    if (this._moveEnd) this.stop();
    else this.play();
    this._pathCFunc?.();
  }

  private endWalk(): void {
    this.node.stopAllActions();
    this._moveActon = undefined;
  }

  override stop(): void {
    if (this._moveEnd) this.free();
  }

  override _move(): void {
    this.play();
  }

  override _free(): void {
    if (this._moveActon) this.endWalk();
    this.play();
  }
}
