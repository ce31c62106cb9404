/*
 * Renders the tune behind each row of the sound table and measures every side of it for offset,
 * peaks, loudness and a quiet end. The row's own volume counts towards the loudness, so a change
 * to the tune or to the table can push a sound out of its range.
 */
import { expect, it } from 'vitest';
import table from '../content/tables/common/sound.json';
import { contentServer } from '../server/content/api';
import { RATE } from '../src/engine/sound/rate';
import { render } from '../src/engine/sound/synth';
import type { Tune } from '../src/engine/sound/tune';

const WINDOW = 0.2 * RATE;

const mean = (samples: Float32Array) => samples.reduce((sum, each) => sum + each, 0) / samples.length;

/** Decibels of the parts that can be heard. */
function loudness(samples: Float32Array): number {
  const powers: number[] = [];
  for (let i = 0; i < samples.length; i += WINDOW)
    powers.push(mean(samples.slice(i, i + WINDOW).map(each => each ** 2)));
  // Windows with less than a hundredth of the loudest power, 20 decibels down, are left out, or
  // pauses would lower the result. Pure silence leaves no window and gives NaN, which fails the
  // range check.
  const heard = powers.filter(power => power > Math.max(...powers) / 100);
  return 10 * Math.log10(heard.reduce((sum, power) => sum + power, 0) / heard.length);
}

/** What is heard for hours stays behind the rest. */
const LOUDNESS = { music: [-34, -29], rest: [-30, -24] };

it.each(Object.entries(table))(
  'sound %s is clean, and as loud as others of its kind',
  async (_id, row) => {
    const file = await contentServer({ path: `/res/any/${row.wedPath}`, query: {} });
    const tune: Tune = JSON.parse(file!.body as string);
    expect(!!tune.loop).toBe(!!row.loop);
    const [least, most] = row.loop ? LOUDNESS.music : LOUDNESS.rest;
    for (const side of render(tune)) {
      expect(Math.abs(mean(side))).toBeLessThan(0.001);
      expect(side.every(each => Math.abs(each) < 0.95)).toBe(true);
      // A volume of 100 adds nothing, one of 50 takes off about 6 decibels.
      const heard = loudness(side) + 20 * Math.log10(row.volumeAcquiescent / 100);
      expect(heard).toBeGreaterThan(least);
      expect(heard).toBeLessThan(most);
      if (!tune.loop) expect(side.slice((-side.length / 6) | 0).every(each => Math.abs(each) < 0.1)).toBe(true);
    }
  },
  20_000,
);
