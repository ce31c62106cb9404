import { load, registerLoader } from '../assets/loader';
import { RATE, type Tune } from './tune';

/** A sound that is ready to be played. */
export class Sound {
  constructor(
    readonly seconds: number,
    /** Null where nothing sounds. */
    readonly buffer: AudioBuffer | null = null,
  ) {}
}

/** Sounds travel as notes: a minute of music is as small as a picture, and is played where it is heard. */
async function loadTune(url: string): Promise<Sound> {
  const tune = (await load(url, 'json')) as Tune;
  if (typeof AudioBuffer === 'undefined') return new Sound(tune.seconds);
  const sides = await renderAside(tune);
  const buffer = new AudioBuffer({ numberOfChannels: sides.length, length: sides[0].length, sampleRate: RATE });
  for (const [channel, samples] of sides.entries()) buffer.copyToChannel(samples, channel);
  return new Sound(tune.seconds, buffer);
}

type Sides = Float32Array<ArrayBuffer>[];

let worker: Worker | undefined;
/** Who waits for the worker, which answers in turn. */
const orders: { resolve(sides: Sides): void; reject(error: Error): void }[] = [];

/** Away from the frames: music takes longer than one has time. */
function renderAside(tune: Tune): Promise<Sides> {
  worker ??= startWorker();
  worker.postMessage(tune);
  return new Promise((resolve, reject) => orders.push({ resolve, reject }));
}

function startWorker(): Worker {
  const started = new Worker(new URL('./render_worker.ts', import.meta.url), { type: 'module' });
  started.onmessage = ({ data }) => orders.shift()!.resolve(data);
  started.onerror = ({ message }) => {
    started.terminate();
    worker = undefined;
    for (const { reject } of orders.splice(0)) reject(new Error(message || 'the renderer of sounds failed'));
  };
  return started;
}

registerLoader('tune', loadTune);
