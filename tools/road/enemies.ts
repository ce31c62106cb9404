import { Attribute } from '../../content/rules/attributes';
import { enemy, wallOf } from '../../content/rules/walls';
import { fight, Result } from '../../server/game/battle/fight';
import type { Fighter } from '../../server/game/battle/fighter';
import { grown } from '../../server/game/battle/lineups';
import { defendersOf } from '../../server/game/battle/stages';
import { lengthOf } from '../../server/game/battle/tally';
import { dice } from '../../server/world/random';
import { table } from '../../server/world/tables';
import { commonTeams, oddTeams } from './heroes';

export const STAGES = Object.keys(table('mainpass')).length;
/** Position of a boss among its guards. */
export const BOSS = 5;

/** So many stages of a place have the same guards. */
const PLACE = 4;
const lastOfPlace = (stage: number) => PLACE * Math.ceil(stage / PLACE);

export function battle(army: readonly Fighter[], [first, ...waves]: readonly Fighter[][], random: () => number) {
  const { report } = fight(army, first, { type: 1, random, waves });
  return { isWon: report.result === Result.Won, seconds: lengthOf(report) };
}

/** Who holds a stage, as strong as it is to be. */
export function garrison(stage: number, boss = bossOf(stage)): Fighter[][] {
  const waves = defendersOf(stage);
  return waves.map((wave, index) =>
    wave.flatMap(fighter =>
      grown([fighter], index === waves.length - 1 && fighter.pos === BOSS ? boss : guardsOf(stage)),
    ),
  );
}

/** What hit points and attack of a place's common enemies are to be multiplied by: its first stage asks for them. */
export function guardsOf(stage: number): number {
  const last = lastOfPlace(stage);
  const guards = defendersOf(last)
    .at(-1)!
    .filter(({ pos }) => pos !== BOSS);
  const average = guards.reduce((sum, { attributes }) => sum + attributes[Attribute.Attack], 0) / guards.length;
  const [, [, attack]] = enemy('guard', wallOf(last + 1 - PLACE));
  return attack / average;
}

/** Battles for each step towards the right strength: few as long as it is far off. */
const TRIES = [5, 5, 5, 5, 15, 15, 15, 15];
const bosses = new Map<number, number>();

/** So many times the planned strength is enough for any team. */
const ENOUGH = 1.1;

/** The same for a stage's boss, so that every common team meets the wall where it is, and others not far from there. */
export function bossOf(stage: number): number {
  if (!bosses.has(stage)) {
    const armies = [...commonTeams(wallOf(stage)), ...oddTeams(ENOUGH * wallOf(stage))];
    let [weak, strong] = [0.3, 30];
    for (const tries of TRIES) {
      const middle = Math.sqrt(weak * strong);
      const waves = garrison(stage, middle);
      if (armies.every(army => winsMostly(army, waves, tries))) weak = middle;
      else strong = middle;
    }
    bosses.set(stage, weak);
  }
  return bosses.get(stage)!;
}

/** A boss that holds somebody up for too long gets weaker for all. */
export function weaken(stage: number): void {
  bosses.set(stage, 0.95 * bossOf(stage));
}

export function winsMostly(army: readonly Fighter[], waves: readonly Fighter[][], tries: number): boolean {
  let [won, lost] = [0, 0];
  while (Math.max(won, lost) <= tries / 2) {
    if (battle(army, waves, dice(won + 100 * lost)).isWon) won++;
    else lost++;
  }
  return won > lost;
}
