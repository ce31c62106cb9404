/*
 * Checks rules across rows of the content tables that the row types cannot express. Each test
 * reads its tables from disk and expects an empty list of offenders, so a failure names the rows.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { tableFiles } from './files';
import type { Tables } from './rows';

type Row = Tables[keyof Tables];

const files = tableFiles();
const rows = (name: string) => JSON.parse(readFileSync(files.get(name)!, 'utf8')) as Record<string, Row>;

test('every ultimate skill shows an effect that no ordinary blow has', () => {
  const skills = Object.entries(rows('skilllevel') as Record<string, Tables['skilllevel']>);
  const effectsOf = ({ action, track, hit }: Tables['skilllevel']) => [action, track, hit];
  const ordinary = skills.flatMap(([, skill]) => (skill.skilltype === 2 ? [] : effectsOf(skill)));
  const ultimate = skills.filter(([, { skilltype }]) => skilltype === 2);
  // One effect of its own is enough: a skill is listed only if each of its three ids is unset or
  // also used by an ordinary skill.
  expect(ultimate.filter(([, skill]) => effectsOf(skill).every(id => !id || ordinary.includes(id)))).toEqual([]);
});

test('every stage has a boss, fifth in a team of his own', () => {
  const teams = rows('robotpool') as Record<string, Tables['robotpool']>;
  const robots = rows('robot') as Record<string, Tables['robot']>;
  const hitPoints = (robot: number) => robots[robot].baseattr![0][1];
  const weak = Object.keys(rows('mainpass')).filter(stage => {
    const team = teams[10_000 + Number(stage)]?.robotid.map(([, robot]) => hitPoints(robot)) ?? [];
    // A stage without a team is listed too, as undefined differs from the -Infinity of an empty
    // Math.max. A tie for most hit points passes.
    return team[4] !== Math.max(...team);
  });
  expect(weak).toEqual([]);
});
