/*
 * Drives a `Speaker` through the first touch, a hidden page and a fading stop, with fake audio
 * classes that write their calls to a shared log. `logged` empties that log, so an expectation
 * sees only what came since the last one.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { engine } from '../engine';
import { Sound } from './sound';
import { Speaker } from './speaker';

const log: string[] = [];

/** Stands for every kind of audio node. */
class FakeNode {
  gain = { setTargetAtTime: (level: number) => log.push(`volume ${level}`) };
  constructor(
    readonly context: unknown,
    private readonly options: { buffer?: string },
  ) {}
  /**
   * Hands back its argument, because a voice chains its connections.
   */
  connect = (next: unknown) => next;
  disconnect = () => {};
  start = () => log.push(`start ${this.options.buffer}`);
  stop = () => log.push(`stop ${this.options.buffer}`);
}

class FakeContext {
  state = 'running';
  currentTime = 0;
  suspend = () => log.push('suspend');
  resume = () => log.push('resume');
}

/**
 * The name takes the buffer's place, so that the log can tell sounds apart.
 */
const soundOf = (name: string) => new Sound(1, name as unknown as AudioBuffer);
const logged = () => log.splice(0);

afterEach(() => vi.unstubAllGlobals());

it('sounds from the first touch on, and never while nobody sees the page', () => {
  for (const kind of ['GainNode', 'AudioBufferSourceNode', 'DynamicsCompressorNode']) vi.stubGlobal(kind, FakeNode);
  vi.stubGlobal('AudioContext', FakeContext);
  const speaker = new Speaker();
  const page = new EventTarget();
  speaker.listenTo(page as Document);

  // Stopped while it still waits, so the touch does not start it.
  speaker.play(soundOf('old music'), 1, true).stop();
  const music = speaker.play(soundOf('music'), 1, true);
  speaker.play(soundOf('click'));
  expect(logged()).toEqual([]);
  page.dispatchEvent(new Event('pointerup'));
  expect(logged()).toEqual(['start music']);
  speaker.play(soundOf('click'));
  expect(logged()).toEqual(['start click']);

  engine.page.call('hide', []);
  speaker.play(soundOf('click'));
  engine.page.call('show', []);
  // No click here: what is not a loop is lost while the page is hidden.
  expect(logged()).toEqual(['suspend', 'resume']);

  music.volume = 0.5;
  music.stop();
  // The first change of volume gives the voice its own gain, which `stop` then fades to 0.
  expect(logged()).toEqual(['volume 0.5', 'volume 0', 'stop music']);
});
