import { Attribute, type Gains } from '../content/rules/attributes';

/** For `strengthen`: whoever is given this wins every battle. */
export const MIGHT: Gains = [
  [Attribute.HitPoints, 100_000_000],
  [Attribute.Attack, 10_000_000],
];
