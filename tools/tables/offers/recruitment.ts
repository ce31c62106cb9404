import { heroesOf } from '../goods';
import { currency } from '../rows';

const [GOLD, RECRUIT_ORDER] = [1, 1019];
const PRICE = 100;

/** From green to red, in percent. */
const chances = [
  [6, 0.5],
  [5, 4.5],
  [4, 25],
  [3, 40],
  [2, 30],
];

export const draw = {
  1: { consume: currency(GOLD, PRICE), point: 1, superitem: RECRUIT_ORDER, chances },
  2: { consume: currency(GOLD, 10 * PRICE), point: 10 },
};

/** The best come first. */
export const drawshow = chances.flatMap(([quality]) => heroesOf(quality).map(card => ({ card })));
