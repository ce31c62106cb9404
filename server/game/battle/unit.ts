import type { Common } from '../../../content/made/messages';
import { Attribute, WHOLE } from '../../../content/rules/attributes';
import { type Buff, BuffType, dispelled, isLasting } from './buffs';
import type { Fighter } from './fighter';

/** With this much energy the ultimate skill is ready. */
const FULL_ENERGY = 500;

/** What a fighter has that does not say otherwise. */
const USUAL: Record<number, number> = {
  [Attribute.Hit]: WHOLE,
  [Attribute.Body]: 90,
  [Attribute.Energy]: 50,
  [Attribute.BackEnergy]: 20,
  [Attribute.CritDamage]: WHOLE / 2,
};

/** A fighter in the middle of a battle. */
export class Unit {
  readonly totalHp: number;
  hp: number;
  energy: number;
  /** What kept off the last harm, or a part of it, until that has been told. */
  protection: BuffType | undefined;
  private buffs: Buff[] = [];

  constructor(
    readonly fighter: Fighter,
    readonly side: number,
  ) {
    this.totalHp = Math.floor(this.value(Attribute.HitPoints));
    this.hp = Math.min(fighter.hp ?? this.totalHp, this.totalHp);
    this.energy = fighter.energy ?? this.whole(Attribute.Energy);
  }

  get pos(): number {
    return this.fighter.pos;
  }

  get place(): Common.SidePos {
    return { side: this.side, pos: this.pos };
  }

  get isAlive(): boolean {
    return this.hp > 0;
  }

  /** Soldiers have no job. */
  get isHero(): boolean {
    return this.fighter.look.job > 0;
  }

  value(attribute: Attribute): number {
    return this.fighter.attributes[attribute] ?? USUAL[attribute] ?? 0;
  }

  /** As a part of the whole. */
  rate(attribute: Attribute): number {
    return this.value(attribute) / WHOLE;
  }

  get attack(): number {
    return this.value(Attribute.Attack) * (1 + this.share(BuffType.Cheer) - this.share(BuffType.Gloom));
  }

  defence(isMagic: boolean): number {
    return this.value(isMagic ? Attribute.MagicDefence : Attribute.Defence) * (1 - this.share(BuffType.Exposed));
  }

  private share(type: BuffType): number {
    return (this.find(type)?.value ?? 0) / WHOLE;
  }

  // ---- energy: the client counts along, in whole numbers

  private whole(attribute: Attribute): number {
    return Math.floor(this.value(attribute));
  }

  get isCharged(): boolean {
    return this.energy >= FULL_ENERGY;
  }

  charge(amount = this.whole(Attribute.BackEnergy)): void {
    this.energy = Math.max(0, Math.min(FULL_ENERGY, this.energy) + amount);
  }

  // ---- hit points

  heal(amount: number): void {
    this.hp = Math.min(this.totalHp, this.hp + Math.round(amount));
  }

  /** Loses hit points, as far as no shield takes the harm. */
  hurt(amount: number): void {
    const shield = this.find(BuffType.Shield);
    const kept = Math.min(shield?.value ?? 0, amount);
    this.hp -= Math.round(amount - kept);
    if (shield) this.wear(shield, kept);
  }

  /** Takes a blow, unless a guard keeps it off. Gives the hit points that it loses by it. */
  suffer(damage: number): number {
    const { hp } = this;
    const guard = this.find(BuffType.Guard);
    if (guard) this.wear(guard, 1);
    else this.hurt(damage);
    return hp - Math.max(0, this.hp);
  }

  private wear(protection: Buff, amount: number): void {
    this.protection = protection.type;
    protection.value -= amount;
    if (protection.value <= 0) this.end(protection.type);
  }

  // ---- buffs: one of each type

  find(type: BuffType): Buff | undefined {
    return this.buffs.find(buff => buff.type === type);
  }

  end(...types: number[]): void {
    this.buffs = this.buffs.filter(({ type }) => !types.includes(type));
  }

  take(buff: Buff): void {
    if (buff.type === BuffType.EnergyLoss) this.charge(-buff.value);
    if (buff.type === BuffType.Dispel) this.end(...dispelled(buff));
    this.end(buff.type);
    if (isLasting(buff)) this.buffs.push({ ...buff });
  }

  forget(second: number): void {
    this.buffs = this.buffs.filter(({ until }) => until >= second);
  }

  begin(): Common.Begin {
    const { hp, totalHp, energy } = this;
    const recover = this.whole(Attribute.BackEnergy);
    return { ...this.place, hp, totalHp, energy, totalEnergy: FULL_ENERGY, recover };
  }
}
