import type { Tune } from '../../src/engine/sound/tune';
import { drum, flute, ruan, wood, zheng } from './instruments';
import { read } from './notation';

const BEATS_PER_MINUTE = 84;
const D4 = 293.66;
const play = (score: string) => read(score, D4, BEATS_PER_MINUTE);
const rest = (bars: number) => '0 0 0 0 |'.repeat(bars);

const question = `5 - (3 5) 6      | 1' - (6 1') 5   | 3 (5 3) 2 1        | /2 - - 0 |`;
const answer = `  5 - (3 5) 6      | 1' - (2' 1') 6  | 5 (3 5) (2 3) 2    | /1 - - 0 |`;
const far = `     6 - (1' 2') 1'   | /3' - (2' 1') 6 | 5 (6 1') 2' (1' 6) | /5 - - 0 |`;
const home = `    3 (5 6) 1' (6 5) | 6 - (5 3) 5     | 2 (3 5) (3 2) 6,   | /1 - - 0 |`;

/** The ground under each bar, by its step: a broken chord and the bass. */
const grounds: Record<string, [chord: string, bass: string]> = {
  1: ['(1, 5,) (1 2) (3 5) (2 1) |', '1, - 5, - |'],
  2: ['(2, 6,) (2 3) (5 6) (3 2) |', '2, - 6,, - |'],
  5: ['(5,, 2,) (5, 6,) (2 5) (2 6,) |', '5,, - 2, - |'],
  6: ['(6,, 3,) (6, 1) (3 5) (1 6,) |', '6,, - 3, - |'],
};
const way = [...'1625 1612 1651 6125 1651'.replaceAll(' ', '')].map(step => grounds[step]);

/** An army on a long road in good weather. Five lines of four bars; the first has no tune yet. */
export const stage: Tune = {
  seconds: (way.length * 4 * 60) / BEATS_PER_MINUTE,
  loop: true,
  room: 0.07,
  parts: [
    { instrument: zheng, level: 0.5, pan: -0.25, notes: play(rest(4) + question + rest(4) + far + home) },
    { instrument: flute, level: 0.25, pan: 0.25, notes: play(rest(8) + answer + rest(4) + home) },
    { instrument: zheng, level: 0.2, pan: 0.5, notes: play(way.map(([chord]) => chord).join('')) },
    { instrument: ruan, level: 0.4, pan: -0.1, notes: play(way.map(([, bass]) => bass).join('')) },
    { instrument: drum, level: 0.45, notes: play('5,, 0 0 0 | 5,, 0 0 (0 5,,) |'.repeat(way.length / 2)) },
    {
      instrument: wood,
      level: 0.12,
      pan: 0.3,
      notes: play(`0 1'' 0 1'' | 0 1'' 0 (1'' 1'') |`.repeat(way.length / 2)),
    },
  ],
};
