import type { Tune } from '../../src/engine/sound/tune';
import { drum, flute, gong, smallDrum, zheng } from './instruments';
import { read } from './notation';

// Both have said what they have to say after three seconds, when the result closes.

const D4 = 293.66;
const fast = (score: string) => read(score, D4, 120);
const slow = (score: string) => read(score, D4, 80);

/** A run up the strings and a call of the flute. */
export const victory: Tune = {
  seconds: 4.5,
  room: 0.09,
  parts: [
    {
      instrument: zheng,
      level: 0.4,
      pan: -0.2,
      notes: fast("(5, 6, 1 2) (3 5 6 1') (2' 3') 5' | 1'+3'+5'+1'' 0 0 0 |"),
    },
    { instrument: flute, level: 0.28, pan: 0.2, notes: fast("0 0 (2' 3') 5' | /5' - - 0 |") },
    { instrument: drum, level: 0.6, notes: fast('5,, 0 5,, (0 5,,) | 5,, (0 5,,) 5,, 0 |') },
    { instrument: smallDrum, level: 0.15, pan: 0.3, notes: fast('0 0 (1 1) (1 1 1 1) | 1 0 0 0 |') },
    { instrument: gong, level: 0.14, pan: -0.3, notes: fast('0 0 0 0 | 1 0 0 0 |') },
  ],
};

/** A falling line over a lone drum. */
export const defeat: Tune = {
  seconds: 4.2,
  room: 0.1,
  parts: [
    { instrument: flute, level: 0.4, pan: 0.1, notes: slow('3 (2 1) 6, - |') },
    { instrument: zheng, level: 0.25, pan: -0.3, notes: slow('6,, 3, 6,,+3,+6, 0 |') },
    { instrument: drum, level: 0.5, notes: slow('5,, 0 5,, (0 5,,) |') },
  ],
};
