/*
 * Puts six heroes opposite six enemies and lets buttons make them turn, walk, strike, take buffs,
 * die and revive. Units come through callbacks of `EntityMgr` and gather in `units`, which the
 * click handlers go through. Whatever needs a fight calls `fight` first, which tells `SkillMgr`
 * both sides and the effect layer. Apart from that, a cursor runs through the ids of the animation
 * table, and `didClickPlay` plays the one it stands on.
 */
import { HERO } from '../../../../content/names';
import { type Label, type Node, type Point, register } from '../../../engine';
import type { entity_newPlayer } from '../../../entities/entity_newPlayer';
import type { BuffEntry } from '../../../mgrs/battle/report';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';

/**
 * The place in this list is the row; a unit's `pos` is that plus one.
 */
const HEROES = [HERO.lvBu, HERO.zhugeLiang, HERO.guanYu, HERO.huangZhong, HERO.xiahouDun, HERO.sunShangxiang];
/**
 * Read by the same row as `HEROES`, so both lists need the same length.
 */
const MONSTERS = [HERO.yellowTurban, HERO.xiliangRider, 10305, 10307, 10309, 10310];
const HIT_POINTS = 1000;
/**
 * Taken from the target's HP with each strike: 1000 becomes 850.
 */
const BLOW = 150;

/** From the middle, and from row to row; every second unit stands before the others. */
const GRID = { x: 130, y: 130, bottom: 40, forward: 48 };
/**
 * How far a unit walks towards the other side before it goes back.
 */
const STEP = 60;
/** Seconds that a buff lasts. */
const BUFF_SECONDS = 8;

/** Every animation that can be played by its id. */
const effectIds = () => Object.keys(Config('animpath') ?? {}).map(Number);

/** Twelve units that do what they are told, and every effect by its id. */
export class kit_units_unit extends view_base {
  ndUnits!: Node;
  ndEffects!: Node;
  lbEffect!: Label;

  /**
   * In the order in which the callbacks deliver them, so look units up by `side` and `pos`, not by
   * index.
   */
  private units: entity_newPlayer[] = [];
  private isTurned = false;
  /**
   * Counts clicks and is never set back; the remainder by the table's length picks the buff.
   */
  private buff = 0;
  private effect = 0;

  /**
   * Levels rise by ten per row, from 1 to 51, and only the first hero is marked as `owner`. The
   * enemies take nothing but their picture from the list.
   */
  override initWidget(): void {
    HEROES.forEach((card, row) => {
      const { name, model, type, quality } = Config('card')?.[card] ?? {};
      this.add(1, row, { imageId: model, name, job: type, quality, lv: 10 * row + 1, owner: !row });
      this.add(2, row, { imageId: MONSTERS[row], name: '来敌', quality: 1 });
    });
    this.choose(0);
  }

  private add(side: number, row: number, imgInfo: object): void {
    // Row 0 stands 130 from the middle at height 40 + 5 * 130 = 690; row 1 stands 130 - 48 = 82
    // from it at 560. Side 1 gets the negative x.
    const aside = GRID.x - (row % 2) * GRID.forward;
    const place: Point = { x: side === 1 ? -aside : aside, y: GRID.bottom + (HEROES.length - 1 - row) * GRID.y };
    const parInfo = { side, pos: row + 1, hp: HIT_POINTS, energy: 100 * row, recover: 100, imgInfo };
    kivra.EntityMgr.createNewPlayer(unit => {
      // Set before the node joins the stage, so the unit has its side, place and data by then.
      // `beginPos` is also where walking starts from.
      Object.assign(unit, { side, pos: row + 1, beginPos: place, _mapCp: this, showSide: true, parInfo });
      unit.setPosition(place);
      this.ndUnits.addChild(unit.node);
      this.units.push(unit);
    });
  }

  private of(side: number): entity_newPlayer[] {
    return this.units.filter(unit => unit.side === side);
  }

  /** A fight without an end: units find each other, and effects have their layer. */
  private fight(): void {
    kivra.SkillMgr._setFightObject(this.of(1), this.of(2));
    kivra.SkillMgr.setRotateNode(this.ndEffects);
  }

  didClickTurn(): void {
    this.isTurned = !this.isTurned;
    // The sides get opposite values: after the first click side 1 has 6 and side 2 has 2, after
    // the second it is the other way round.
    for (const unit of this.units) unit.updateDiretion((unit.side === 1) === this.isTurned ? 6 : 2);
  }

  didClickWalk(): void {
    for (const unit of this.units) {
      const { x, y } = unit.beginPos;
      const there = { x: x + (unit.side === 1 ? STEP : -STEP), y };
      // The target is reckoned from `beginPos`, not from where the unit is, so repeated clicks
      // don't add up: a hero at -130 goes to -70. Half a second after arriving it is sent back.
      unit.moveTo(there, false, () => unit.scheduleOnce(() => unit.moveBackPos(), 0.5));
    }
  }

  /** Each row's units strike each other in turn. */
  didClickHit(): void {
    this.fight();
    const others = this.of(2);
    for (const hero of this.of(1)) {
      // The enemy of the same row; its blow back starts in the callback of the hero's.
      const other = others.find(({ pos }) => pos === hero.pos)!;
      this.strike(hero, other, () => this.strike(other, hero, () => {}));
    }
  }

  private strike(from: entity_newPlayer, to: entity_newPlayer, struck: () => void): void {
    // Looked up by row among the heroes, so an enemy strikes with the skill of the hero it faces.
    const skills = Config('card')?.[HEROES[from.pos - 1]]?.skill ?? [];
    // `value` is the HP left after the blow, not the damage. It is read when the strike begins, so
    // an earlier blow already counts.
    const tarSidePos = [{ side: to.side, pos: to.pos, value: to.HP - BLOW }];
    from.attackEnemy({ id: skills[1], originType: 2, oriSidePos: [], tarSidePos }, to.side, to, struck);
  }

  /** The next one of the table. */
  didClickBuff(): void {
    this.fight();
    const ids = Object.keys(Config('buff') ?? {}).map(Number);
    // One buff per click for all units; after the last id of the table the first comes again.
    const entry: BuffEntry = { id: ids[this.buff++ % ids.length], value: 50, cd: BUFF_SECONDS };
    for (const unit of this.units) unit._addBuffInfo([entry], unit.HP);
  }

  didClickDie(): void {
    this.fight();
    for (const unit of this.units) unit.changeHp(0);
  }

  didClickRevive(): void {
    for (const unit of this.units) {
      unit.relive();
      unit.recoverHP();
    }
  }

  // ---- effects

  didClickBack(): void {
    this.choose(this.effect - 1);
  }

  didClickOn(): void {
    this.choose(this.effect + 1);
  }

  private choose(place: number): void {
    const ids = effectIds();
    // Adding the length first keeps the step back from 0 in range: with 5 ids, -1 becomes 4.
    this.effect = (place + ids.length) % ids.length;
    this.lbEffect.string = `${ids[this.effect]}`;
  }

  didClickPlay(): void {
    const effect = kivra.ResMgr.createAnimById(effectIds()[this.effect], 1);
    // 40 + 6 * 130 / 2 = 430, about halfway up the rows.
    effect.y = GRID.bottom + (HEROES.length * GRID.y) / 2;
    this.ndUnits.addChild(effect, Number.MAX_SAFE_INTEGER);
  }
}

register(kit_units_unit);
