import { Attribute } from '../../../content/rules/attributes';
import type { Unit } from './unit';

const STRATEGIST = 4;
/** No two blows are alike: so much more or less. */
const SPREAD = 0.05;
/** What comes through when the target parries. */
const BLOCKED = 0.5;

interface Blow {
  damage: number;
  isCritical: boolean;
  isBlocked: boolean;
}

/** How a blow goes; nothing when the target dodges it. */
export function blow(
  attacker: Unit,
  target: Unit,
  rate: number,
  isUltimate: boolean,
  random: () => number,
): Blow | undefined {
  if (random() >= attacker.rate(Attribute.Hit) - target.rate(Attribute.Dodge)) return undefined;
  const isCritical = random() < attacker.rate(Attribute.Crit) - target.rate(Attribute.Toughness);
  const block = target.rate(Attribute.Block) - attacker.rate(Attribute.BlockBreak);
  const isBlocked = block > 0 && random() < block;
  const { attack } = attacker;
  const isMagic = attacker.fighter.look.job === STRATEGIST;
  const defence = target.defence(isMagic);
  const factors = [
    rate,
    // as much defence as attack halves a blow
    attack / (attack + defence || 1),
    1 + attacker.rate(Attribute.DamageUp) - target.rate(Attribute.DamageDown) + amongHeroes(attacker, target),
    isUltimate ? 1 + attacker.rate(Attribute.SkillUp) - target.rate(Attribute.SkillResist) : 1,
    isCritical ? 1 + attacker.rate(Attribute.CritDamage) : 1,
    isBlocked ? BLOCKED : 1,
    1 + SPREAD * (2 * random() - 1),
  ];
  const damage = factors.reduce((product, factor) => product * Math.max(0, factor), attack);
  return { damage: Math.max(1, Math.round(damage)), isCritical, isBlocked };
}

/** What counts only against a hero, or when one strikes. */
function amongHeroes(attacker: Unit, target: Unit): number {
  const more = target.isHero ? attacker.rate(Attribute.HeroDamageUp) : 0;
  const less = attacker.isHero ? target.rate(Attribute.HeroDamageDown) : 0;
  return more - less;
}
