import { Config } from '../../tables/config';
import { Origin, type RoundRecord } from './report';

const ULTIMATE = 2;

/** An ultimate skill: all stop and look. */
export const isGreat = (skill: number): boolean => Config('skilllevel')?.[skill]?.skilltype === ULTIMATE;

/** Rows of `action` that the skills of a battle will show. */
export function skillEffects(rounds: readonly RoundRecord[] = []): Set<number> {
  const found = new Set<number>();
  for (const { id, originType } of rounds.flatMap(({ flowList = [] }) => flowList)) {
    const skill = originType === Origin.moveAndAttack && Config('skilllevel')?.[id];
    if (!skill) continue;
    const { action, actions, track, hit } = skill;
    for (const each of [action, track, hit, ...Object.values(actions?.[0] ?? {})]) if (each) found.add(each);
  }
  return found;
}
