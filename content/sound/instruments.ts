/*
 * Defines the instruments as plain data, with kind telling the four families apart. The tunes
 * refer to these same objects, so a changed number is heard in each tune that uses the instrument.
 */
import type { Air, Blown, Plucked, Struck } from '../../src/engine/sound/tune';

/**
 * Rings nearly four times as long as the pipa: 4.5 against 1.2.
 */
export const zheng: Plucked = { kind: 'plucked', ring: 4.5, damp: 0.16 };
export const pipa: Plucked = { kind: 'plucked', ring: 1.2, damp: 0.1 };
/** The low lute under a tune. */
export const ruan: Plucked = { kind: 'plucked', ring: 2.4, damp: 0.34 };

/** A bamboo flute. */
export const flute: Blown = { kind: 'blown', harmonics: [1, 0.32, 0.14, 0.04], breath: 0.12 };

/** A large drum with a loose skin. */
export const drum: Struck = {
  kind: 'struck',
  partials: [
    [1, 1, 0.9],
    [1.59, 0.4, 0.5],
    [2.14, 0.2, 0.3],
  ],
  drop: 0.5,
  knock: 0.5,
};
/**
 * Against the large drum the third numbers are far smaller (0.22 for 0.9), the drop is half and
 * the knock stronger.
 */
export const smallDrum: Struck = {
  kind: 'struck',
  partials: [
    [1, 1, 0.22],
    [1.59, 0.5, 0.15],
    [2.3, 0.3, 0.1],
  ],
  drop: 0.25,
  knock: 0.9,
};
/**
 * Has no drop; a struck instrument may leave it out.
 */
export const wood: Struck = {
  kind: 'struck',
  partials: [
    [1, 1, 0.09],
    [2.57, 0.35, 0.05],
  ],
  knock: 0.25,
};
/**
 * Has the most partials and the largest third numbers, from 3 down to 0.7.
 */
export const gong: Struck = {
  kind: 'struck',
  partials: [
    [1, 1, 3],
    [1.48, 0.6, 2.4],
    [2.09, 0.5, 1.8],
    [2.86, 0.35, 1.2],
    [3.93, 0.25, 0.7],
  ],
  drop: 0.04,
  knock: 0.3,
};
/** Small things of metal. */
export const chime: Struck = {
  kind: 'struck',
  partials: [
    [1, 1, 0.5],
    [2.76, 0.5, 0.3],
    [5.4, 0.25, 0.15],
  ],
};

/** What flies past. */
export const swish: Air = { kind: 'air', to: 0.4, swell: 0.35, width: 0.5 };
/**
 * Much narrower than the swish: 0.15 against 0.5.
 */
export const whistle: Air = { kind: 'air', to: 0.7, swell: 0.15, width: 0.15 };
