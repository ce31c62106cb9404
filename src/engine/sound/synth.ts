import { play } from './instruments';
import { RATE } from './rate';
import { Room } from './room';
import type { Part, Tune } from './tune';

/** Of the loudest sample. */
const PEAK = 0.9;
const FADE_SECONDS = 0.05;
/** So long the room rings on: a loop begins with the echo of its end. */
const ECHO_SECONDS = 3;

/** Plays a tune into samples, left and right. */
export function render(tune: Tune): Float32Array[] {
  const length = Math.round(tune.seconds * RATE);
  const sides = [new Float32Array(length), new Float32Array(length)];
  for (const part of tune.parts) mix(sides, part, tune.loop);
  const room = new Room(tune.room);
  if (tune.loop) room.fill(sides.map(side => side.slice(-ECHO_SECONDS * RATE)));
  room.fill(sides);
  if (!tune.loop) fadeOut(sides);
  level(sides);
  return sides;
}

function mix([left, right]: Float32Array[], { instrument, level, pan = 0, notes }: Part, loop = false): void {
  const angle = ((pan + 1) * Math.PI) / 4;
  const played = new Map<string, Float32Array>();
  for (const note of notes) {
    const key = note.slice(1).join();
    const samples = played.get(key) ?? play(instrument, note);
    played.set(key, samples);
    const start = Math.round(note[0] * RATE);
    add(left, samples, start, level * Math.cos(angle), loop);
    add(right, samples, start, level * Math.sin(angle), loop);
  }
}

function add(side: Float32Array, samples: Float32Array, start: number, level: number, loop: boolean): void {
  const fits = Math.min(samples.length, side.length - start);
  for (let i = 0; i < fits; i++) side[start + i] += level * samples[i];
  if (loop && fits < samples.length) add(side, samples.subarray(fits), 0, level, loop);
}

function fadeOut(sides: Float32Array[]): void {
  const fade = FADE_SECONDS * RATE;
  for (const side of sides) for (let i = 1; i <= fade && i <= side.length; i++) side[side.length - i] *= i / fade;
}

/** Everything is as loud as it can be without breaking: how loud it is played is up to who plays it. */
function level(sides: Float32Array[]): void {
  let peak = 0;
  for (const side of sides) for (let i = 0; i < side.length; i++) peak = Math.max(peak, Math.abs(side[i]));
  for (const side of sides) for (let i = 0; i < side.length; i++) side[i] *= PEAK / peak;
}
