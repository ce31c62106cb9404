import type { Common } from '../../../content/made/messages';
import { Attribute } from '../../../content/rules/attributes';
import { shuffled } from '../../world/random';
import { blow } from './blow';
import { BLOCKED, BuffType, buffEntry, CRITICAL, DODGED, isControl, makeBuff, WOUNDS } from './buffs';
import { reached } from './reach';
import { type Skill, skill } from './skills';
import type { Unit } from './unit';

/** How the client acts out what happens. */
const [IN_PLACE, ATTACK, WAIT] = [1, 2, 3];

/** After so many rounds of a wave blows grow heavier with each further one, so that no fight drags on. */
const CALM_ROUNDS = 4;
const FURY = 0.25;

/** Two sides that take turns, and the record of what they do. */
export class Battle {
  private enemies: readonly Unit[] = [];
  /** Attacks and waits so far. */
  private second = 0;
  /** How much heavier blows have grown. */
  private fury = 1;
  private readonly actions: Common.Action[] = [];

  constructor(
    private readonly own: readonly Unit[],
    private readonly random: () => number,
  ) {}

  /** The next enemies take the place of the fallen. */
  face(enemies: readonly Unit[]): void {
    this.enemies = enemies;
  }

  get isWon(): boolean {
    return !this.enemies.some(({ isAlive }) => isAlive);
  }

  get isOver(): boolean {
    return this.isWon || !this.own.some(({ isAlive }) => isAlive);
  }

  private get living(): Unit[] {
    return [...this.own, ...this.enemies].filter(({ isAlive }) => isAlive);
  }

  /** Everybody's turn once, the nimble first, those alike in any order. Rounds count from 1 with each wave. */
  round(count: number): Common.Action[] {
    this.fury = 1 + FURY * Math.max(0, count - CALM_ROUNDS);
    const speed = (unit: Unit) => unit.value(Attribute.Body);
    const order = shuffled(this.living, this.random).sort((a, b) => speed(b) - speed(a));
    for (const unit of order) if (!this.isOver && unit.isAlive) this.turn(unit);
    return this.actions.splice(0);
  }

  private turn(unit: Unit): void {
    unit.forget(this.second);
    this.bleed(unit);
    if (!unit.isAlive) return;
    this.second++;
    if (unit.find(BuffType.Stun)) {
      unit.end(BuffType.Stun);
      this.record(WAIT, 0, unit, []);
    } else this.act(unit);
    for (const each of this.living) each.charge();
  }

  private bleed(unit: Unit): void {
    for (const type of WOUNDS) {
      const wound = unit.find(type);
      if (!wound || !unit.isAlive) continue;
      unit.hurt(wound.value);
      this.record(IN_PLACE, type, unit, [entryOf(unit)]);
      this.tellProtection([unit]);
    }
  }

  private act(unit: Unit): void {
    const isUltimate = unit.isCharged && !unit.find(BuffType.Silence);
    const used = skill(unit.fighter.skills[isUltimate ? 0 : 1]);
    if (isUltimate) unit.energy = 0;
    const [friends, foes] = this.own.includes(unit) ? [this.own, this.enemies] : [this.enemies, this.own];
    const targets = reached(used.reach, unit.pos, used.isForFriends ? friends : foes);
    const { hp } = unit;
    const entries = targets.map(target => this.use(used, unit, target, isUltimate));
    if (used.ownBuffs.length || (!used.isForFriends && unit.hp !== hp)) {
      entries.push({ ...entryOf(unit), buffList: this.giveBuffs(used.ownBuffs, used, unit, unit) });
    }
    this.record(ATTACK, used.id, unit, entries);
    this.tellProtection([...new Set([...targets, unit])]);
  }

  /** What kept harm off shows after it, on those who are still alive. */
  private tellProtection(units: readonly Unit[]): void {
    for (const type of [BuffType.Shield, BuffType.Guard]) {
      const kept = units.filter(({ isAlive, protection }) => isAlive && protection === type);
      if (kept.length) this.record(IN_PLACE, type, kept[0], kept.map(entryOf));
    }
    for (const unit of units) unit.protection = undefined;
  }

  /** Gives the target's entry in the report. */
  private use(used: Skill, unit: Unit, target: Unit, isUltimate: boolean): Common.Target {
    const marks: Common.BuffMark[] = [];
    const better = 1 + unit.rate(Attribute.HealingUp) + target.rate(Attribute.HealedUp);
    if (used.heals) target.heal(unit.attack * used.rate * better);
    else if (!used.isForFriends) {
      const hit = blow(unit, target, used.rate * this.fury, isUltimate, this.random);
      if (!hit) return { ...entryOf(target), buffList: [DODGED] };
      repay(unit, target, target.suffer(hit.damage));
      if (hit.isCritical) marks.push(CRITICAL);
      if (hit.isBlocked) marks.push(BLOCKED);
    }
    if (target.isAlive) marks.push(...this.giveBuffs(used.buffs, used, unit, target));
    return { ...entryOf(target), buffList: marks };
  }

  private giveBuffs(ids: readonly number[], { rate }: Skill, giver: Unit, bearer: Unit): Common.BuffMark[] {
    return ids.flatMap(id => {
      const buff = makeBuff(id, giver.attack, rate, this.second, this.living.length);
      if (isControl(buff) && this.isResisted(giver, bearer)) return [];
      bearer.take(buff);
      return [buffEntry(buff)];
    });
  }

  private isResisted(giver: Unit, bearer: Unit): boolean {
    const chance = bearer.rate(Attribute.ControlResist) - giver.rate(Attribute.Control);
    return chance > 0 && this.random() < chance;
  }

  private record(originType: number, id: number, actor: Unit, tarSidePos: Common.Target[]): void {
    this.actions.push({ id, originType, oriSidePos: [actor.place], tarSidePos });
  }
}

/** Whoever strikes gains by the harm done, or hurts itself; nobody dies of that. */
function repay(unit: Unit, target: Unit, harm: number): void {
  unit.heal(harm * unit.rate(Attribute.Drain));
  const pain = Math.min(harm * target.rate(Attribute.Thorns), unit.hp - 1);
  if (pain > 0) unit.hurt(pain);
}

const entryOf = (unit: Unit): Common.Target => ({ ...unit.place, value: unit.hp });
