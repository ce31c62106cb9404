import { SETTING } from '../../../content/names';
import {
  type Action,
  call,
  delay,
  fadeOut,
  moveBy,
  moveTo,
  Node,
  OPAQUE,
  type Point,
  parallel,
  scaleTo,
  sequence,
} from '../../engine';
import { type FloatLook, Side } from '../../global/battle';
import type { ScriptOf } from '../../global/view_names';
import { Config } from '../../tables/config';
import { setting } from '../../tables/setting';
import { isGreat, isUltimate } from './skills';

type Floating = ScriptOf<'lay_sprite_unit'>;

interface EffectOptions {
  /** Side of the screen that it belongs to. */
  side: number;
  isMirrored?: boolean;
  /** Against the one that was drawn. */
  size?: number;
  /** It goes on until its node is destroyed. */
  loops?: boolean;
  /** Where to add it, if not to the layer of all effects. */
  parent?: Node;
  /** Where it flies, and ends. */
  flyTo?: Point;
}

const LAYER_Z = 99;
/** Units are placed by their feet, effects are drawn around the middle of a figure. */
const MIDDLE = 50;
const USUAL_PERCENT = 70;
const RISE = 40;
/** A number grows beyond its size, and falls back to it. */
const LEAP = { from: 0.5, over: 1.4, up: 0.07, down: 0.1 };
/** Speeds in tables are in ten-thousandths. */
const FULL_SPEED = 10000;
/** Over the name of whom it is about: the bars stay in sight. */
const BANNER = { x: 120, y: 60, seconds: 1 };
/** A great skill is named below all fighters. */
const GREAT_NAME = -98;

/**
 * Shows what goes with the blows of a battle: effects, numbers, words and banners, on a layer over all units.
 * Each stands at a unit's place, or beside it. The round player hands these functions on as they are.
 */
export class BattleEffects {
  /** Speed of all that starts from now on. */
  _nowSpeed = 1;
  /** So many times as long takes a moment that is to be seen well. */
  slowness = 1;
  private rotateNode: Node | undefined;
  /** What lies on the ground. */
  private groundNode: Node | undefined;
  /** Numbers and words that have gone, for the next ones: a fight shows hundreds. */
  private readonly spare: Floating[] = [];

  get pace(): number {
    return this._nowSpeed / this.slowness;
  }

  /** From now on all is shown in there, and below those who stand in `field`. */
  readonly begin = (parent: Node, field = parent): void => {
    this.end();
    this.rotateNode = new Node('rotate');
    parent.addChild(this.rotateNode, LAYER_Z);
    this.groundNode = new Node('ground');
    field.addChild(this.groundNode);
  };

  /** Takes away all that is shown. */
  readonly end = (): void => {
    this.rotateNode?.destroy();
    this.rotateNode = undefined;
    this.groundNode?.destroy();
    this.groundNode = undefined;
  };

  /** Plays a row of `action`. */
  readonly play = (id: number | undefined, at: Point, options: EffectOptions): Node | undefined => {
    const row = id ? Config('action')?.[id] : undefined;
    const parent = options.parent ?? (row?.ground ? this.groundNode : this.rotateNode);
    if (!row || !parent?.isValid) return undefined;
    const { side, isMirrored, size = 1, loops, flyTo } = options;
    const speed = ((row.speed ?? FULL_SPEED) / FULL_SPEED) * this.pace;
    const effect = kivra.ResMgr.createAnimById(row.id, loops || flyTo ? undefined : 1, undefined, undefined, speed);
    const [dx, dy] = row.deviation ?? [0, 0];
    effect.setPosition(at.x + (side === Side.own ? dx : -dx), at.y + MIDDLE + dy);
    effect.setScale(effect.scaleX * (isMirrored ? -size : size), effect.scaleY * size);
    parent.addChild(effect);
    if (row.sound && isSeen(this.rotateNode)) kivra.SoundMgr.playMusicByPath(row.sound);
    if (flyTo) {
      effect.rotation = fall(at, flyTo);
      effect.runAction(sequence(moveTo(0.1 / this.pace, flyTo.x, flyTo.y + MIDDLE), goes));
    }
    return effect;
  };

  /** A number that leaps up, after a word if there is one. */
  readonly showNumber = (number: number, look: FloatLook, word: string | undefined, at: Point, size = 1): void => {
    this.float(at, unit => {
      unit.setLaySp(number, look, word);
      this.leap(unit.node, size);
      this.rise(unit);
    });
  };

  /** A word that floats up, or one that fades where it stands. */
  readonly showWord = (word: string, at: Point, fades = false): void => {
    this.float(at, unit => {
      unit.setLaySp(0, 'damage', word);
      if (fades) unit.node.runAction(sequence(delay(0.5 / this.pace), fadeOut(1 / this.pace), this.putAside(unit)));
      else this.rise(unit);
    });
  };

  private float(at: Point, begin: (unit: Floating) => void): void {
    if (!this.rotateNode) return;
    const show = (unit: Floating) => {
      unit.node.scale = setting(SETTING.floatScale, USUAL_PERCENT) / 100;
      unit.node.opacity = OPAQUE;
      if (this.place(unit.node, at)) begin(unit);
    };
    const unit = this.spare.pop();
    if (unit) show(unit);
    else kivra.EntityMgr.createUnitEntity('lay_sprite_unit', show);
  }

  private putAside(unit: Floating): Action {
    return call(node => {
      node.parent = null;
      this.spare.push(unit);
    });
  }

  /** Adds what has been loaded, unless the layer has gone meanwhile. */
  private place(node: Node, { x, y }: Point): boolean {
    if (!this.rotateNode?.isValid) {
      node.destroy();
      return false;
    }
    node.setPosition(x, y + MIDDLE);
    this.rotateNode.addChild(node);
    return true;
  }

  /** The heavier, the larger. */
  private leap(node: Node, size: number): void {
    const full = node.scale * size;
    const [up, down] = [LEAP.up / this.pace, LEAP.down / this.pace];
    node.scale = full * LEAP.from;
    node.runAction(sequence(scaleTo(up, full * LEAP.over), scaleTo(down, full)));
  }

  private rise(unit: Floating): void {
    const seconds = 0.2 / this.pace;
    const away = parallel(moveBy(seconds, 0, RISE), fadeOut(seconds));
    unit.node.runAction(sequence(delay(0.5 / this.pace), away, this.putAside(unit)));
  }

  /** Names a buff that works or an ultimate skill, a great one below everybody; other skills begin in silence. */
  readonly showName = (id: number, isRight: boolean, { x, y }: Point, isBuff: boolean): void => {
    if (!isBuff && !isUltimate(id)) return;
    kivra.EntityMgr.createSkill(id, isRight, isBuff, (_banner, node) => {
      const beside = { x: x + (isRight ? BANNER.x : -BANNER.x), y: y + BANNER.y };
      if (this.place(node, !isBuff && isGreat(id) ? { x, y: y + GREAT_NAME } : beside))
        node.runAction(sequence(delay(BANNER.seconds), goes));
    });
  };
}

/** Degrees that something turns to fly from one place to another: to either side it looks ahead by itself. */
function fall(from: Point, { x, y }: Point): number {
  const angle = (Math.atan2(from.y - y, Math.abs(x - from.x)) * 180) / Math.PI;
  return x < from.x ? -angle : angle;
}

function isSeen(layer: Node | null | undefined): boolean {
  for (let node = layer; node; node = node.parent) if (!node.opacity || !node.active) return false;
  return !!layer;
}

const goes = call(node => node.destroy());
