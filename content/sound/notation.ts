import type { Note } from '../../src/engine/sound/tune';

interface Written {
  beat: number;
  beats: number;
  sign: string;
}

const BEATS_PER_BAR = 4;
const SEMITONES = [0, 2, 4, 5, 7, 9, 11];
const SIGN = /^(\/?)([1-7])([',]*)(=?)$/;
/** A slide begins a whole tone lower. */
const SLIDE = 2 ** (-2 / 12);
/** The notes of a chord follow each other like strings under a finger. */
const STRUM_SECONDS = 0.012;
const ROLL_SECONDS = 0.085;

/**
 * Reads numbered notation: `1` to `7` are the steps of the scale, a beat each; `1'` is an octave higher, `1,` lower;
 * `0` rests, `-` holds on; `(5 6)` share a beat; `1+5` sound together; `5=` is rolled; `/5` slides up to its pitch.
 * `key` is the pitch of step 1 in hertz.
 */
export function read(score: string, key: number, beatsPerMinute: number): Note[] {
  const beatSeconds = 60 / beatsPerMinute;
  const bars = score.split('|').filter(bar => bar.trim());
  const written = bars.flatMap((bar, index) => readBar(bar, index * BEATS_PER_BAR));
  return joined(written).flatMap(({ beat, beats, sign }) => {
    const loudness = stress(beat % BEATS_PER_BAR);
    return sign.split('+').flatMap((each, string): Note[] => {
      const [, slides, step, octaves, rolled] = SIGN.exec(each) ?? fail(`"${each}" is no note`);
      const raised = octaves.split("'").length - octaves.split(',').length;
      const hertz = key * 2 ** (SEMITONES[Number(step) - 1] / 12 + raised);
      const start = beat * beatSeconds + string * STRUM_SECONDS;
      if (rolled) return roll(start, hertz, beats * beatSeconds, loudness);
      return [[start, hertz, beats * beatSeconds, loudness, ...(slides ? [SLIDE] : [])] as Note];
    });
  });
}

function fail(reason: string): never {
  throw new Error(reason);
}

function readBar(bar: string, beat: number): Written[] {
  const signs = bar.match(/[()]|[^\s()]+/g) ?? [];
  const group = readGroup(signs);
  if (group.length !== BEATS_PER_BAR) fail(`${group.length} beats in the bar ${bar.trim()}`);
  return spread(group, beat, BEATS_PER_BAR);
}

type Group = (string | Group)[];

function readGroup(signs: string[]): Group {
  const group: Group = [];
  for (let sign = signs.shift(); sign && sign !== ')'; sign = signs.shift()) {
    group.push(sign === '(' ? readGroup(signs) : sign);
  }
  return group;
}

function spread(group: Group, beat: number, beats: number): Written[] {
  const share = beats / group.length;
  return group.flatMap((each, index) => {
    const at = beat + index * share;
    return typeof each === 'string' ? [{ beat: at, beats: share, sign: each }] : spread(each, at, share);
  });
}

/** Held notes in one, without the rests. */
function joined(written: Written[]): Written[] {
  const notes: Written[] = [];
  for (const each of written) {
    if (each.sign === '-') notes[notes.length - 1].beats += each.beats;
    else notes.push({ ...each });
  }
  return notes.filter(({ sign }) => sign !== '0');
}

/** The first beat of a bar is the strongest; what falls between beats is light. */
function stress(beat: number): number {
  if (beat === 0) return 1;
  return Number.isInteger(beat) ? 0.85 : 0.7;
}

/** The same string again and again, under one finger after another. */
function roll(start: number, hertz: number, seconds: number, loudness: number): Note[] {
  const strokes = Math.max(2, Math.round(seconds / ROLL_SECONDS));
  return Array.from({ length: strokes }, (_, index) => {
    const finger = index === 0 ? 0.9 : index % 2 ? 0.55 : 0.62;
    return [start + (index * seconds) / strokes, hertz, seconds / strokes, loudness * finger];
  });
}
