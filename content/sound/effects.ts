/*
 * Describes the short sounds of the game as data: each tune layers a few instruments whose notes
 * are given directly in hertz and seconds, without a score. Notes that are struck or plucked have
 * length 0 here, those of air have a real one. A late note has to start, and one of air also to
 * end, within the seconds of its tune.
 */
import type { Tune } from '../../src/engine/sound/tune';
import { chime, drum, gong, pipa, smallDrum, swish, whistle, wood } from './instruments';

// Notes: start, pitch in hertz, length, loudness.

/** A button of soft wood. */
export const button: Tune = {
  seconds: 0.12,
  parts: [{ instrument: wood, level: 1, notes: [[0, 640, 0, 0.6]] }],
};

/**
 * The chime comes in while the swish, which lasts until 0.24, is under way.
 */
export const blade: Tune = {
  seconds: 0.3,
  vary: 0.08,
  parts: [
    { instrument: swish, level: 1, notes: [[0, 3200, 0.24, 1]] },
    { instrument: chime, level: 0.012, notes: [[0.08, 2349, 0, 1]] },
  ],
};

/**
 * Three layers start together and make one blow.
 */
export const hit: Tune = {
  seconds: 0.3,
  vary: 0.08,
  parts: [
    { instrument: smallDrum, level: 0.7, notes: [[0, 180, 0, 1]] },
    { instrument: wood, level: 0.5, notes: [[0, 440, 0, 1]] },
    { instrument: swish, level: 3, notes: [[0, 1400, 0.12, 1]] },
  ],
};

/** The string, the flight and the blow. */
export const arrow: Tune = {
  seconds: 0.5,
  vary: 0.08,
  parts: [
    { instrument: pipa, level: 0.2, notes: [[0, 196, 0, 0.6]] },
    { instrument: whistle, level: 0.9, notes: [[0.03, 2500, 0.28, 1]] },
    { instrument: wood, level: 0.25, notes: [[0.3, 300, 0, 1]] },
  ],
};

/**
 * Two bells a fifth apart, the upper one 5 milliseconds later.
 */
export const shield: Tune = {
  seconds: 0.7,
  room: 0.04,
  parts: [
    { instrument: smallDrum, level: 0.6, notes: [[0, 210, 0, 0.8]] },
    {
      instrument: chime,
      level: 0.5,
      notes: [
        [0, 587.3, 0, 0.8],
        [0.005, 880, 0, 0.5],
      ],
    },
  ],
};

/** Four steps up a scale of bells. */
export const heal: Tune = {
  seconds: 1.2,
  room: 0.12,
  parts: [
    {
      instrument: chime,
      level: 0.5,
      notes: [
        [0, 587.3, 0, 0.5],
        [0.09, 740, 0, 0.55],
        [0.18, 880, 0, 0.6],
        [0.27, 1174.7, 0, 0.7],
      ],
    },
  ],
};

/**
 * The second beat of the drum is lower and softer. The swish is spread into a new object with
 * another end, so the shared instrument stays as it is for blade and hit.
 */
export const death: Tune = {
  seconds: 1.1,
  vary: 0.08,
  room: 0.06,
  parts: [
    {
      instrument: drum,
      level: 0.8,
      notes: [
        [0, 147, 0, 1],
        [0.28, 110, 0, 0.6],
      ],
    },
    { instrument: { ...swish, to: 0.2 }, level: 2.5, notes: [[0, 1400, 0.6, 0.8]] },
    { instrument: gong, level: 0.12, notes: [[0, 293.7, 0, 1]] },
  ],
};
