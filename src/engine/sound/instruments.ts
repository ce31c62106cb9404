import { RATE } from './rate';
import type { Air, Blown, Instrument, Note, Plucked, Struck } from './tune';

/** What counts as silent: sixty decibels below the loudest. */
const SILENT = 0.001;
const SLIDE_SECONDS = 0.045;

/** The samples of one note. */
export function play(instrument: Instrument, note: Note): Float32Array {
  switch (instrument.kind) {
    case 'plucked':
      return pluck(instrument, note);
    case 'blown':
      return blow(instrument, note);
    case 'struck':
      return strike(instrument, note);
    case 'air':
      return rush(instrument, note);
  }
}

/** From -1 to 1, the same each time: a sound must not change from one page to the next. */
function noise(seed: number): () => number {
  let state = Math.imul(Math.round(seed), 2654435761) | 1;
  return () => {
    state ^= state << 13;
    state ^= state >>> 17;
    state ^= state << 5;
    return state / 0x80000000;
  };
}

const silence = (seconds: number) => new Float32Array(Math.round(seconds * RATE));

/** What a sample is multiplied by to make the next one, when silence comes after some seconds. */
const decay = (seconds: number) => SILENT ** (1 / (seconds * RATE));

/** The pitch at a moment of a note that slides in, as a part of its own. */
const slide = (from: number, seconds: number) => 1 + (from - 1) * Math.exp(-seconds / SLIDE_SECONDS);

// ---- strings

/** A string is struck at this part of its length. */
const PICK = 0.13;
/** Hertz up to which an overtone is worth its while. */
const BRIGHTEST = 7000;

/** A wave that travels along a string and loses some of its height and its edges with each round. */
function pluck({ ring, damp }: Plucked, [, hertz, , loudness, from = 1]: Note): Float32Array {
  const out = silence(ring);
  const round = RATE / hertz;
  const kept = decay(ring) ** round;
  const burst = excite(round, loudness);
  let last = 0;
  for (let i = 0; i < out.length; i++) {
    const length = from === 1 ? round : round / slide(from, i / RATE);
    // the smoothing delays the wave by `damp` samples
    const wave = between(out, i - length + damp);
    out[i] = kept * (wave + damp * (last - wave)) + (i < burst.length ? burst[i] : 0);
    last = wave;
  }
  return out;
}

/** The first round: the shape of a string that is pulled aside and let go, rounder under a soft finger. */
function excite(round: number, loudness: number): Float32Array {
  const burst = new Float32Array(Math.round(round));
  const roundness = 1.8 - 0.7 * loudness;
  for (let h = 1; h * (RATE / round) < BRIGHTEST; h++) {
    const level = (loudness * Math.sin(Math.PI * h * PICK)) / h ** roundness / Math.sin(Math.PI * PICK);
    for (let i = 0; i < burst.length; i++) burst[i] += level * Math.sin((2 * Math.PI * h * i) / round);
  }
  return burst;
}

/** The value between samples, on a curve through the four around it. */
function between(samples: Float32Array, at: number): number {
  const i = Math.floor(at);
  if (i < 1) return 0;
  const t = at - i;
  const outer = (t * (t - 1)) / 6;
  const inner = ((t + 1) * (t - 2)) / 2;
  return (
    -outer * (t - 2) * samples[i - 1] +
    inner * (t - 1) * samples[i] -
    inner * t * samples[i + 1] +
    outer * (t + 1) * samples[i + 2]
  );
}

// ---- pipes

const ATTACK = 0.05;
const RELEASE = 0.12;
const VIBRATO = { hertz: 5, depth: 0.005, after: 0.3 };
const WAVE = 1024;

function blow({ harmonics, breath }: Blown, [, hertz, seconds, loudness, from = 0.985]: Note): Float32Array {
  const out = silence(seconds + RELEASE);
  const wave = Float32Array.from({ length: WAVE }, (_, i) =>
    harmonics.reduce((sum, level, h) => sum + level * Math.sin((2 * Math.PI * (h + 1) * i) / WAVE), 0),
  );
  const air = band(0.5, noise(hertz));
  let phase = 0;
  for (let i = 0; i < out.length; i++) {
    const time = i / RATE;
    const sway = Math.min(1, time / VIBRATO.after) ** 2 * Math.sin(2 * Math.PI * VIBRATO.hertz * time);
    phase += (hertz / RATE) * slide(from, time) * (1 + VIBRATO.depth * sway);
    const at = (phase % 1) * WAVE;
    const index = at | 0;
    const tone = wave[index] + (at - index) * (wave[(index + 1) % WAVE] - wave[index]);
    const level = Math.min(1, time / ATTACK) * Math.min(1, (seconds + RELEASE - time) / RELEASE);
    // a breath is heard most when it begins
    const rush = breath * (1 + 3 * Math.exp(-time / ATTACK)) * air(hertz * 2);
    out[i] = loudness * level * (1 + 0.12 * sway) * (tone + rush);
  }
  return out;
}

// ---- drums, wood and metal

const DROP_SECONDS = 0.03;
const KNOCK_SECONDS = 0.03;

function strike({ partials, drop = 0, knock = 0 }: Struck, [, hertz, , loudness]: Note): Float32Array {
  const out = silence(Math.max(...partials.map(([, , seconds]) => seconds)));
  for (const [ratio, level, seconds] of partials) {
    const kept = decay(seconds);
    let height = loudness * level;
    let phase = 0;
    for (let i = 0; i < seconds * RATE; i++) {
      phase += ((2 * Math.PI * hertz * ratio) / RATE) * (1 + drop * Math.exp(-i / RATE / DROP_SECONDS));
      out[i] += height * Math.sin(phase);
      height *= kept;
    }
  }
  const next = noise(hertz);
  const kept = decay(KNOCK_SECONDS);
  let height = loudness * knock;
  let smooth = 0;
  for (let i = 0; i < Math.min(out.length, KNOCK_SECONDS * RATE); i++) {
    smooth += 0.3 * (next() - smooth);
    out[i] += height * smooth;
    height *= kept;
  }
  return out;
}

// ---- air

function rush({ to, swell, width }: Air, [, hertz, seconds, loudness]: Note): Float32Array {
  const out = silence(seconds);
  const air = band(width, noise(hertz));
  for (let i = 0; i < out.length; i++) {
    const part = i / out.length;
    const level = part < swell ? part / swell : (1 - part) / (1 - swell);
    out[i] = loudness * level ** 2 * air(hertz * to ** part);
  }
  return out;
}

/** Lets the part of a noise through that lies around a pitch. */
function band(width: number, next: () => number): (hertz: number) => number {
  let low = 0;
  let middle = 0;
  return hertz => {
    const step = 2 * Math.sin((Math.PI * hertz) / RATE);
    low += step * middle;
    middle += step * (next() - low - width * middle);
    return width * middle;
  };
}
