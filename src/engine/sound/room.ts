import { RATE } from './rate';

/** Ways between the walls in seconds, none a multiple of another. The right ear hears all a little later. */
const WALLS = [0.0297, 0.0371, 0.0411, 0.0437];
const CORNERS = [0.005, 0.0017];
const EAR = 0.0005;
const KEPT = 0.8;
const DAMP = 0.35;
const SPREAD = 0.6;

/** The echo of a hall with wooden walls. It also takes away what is too low to be heard. */
export class Room {
  private readonly sides = [0, EAR].map(late => new Side(late));

  constructor(private readonly loudness = 0) {}

  /** Adds the echo, which goes on from the last call. */
  fill(sides: Float32Array[]): void {
    for (const [index, samples] of sides.entries()) this.sides[index].fill(samples, this.loudness);
  }
}

class Side {
  private readonly walls: Delay[];
  private readonly corners: Delay[];
  /** Follows the mean of the samples. */
  private mean = 0;

  constructor(late: number) {
    this.walls = WALLS.map(seconds => new Delay(seconds + late));
    this.corners = CORNERS.map(seconds => new Delay(seconds + late));
  }

  fill(samples: Float32Array, loudness: number): void {
    const { walls, corners } = this;
    for (let i = 0; i < samples.length; i++) {
      this.mean += INAUDIBLE * (samples[i] - this.mean);
      const dry = samples[i] - this.mean;
      let echo = 0;
      for (const wall of walls) echo += wall.reflect(dry);
      for (const corner of corners) echo = corner.scatter(echo);
      samples[i] = dry + loudness * echo;
    }
  }
}

/** Part of a sample that the mean takes over: it follows what is below 20 hertz. */
const INAUDIBLE = (2 * Math.PI * 20) / RATE;

class Delay {
  private readonly line: Float32Array;
  private at = 0;
  private dull = 0;

  constructor(seconds: number) {
    this.line = new Float32Array(Math.round(seconds * RATE));
  }

  /** Comes back again and again, duller each time. */
  reflect(sample: number): number {
    const back = this.line[this.at];
    this.dull += (1 - DAMP) * (back - this.dull);
    this.put(sample + KEPT * this.dull);
    return back;
  }

  /** Blurs single echoes into one. */
  scatter(sample: number): number {
    const back = this.line[this.at];
    const kept = sample + SPREAD * back;
    this.put(kept);
    return back - SPREAD * kept;
  }

  private put(sample: number): void {
    this.line[this.at] = sample;
    if (++this.at === this.line.length) this.at = 0;
  }
}
