/*
 * Writes the battle music as scores of numbered steps and has them read into notes, with D4 as
 * step 1. Lines of four bars are joined as text, so each must end with a bar sign. All parts fill
 * the same 20 bars, one for each step in way, and have to be changed together.
 */
import type { Tune } from '../../src/engine/sound/tune';
import { drum, flute, gong, pipa, ruan, smallDrum } from './instruments';
import { read } from './notation';

/**
 * 20 bars of 4 beats last 80 * 60 / 132, about 36.4 seconds.
 */
const BEATS_PER_MINUTE = 132;
const D4 = 293.66;
const play = (score: string) => read(score, D4, BEATS_PER_MINUTE);
/**
 * The flute waits 12 bars, which are the lines drums, march and clash.
 */
const rest = (bars: number) => '0 0 0 0 |'.repeat(bars);

const drums = `6+3 0 0 (0 6+3)   | 0 0 (6+3 0) 0       | 5+2 0 0 (0 5+2)         | 0 (3 5) (6 1') (2' 3') |`;
const march = `6= - (6 1') 2'    | 3'= - (2' 3') 1'    | 6 (1' 6) 5 3            | 6= - - 0 |`;
const clash = `6= - (6 1') 2'    | 3'= - (5' 3') 2'    | (1' 2') (1' 6) 5 (3 5)  | 6= - - 0 |`;
const charge = `(3' 3') 3' (2' 1') 2' | (2' 2') 2' (1' 6) 1' | (6 1') (2' 3') 5' 3' | 2'= - (3' 2') 1' |`;
const stand = `(6 6) 6 (5 3) 5   | (1' 1') 1' (6 5) 6  | (3 5) (6 1') (2' 1') (6 5) | 6= - - 0 |`;

/** The step that the bass hammers in each bar. */
const way = [...'6655 6636 6156 6512 6156'.replaceAll(' ', '')];
/**
 * Eight half beats on one step; the third, sixth and eighth have one comma less and sound an
 * octave higher.
 */
const hammer = (step: string) =>
  `(${step},, ${step},,) (${step}, ${step},,) (${step},, ${step},) (${step},, ${step},) |`;

/** Two armies meet. Five lines of four bars: drums, two of a tune, and two in which the flute joins the charge. */
export const battle: Tune = {
  seconds: (way.length * 4 * 60) / BEATS_PER_MINUTE,
  loop: true,
  room: 0.05,
  parts: [
    { instrument: pipa, level: 0.5, pan: -0.2, notes: play(drums + march + clash + charge + stand) },
    { instrument: flute, level: 0.2, pan: 0.3, notes: play(rest(12) + charge + stand.replaceAll('=', '')) },
    { instrument: ruan, level: 0.27, pan: 0.1, notes: play(way.map(hammer).join('')) },
    {
      instrument: drum,
      level: 0.6,
      notes: play('5,, (0 5,,) 0 (5,, 5,,) | 5,, (0 5,,) (0 5,,) 5,, |'.repeat(way.length / 2)),
    },
    {
      instrument: smallDrum,
      level: 0.2,
      pan: 0.35,
      notes: play('(1 0) (1 1) (1 0) (1 1) | (1 0) (1 1) (1 0) (1 1 1 1) |'.repeat(way.length / 2)),
    },
    { instrument: gong, level: 0.12, pan: -0.4, notes: play(`1, 0 0 0 | ${rest(3)}`.repeat(way.length / 4)) },
  ],
};
