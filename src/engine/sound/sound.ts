import { load, registerLoader } from '../assets/loader';
import { RATE } from './rate';
import type { Tune } from './tune';

/** A sound that is ready to be played. */
export class Sound {
  constructor(
    readonly seconds: number,
    /** Null where nothing sounds. */
    readonly buffer: AudioBuffer | null = null,
    /** How much its pitch may differ from one time to the next, as a part of it. */
    readonly vary = 0,
  ) {}
}

/** Sounds travel as notes: minutes of music are as small as a picture, and are played where they are heard. */
async function loadTune(url: string): Promise<Sound> {
  const tune = (await load(url, 'json')) as Tune;
  if (typeof AudioBuffer === 'undefined') return new Sound(tune.seconds);
  return new Sound(tune.seconds, await toBuffer(await renderAside(tune)), tune.vary);
}

type Sides = Float32Array<ArrayBuffer>[];

/** Away from the frames: music takes seconds. Each tune has a worker of its own, or blows would wait for music. */
function renderAside(tune: Tune): Promise<Sides> {
  const worker = new Worker(new URL('./render_worker.ts', import.meta.url), { type: 'module' });
  worker.postMessage(tune);
  return new Promise<Sides>((resolve, reject) => {
    worker.onmessage = ({ data }) => resolve(data);
    worker.onerror = ({ message }) => reject(new Error(message || 'the renderer of sounds failed'));
  }).finally(() => worker.terminate());
}

/** Samples that are copied at a time: no frame waits for a whole tune. */
const SLICE = 2 ** 18;

async function toBuffer(sides: Sides): Promise<AudioBuffer> {
  const buffer = new AudioBuffer({ numberOfChannels: sides.length, length: sides[0].length, sampleRate: RATE });
  for (let start = 0; start < buffer.length; start += SLICE) {
    if (start) await new Promise(resolve => setTimeout(resolve));
    for (const [channel, samples] of sides.entries()) {
      buffer.copyToChannel(samples.subarray(start, start + SLICE), channel, start);
    }
  }
  return buffer;
}

registerLoader('tune', loadTune);
