import { Config } from '../../tables/config';
import { Origin, type RoundRecord } from './report';

const ULTIMATE = 2;

/** Those of soldiers have smaller ids. */
const HEROES = 1000;

/** Takes all energy, and is named. */
export const isUltimate = (skill: number): boolean => Config('skilllevel')?.[skill]?.skilltype === ULTIMATE;

/** An ultimate skill of a hero: everybody stops and looks. */
export const isGreat = (skill: number): boolean => skill > HEROES && isUltimate(skill);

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
