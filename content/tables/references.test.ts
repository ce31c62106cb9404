import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { tableFiles } from './files';
import type { Tables } from './rows';

type Row = Tables[keyof Tables];

const files = tableFiles();
const rows = (name: string) => JSON.parse(readFileSync(files.get(name)!, 'utf8')) as Record<string, Row>;

/** `ids` finds the ids where they lie deeper in a column. */
const CASES: [table: string, column: string, target: string, ids?: (value: never) => unknown[]][] = [
  ['mainpass', 'monster', 'robotpool'],
  ['mainpass', 'startlines', 'lines'],
  ['mainpass', 'endlines', 'lines'],
  ['robotpool', 'robotid', 'robot', (team: [number, number][]) => team.map(([, robot]) => robot)],
  ['robot', 'image', 'image'],
  ['robot', 'skill', 'skilllevel'],
  ['card', 'model', 'image'],
  ['card', 'skill', 'skilllevel'],
  ['skilllevel', 'action', 'action'],
  ['skilllevel', 'actions', 'action', (actions: object[]) => actions.flatMap(Object.values)],
  ['skilllevel', 'track', 'action'],
  ['skilllevel', 'hit', 'action'],
  ['skilllevel', 'buffs', 'buff'],
  ['skilllevel', 'ownbuffs', 'buff'],
  ['buff', 'action', 'action'],
];

test.each(CASES)('%s.%s names rows of %s', (table, column, target, ids = value => [value].flat()) => {
  const known = rows(target);
  const values = Object.values(rows(table)).map(row => (row as Record<string, never>)[column]);
  const named = values.filter(value => value !== undefined).flatMap(ids);
  expect(named.length).toBeGreaterThan(0);
  expect(named.filter(id => !Object.hasOwn(known, String(id)))).toEqual([]);
});

test('every ultimate skill shows an effect that no ordinary blow has', () => {
  const skills = Object.entries(rows('skilllevel') as Record<string, Tables['skilllevel']>);
  const effectsOf = ({ action, track, hit }: Tables['skilllevel']) => [action, track, hit];
  const ordinary = skills.flatMap(([, skill]) => (skill.skilltype === 2 ? [] : effectsOf(skill)));
  const ultimate = skills.filter(([, { skilltype }]) => skilltype === 2);
  expect(ultimate.filter(([, skill]) => effectsOf(skill).every(id => !id || ordinary.includes(id)))).toEqual([]);
});

test('every stage has a boss, fifth in a team of his own', () => {
  const teams = rows('robotpool') as Record<string, Tables['robotpool']>;
  const robots = rows('robot') as Record<string, Tables['robot']>;
  const hitPoints = (robot: number) => robots[robot].baseattr![0][1];
  const weak = Object.keys(rows('mainpass')).filter(stage => {
    const team = teams[10_000 + Number(stage)]?.robotid.map(([, robot]) => hitPoints(robot)) ?? [];
    return team[4] !== Math.max(...team);
  });
  expect(weak).toEqual([]);
});
