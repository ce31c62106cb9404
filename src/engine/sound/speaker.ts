import { engine } from '../engine';
import type { Sound } from './sound';

/** Seconds in which a sound ends or changes its volume: at once would crack. */
const FADE = 0.5;
/** Browsers let a page sound only after one of these. */
const TOUCHES = ['pointerup', 'click', 'keydown'];

/** A sound that is being played. */
export class Voice {
  private source: AudioBufferSourceNode | undefined;
  private output: AudioNode | undefined;
  /** Its own, once its volume has changed. */
  private gain: GainNode | undefined;
  /** The volume with which it began. */
  private begun = 0;
  private isStopped = false;

  constructor(
    private readonly sound: Sound,
    private level: number,
    private readonly loop: boolean,
  ) {}

  /** From 0 to 1. */
  set volume(level: number) {
    this.level = level;
    this.fadeTo(level);
  }

  stop(): void {
    this.isStopped = true;
    this.fadeTo(0);
    this.source?.stop(this.source.context.currentTime + FADE);
  }

  /** Called by the speaker as soon as it may sound. */
  begin(output: AudioNode): void {
    if (this.isStopped) return;
    const { context } = output;
    const { buffer, vary } = this.sound;
    this.begun = this.level;
    const playbackRate = 1 + vary * (2 * Math.random() - 1);
    this.source = new AudioBufferSourceNode(context, { buffer, loop: this.loop, playbackRate });
    this.source.connect(gainOf(output, this.level));
    this.source.start();
    this.output = output;
  }

  private fadeTo(level: number): void {
    const { source, output } = this;
    if (!source || !output) return;
    const { context } = output;
    if (!this.gain) {
      this.gain = new GainNode(context, { gain: this.begun });
      source.disconnect();
      source.connect(this.gain).connect(output);
    }
    this.gain.gain.setTargetAtTime(level, context.currentTime, FADE / 4);
  }
}

const gains = new WeakMap<AudioNode, Map<number, GainNode>>();

/** Blows come many a second, in few volumes: those of the same one share their way out. */
function gainOf(output: AudioNode, level: number): GainNode {
  const known = gains.get(output) ?? new Map<number, GainNode>();
  gains.set(output, known);
  const gain = known.get(level) ?? new GainNode(output.context, { gain: level });
  if (!known.has(level)) gain.connect(output);
  known.set(level, gain);
  return gain;
}

/** Plays sounds. Before the player's first touch loops wait, and others are lost; so they are while the page is hidden. */
export class Speaker {
  private output: AudioNode | undefined;
  private context: AudioContext | undefined;
  private isHidden = false;
  /** Loops that wait for the first touch. */
  private waiting: Voice[] = [];

  play(sound: Sound, volume = 1, loop = false): Voice {
    const voice = new Voice(sound, volume, loop);
    if (!this.output) {
      if (loop) this.waiting.push(voice);
    } else if (loop || !this.isHidden) voice.begin(this.output);
    return voice;
  }

  /** Lets the page sound, and stays silent while nobody sees it. */
  listenTo(page: Document): void {
    for (const type of TOUCHES) page.addEventListener(type, () => this.wake(), true);
    engine.page.add('hide', () => {
      this.isHidden = true;
      this.context?.suspend();
    });
    engine.page.add('show', () => {
      this.isHidden = false;
      this.context?.resume();
    });
  }

  private wake(): void {
    if (!this.context) this.open();
    else if (this.context.state !== 'running' && !this.isHidden) this.context.resume();
  }

  private open(): void {
    this.context = new AudioContext();
    // many blows at once must not break the sound
    const limiter = new DynamicsCompressorNode(this.context, { threshold: -6, knee: 6, ratio: 20, attack: 0.001 });
    this.output = limiter;
    limiter.connect(this.context.destination);
    for (const voice of this.waiting) voice.begin(limiter);
    this.waiting = [];
  }
}

export const speaker = new Speaker();
