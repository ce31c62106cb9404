import { SETTING } from '../../content/names';
import type { Clip } from '../core/anim/clip';
import { ClipPlayer } from '../core/anim/clip_player';
import { BaseComponent } from '../core/component/base_component';
import { Node, type Point, Sprite, WHITE } from '../engine';
import { AnimaType, EnumDirection } from '../global/animation';
import { setting } from '../tables/setting';

const SHADOW = 'icon_ty';
const SHADOW_Z = -2;
const FIGURE_Z = -1;
/** Draw order at height 0; what stands higher is further away. */
const FRONT = 10_000;

/** Directions go round from up (0) by the right (2), down (4) and the left (6). */
const DOWN = 4;
const ROUND = 8;

const LOAD_DELAY = 0.1;
const STILL_DELAY = 0.06;
/** Seconds after which a clip that never played counts as over. */
const MISSING_SECONDS = 1;
/** Kinds of clips that end; all others begin anew. */
const ENDING: readonly (number | undefined)[] = [AnimaType.ATTACK, AnimaType.BEATTACK, AnimaType.DIE];

/** A figure that faces eight directions and plays the clips of its path, each loaded when it is first wanted. */
export class entity_anim extends BaseComponent {
  // ---- settings of the figure
  /** Its row of `image`. */
  _modelId = 0;
  /** How far its feet stand over the lower edge of its pictures. */
  _posY = 0;
  /** How far from its place it is seen. */
  beside: Point = { x: 0, y: 0 };
  /** Its pictures face left. */
  _overturn = false;
  _hideShadow = false;
  /** Stands still on the first frames of each clip. */
  _stopRun = false;

  // ---- nodes
  /** Carries scale and mirroring. */
  rotateNode: Node | undefined;
  animaNode: Node | undefined;
  _shadowNode: Node | null = null;
  _sprite: Sprite | undefined;
  _animation: ClipPlayer | undefined;

  // ---- state
  _isInitAnim = false;
  _directionIndex = DOWN;
  /** The direction whose clip is drawn: those to the left mirror those to the right. */
  _animDirIndex = DOWN;
  isFlip = false;
  _curAnimaType: number | undefined;
  animScale = 1;
  _show = true;
  _animaPath: string | undefined;
  /** The clip that is wanted now. */
  _playAnimPath = '';
  /** Clips that it holds or waits for: each is counted once, and given back when the figure is cleaned. */
  private readonly _animList = new Set<string>();

  override onLoad(): void {
    if (!this._isInitAnim) this.initAnim();
  }

  override onDestroy(): void {
    super.onDestroy();
    this.cleanAndInit();
  }

  // ---- building and cleaning

  initAnim(): void {
    const { node } = this;
    this._isInitAnim = true;
    this._shadowNode = node.find(SHADOW, 1);
    if (this._shadowNode) this._shadowNode.zIndex = SHADOW_Z;
    if (!this.rotateNode) this.makeFigure();
    this.updateAnima();
    this._posChange();
    node.on('position-changed', this._posChange, this);
    this.setShow(true);
  }

  private makeFigure(): void {
    const rotate = new Node('rotate');
    rotate.setPosition(this.home.x, this.home.y);
    rotate.scale = this.animScale;
    this.node.addChild(rotate, FIGURE_Z);
    const ani = new Node('ani');
    this._sprite = ani.addComponent(Sprite);
    this._animation = ani.addComponent(ClipPlayer);
    rotate.addChild(ani);
    this.rotateNode = rotate;
    this.animaNode = ani;
  }

  /** Where the figure rests, in its node. */
  protected get home(): Point {
    const { x, y } = this.beside;
    return { x, y: y + this._posY };
  }

  /** Where its feet are seen. */
  get spot(): Point {
    const { x, y, scaleX, scaleY } = this.node;
    return { x: x + this.beside.x * scaleX, y: y + this.beside.y * scaleY };
  }

  /** Nearer figures are drawn over those behind them. */
  _posChange(): void {
    if (this.node.y > 0) this.node.zIndex = FRONT - this.spot.y;
  }

  /** Ends everything that runs and gives all clips back. The figure can be dressed anew. */
  cleanAndInit(): void {
    this.unscheduleAll();
    this.clearAllDelayFunc();
    this.removeAnimaClips();
    this.node.off('position-changed', this._posChange, this);
    this._isInitAnim = false;
    if (this.animaNode) this.animaNode.color = WHITE;
  }

  removeAnimaClips(): void {
    this._animaPath = undefined;
    this._directionIndex = DOWN;
    this._animDirIndex = DOWN;
    this.unschedule(this._animFinish);
    this.clearAnimaClips();
  }

  clearAnimaClips(): void {
    this._animation?.stop();
    this._animation?.clips.clear();
    if (this._sprite) this._sprite.spriteFrame = null;
    for (const name of this._animList) kivra.ResMgr.releaseAnima(name);
    this._animList.clear();
  }

  // ---- how it stands

  setPosition({ x, y }: Point): void {
    this.node.setPosition(x, y);
  }

  /** Tells whether that changed anything. */
  setShow(show: boolean): boolean {
    if (show === this._show) return false;
    this._show = show;
    if (this.animaNode) this.animaNode.active = show;
    if (show) this.playAnimation(this._playAnimPath);
    else {
      this._animation?.stop();
      if (this._sprite) this._sprite.spriteFrame = null;
    }
    return true;
  }

  setAnimScale(percent: number): void {
    const { rotateNode, _shadowNode } = this;
    if (!rotateNode) return;
    this.animScale = Math.floor(percent) / 100;
    rotateNode.setPosition(this.home.x, this.home.y);
    rotateNode.scale = this.animScale;
    if (_shadowNode) _shadowNode.active = !this._hideShadow;
  }

  setNodeScale(percent: number): void {
    this.node.scale = Math.floor(percent) / 100;
  }

  /** With `noReplay` the new direction shows with the next clip. */
  updateDiretion(direction: number, noReplay = false, force = false): void {
    if (direction === this._directionIndex && !force) return;
    const isLeft = direction > DOWN;
    this._directionIndex = direction;
    this._animDirIndex = isLeft ? ROUND - direction : direction;
    this.isFlip = isLeft !== this._overturn;
    if (!noReplay) this.updateAnima();
  }

  // ---- clips

  playAnima(path: string): void {
    this._animaPath = path;
    this.updateAnima();
  }

  updateAnima(): void {
    const { _animation: player, _animaPath: path } = this;
    // tables may leave out a model
    if (!player || !path || path.includes('null')) return;
    const name = this._getAnimPath();
    this._playAnimPath = name;
    if (player.clips.has(name)) this.playAnimation(name);
    else this.scheduleOnce(() => this._loadAnim(name), LOAD_DELAY);
  }

  _getAnimPath(): string {
    return this._animaPath + EnumDirection[this._animDirIndex];
  }

  _loadAnim(name: string): void {
    if (this._animList.has(name)) return;
    this._animList.add(name);
    kivra.ResMgr.countAnima(name);
    kivra.ResMgr.getAnimFile(name, ([clip]) => this._loadAnimFinish(clip, name));
  }

  _loadAnimFinish(clip: Clip | undefined, name: string): void {
    // it may have been given back meanwhile
    if (!this._animList.has(name)) return;
    if (!clip) {
      this.scheduleOnce(this._animFinish, MISSING_SECONDS);
      return;
    }
    this._animation?.clips.set(name, { ...clip, name });
    if (name === this._playAnimPath) this.playAnimation(name);
  }

  /** The finish follows after the clip's usual time, however fast it plays. */
  playAnimation(name: string): void {
    const { rotateNode, _animation: player } = this;
    if (!rotateNode || !player) return;
    rotateNode.scaleX = this.isFlip ? -this.animScale : this.animScale;
    const clip = this._show ? player.clips.get(name) : undefined;
    if (clip) {
      const loop = !ENDING.includes(this._curAnimaType);
      if (loop !== clip.loop) player.clips.set(name, { ...clip, loop });
      player.play(name, setting(SETTING.walkingPace, 100) / 100);
    }
    if (this._stopRun) this.scheduleOnce(this.standStill, STILL_DELAY);
    this.scheduleOnce(this._animFinish, clip ? player.duration(name) : MISSING_SECONDS);
  }

  /** Called when a clip is over. */
  _animFinish(): void {}

  private standStill(): void {
    if (this._stopRun) this._animation?.pause();
  }
}
