/** A sound as it is written down: which instrument plays what, and when. */
export interface Tune {
  seconds: number;
  /** What rings on at the end is heard at the beginning, so that it can be repeated without a seam. */
  loop?: boolean;
  /** Loudness of the echo. */
  room?: number;
  /** How much its pitch may differ from one time to the next, as a part of it: what is heard often tires less. */
  vary?: number;
  parts: Part[];
}

export interface Part {
  instrument: Instrument;
  level: number;
  /** From -1, left, to 1, right. */
  pan?: number;
  notes: Note[];
}

export type Note = [
  start: number,
  hertz: number,
  seconds: number,
  loudness: number,
  /** Where it slides in from: a part of its pitch. */
  from?: number,
];

export type Instrument = Plucked | Blown | Struck | Air;

/** A string. It rings on whatever the length of its note. */
export interface Plucked {
  kind: 'plucked';
  /** Seconds until it is silent. */
  ring: number;
  /** How fast its high overtones fade, up to 0.5. */
  damp: number;
}

export interface Blown {
  kind: 'blown';
  /** Loudness of each harmonic. */
  harmonics: number[];
  breath: number;
}

/** A skin, a piece of wood or of metal. */
export interface Struck {
  kind: 'struck';
  /** What sounds in it: each a multiple of its pitch, how loud, and the seconds until it is silent. */
  partials: [ratio: number, level: number, seconds: number][];
  /** How much higher it begins, as a part of its pitch. */
  drop?: number;
  /** Loudness of the blow itself. */
  knock?: number;
}

/** Rushing air that sweeps from the pitch of the note to another. */
export interface Air {
  kind: 'air';
  /** A multiple of its pitch. */
  to: number;
  /** The loudest moment, as a part of its length. */
  swell: number;
  /** How much of the noise passes: little sounds like a whistle. */
  width: number;
}
