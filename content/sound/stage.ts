import type { Tune } from '../../src/engine/sound/tune';
import { drum, flute, ruan, wood, zheng } from './instruments';
import { read } from './notation';

const BEATS_PER_MINUTE = 84;
const D4 = 293.66;
const play = (score: string) => read(score, D4, BEATS_PER_MINUTE);
const rest = (lines: number) => '0 0 0 0 |'.repeat(4 * lines);

// By day, on the road
const question = `5 - (3 5) 6      | 1' - (6 1') 5   | 3 (5 3) 2 1        | /2 - - 0 |`;
const answer = `  5 - (3 5) 6      | 1' - (2' 1') 6  | 5 (3 5) (2 3) 2    | /1 - - 0 |`;
const far = `     6 - (1' 2') 1'   | /3' - (2' 1') 6 | 5 (6 1') 2' (1' 6) | /5 - - 0 |`;
const home = `    3 (5 6) 1' (6 5) | 6 - (5 3) 5     | 2 (3 5) (3 2) 6,   | /1 - - 0 |`;
// In the evening, at the fire
const dusk = `    6, - (1 2) 3     | 2 - (1 6,) -    | 5, - (6, 1) 2      | /6, - - 0 |`;
const stars = `   /6 - (5 6) 1'    | 2' - (1' 6) -   | 5 - (6 5) 3        | /6 - - 0 |`;
const tale = `    3 - (5 6) 5      | 6 - (1' 6) 5    | 3 (2 3) 5 (3 2)    | /3 - - 0 |`;
// In the morning
const dawn = `    (5 6) 5 (3 5) 6  | (1' 2') 1' (6 1') 5 | (3 5) 3 (2 3) 1 | /2 - - 0 |`;

/** The ground under each bar, by its step: a broken chord by day and one at rest, and the bass. */
const grounds: Record<string, [day: string, evening: string, bass: string]> = {
  1: ['(1, 5,) (1 2) (3 5) (2 1) |', '0 5, (1 3) - |', '1, - 5, - |'],
  2: ['(2, 6,) (2 3) (5 6) (3 2) |', '0 6, (2 5) - |', '2, - 6,, - |'],
  5: ['(5,, 2,) (5, 6,) (2 5) (2 6,) |', '0 2, (5, 2) - |', '5,, - 2, - |'],
  6: ['(6,, 3,) (6, 1) (3 5) (1 6,) |', '0 3, (6, 3) - |', '6,, - 3, - |'],
};
const ground = (part: 0 | 1 | 2, way: string) => [...way].map(step => grounds[step][part]).join('');

/** The steps of the bars. */
const day = '16251612165161251651';
const evening = '625662161616';
const morning = '161261251651';
const way = day + evening + morning;

const hooves = (bars: string) => `0 1'' 0 1'' | 0 1'' 0 (1'' 1'') |`.repeat(bars.length / 2);

/** An army on a long road in good weather. Eleven lines of four bars; the first has no tune yet. */
export const stage: Tune = {
  seconds: (way.length * 4 * 60) / BEATS_PER_MINUTE,
  loop: true,
  room: 0.07,
  parts: [
    {
      instrument: zheng,
      level: 0.5,
      pan: -0.25,
      notes: play(rest(1) + question + rest(1) + far + home + dusk + rest(2) + dawn + rest(1) + home),
    },
    {
      instrument: flute,
      level: 0.25,
      pan: 0.25,
      notes: play(rest(2) + answer + rest(1) + home + rest(1) + stars + tale + rest(1) + far + home),
    },
    {
      instrument: zheng,
      level: 0.2,
      pan: 0.5,
      notes: play(ground(0, day) + ground(1, evening) + ground(0, morning)),
    },
    { instrument: ruan, level: 0.4, pan: -0.1, notes: play(ground(2, way)) },
    { instrument: drum, level: 0.25, notes: play('5,, 0 0 0 | 5,, 0 0 (0 5,,) |'.repeat(way.length / 2)) },
    { instrument: wood, level: 0.12, pan: 0.3, notes: play(hooves(day) + rest(3) + hooves(morning)) },
  ],
};
