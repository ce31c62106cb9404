import type { Common } from '../../../content/made/messages';

const IN_PLACE = 1;
const OTHER = 2;

/** Hit points that the attacker took from the other side. */
export function damageDone({ beginInfo = [], robotInfo = [], flowList = [] }: Common.Report): number {
  const waves = [beginInfo.filter(({ side }) => side === OTHER), ...robotInfo.map(({ info = [] }) => info)];
  let left = new Map<number, number>();
  let damage = 0;
  for (const { count, flowList: actions = [] } of flowList) {
    if (count === 1) left = new Map(waves.shift()?.map(({ pos, hp }) => [pos, hp]));
    for (const { side, pos, value } of actions.flatMap(({ tarSidePos = [] }) => tarSidePos)) {
      if (side !== OTHER) continue;
      const now = Math.max(0, value);
      damage += left.get(pos)! - now;
      left.set(pos, now);
    }
  }
  return damage;
}

/** Seconds that a client takes to show it, at its usual speed: one for each attack. */
export function lengthOf({ flowList = [] }: Common.Report): number {
  const actions = flowList.flatMap(({ flowList: each = [] }) => each);
  return actions.filter(({ originType }) => originType !== IN_PLACE).length;
}
