import type { NPCRow } from '../../../content/tables/city/city.rows';
import type { ImageRow } from '../../../content/tables/common/basis.rows';
import { call, type Label, moveTo, type Node, type Point, register, sequence } from '../../engine';
import { characterOf } from '../../helpers/things/figures';
import { Config } from '../../tables/config';
import { Act } from '../acts';
import { entity_base } from '../entity_base';
import type { MapObject, map_entity } from './map_entity';

const [RIGHT, LEFT] = [2, 6];
const USUAL_SCALE = 200;
/** Its size on maps, as a part of that on the stage. */
const ON_MAPS = 0.6;
/** A figure this near to a point, on both axes, is there. */
const NEAR = 5;
/** A stroller needs as many seconds for each way as its speed goes into this. */
const STROLL = 500;
const [IN_SHADE, IN_LIGHT] = [120, 255];

/** Somebody who walks on a map: the own figure where it is sent, a stroller to and fro. */
export class entity_cityPlayer extends entity_base implements MapObject {
  ndTalk!: Node;
  txtDes!: Label;
  /** Pixels a second. */
  RUNSPEED = 400;
  /** Makes it a stroller. */
  npcCfg: NPCRow | undefined;

  mapId?: number;
  _mapCp?: map_entity;
  isMainRole = false;
  /** Has stopped, and not yet set out again. */
  _mapCanMove = false;
  /** Free or moving. */
  _stateMachine: { state: 'F' | 'M' } = { state: 'F' };

  private _path: Point[] | undefined;
  /** Where it is going: each step is finished before another way begins. */
  private _nextStep: Point | undefined;
  private _pathCFunc: (() => void) | undefined;
  private _cardPath = '';
  private act: string = Act.stand;
  private _talkDes: string[] = [];
  private _talkIdx = 0;
  private _speakCd = 0;

  override onLoad(): void {
    super.onLoad();
    if (this.npcCfg) this._runNpc(this.npcCfg);
    else {
      this._setDefaultCardPath();
      this.followState(() => this._setDefaultCardPath(), 'MsgWardrobeUpdate');
    }
  }

  override update(dt: number): void {
    super.update(dt);
    if (this._stateMachine.state === 'M') this._updateMoveStep(dt);
    if (this._speakCd) this._updateDes(dt);
    this.updateShadow(!!this._mapCp?.isShadow(this.node));
  }

  // ---- looks

  _setDefaultCardPath(): void {
    const { roleData } = kivra.NewStore.getData('roleInfo');
    const model = characterOf(roleData ?? {}, kivra.NewStore.getData('wardrobeInfo').currentDress);
    if (model) this.dress({ model });
  }

  protected dress({ model, scale = USUAL_SCALE, overturn, location, hideshadow }: ImageRow): void {
    this._cardPath = `art/role/${model}/`;
    this._overturn = !!overturn;
    this._posY = location?.[1] ?? 0;
    this._hideShadow = !!hideshadow;
    this.setAnimScale(scale * ON_MAPS);
    this.updateDiretion(RIGHT, true, true);
    this.play();
  }

  play(): void {
    this.playAnima(this._cardPath);
  }

  /** Mirroring alone shows where it faces. */
  override _getAnimPath(): string {
    return this._animaPath + this.act;
  }

  updateShadow(inShade: boolean): void {
    this.node.opacity = inShade ? IN_SHADE : IN_LIGHT;
  }

  // ---- walking

  /** The callback follows when it has arrived, or has stopped because no way leads there. */
  moveTo(target: Point, arrived?: () => void, hideMarks = false): void {
    this._path = undefined;
    this._pathCFunc = undefined;
    if (!this._mapCp) {
      arrived?.();
      return;
    }
    const points = this._mapCp.getPath(this.node, target, hideMarks);
    if (!points) return;
    this._pathCFunc = arrived;
    this.moveByPath(points);
  }

  moveByPath(points: Point[]): void {
    this._path = points;
    this.move();
  }

  move(): void {
    this._mapCanMove = false;
    this.enter('M', Act.walk);
  }

  free(): void {
    this.enter('F', Act.stand);
  }

  private enter(state: 'F' | 'M', act: string): void {
    if (state === this._stateMachine.state) return;
    this._stateMachine.state = state;
    this.act = act;
    this.play();
  }

  stop(): void {
    const arrived = this._pathCFunc;
    this._pathCFunc = undefined;
    this._path = undefined;
    this._mapCanMove = true;
    if (this.isMainRole) this._mapCp?.cleanAllWay();
    this.free();
    arrived?.();
  }

  private _updateMoveStep(dt: number): void {
    const { node } = this;
    if (!this._nextStep || isNear(node, this._nextStep)) {
      this._nextStep = this._path?.shift();
      if (!this._nextStep) {
        this.stop();
        return;
      }
      this.updateDiretion(this._mapCp!.calculateDirection(node, this._nextStep));
    }
    const { x, y } = this._nextStep;
    const distance = Math.hypot(x - node.x, y - node.y);
    const share = distance ? Math.min(1, (this.RUNSPEED * dt) / distance) : 1;
    node.setPosition(node.x + (x - node.x) * share, node.y + (y - node.y) * share);
  }

  // ---- strolling

  private _runNpc({ image, tips = '', speakFrequency = 0, pos = [], speed }: NPCRow): void {
    this._talkDes = tips.split('|');
    this.txtDes.string = this._talkDes[0];
    this.ndTalk.active = !!tips;
    this._speakCd = speakFrequency;
    this.RUNSPEED = speed ?? this.RUNSPEED;
    this.act = Act.walk;
    if (image) this.dress(Config('image')?.[image] ?? {});
    else this._setDefaultCardPath();
    const [start, end] = pos;
    if (start && end) this._repeateRun(end, start);
  }

  private _repeateRun(to: PlaceOf, from: PlaceOf): void {
    const [x, y] = to;
    this.updateDiretion(x > this.node.x ? RIGHT : LEFT);
    const next = call(() => this._repeateRun(from, to));
    this.node.runAction(sequence(moveTo(STROLL / this.RUNSPEED, x, y), next));
  }

  private _updateDes(dt: number): void {
    this._speakCd -= dt;
    if (this._speakCd > 0) return;
    this._speakCd = this.npcCfg?.speakFrequency ?? 0;
    this._talkIdx = (this._talkIdx + 1) % this._talkDes.length;
    this.txtDes.string = this._talkDes[this._talkIdx];
  }
}

type PlaceOf = readonly [x: number, y: number];

const isNear = (a: Point, b: Point) => Math.abs(a.x - b.x) <= NEAR && Math.abs(a.y - b.y) <= NEAR;

register(entity_cityPlayer);
