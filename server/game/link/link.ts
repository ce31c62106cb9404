import { setTimeout as sleep } from 'node:timers/promises';
import type { RawData, WebSocket } from 'ws';
import { decode, frame, type Incoming, type Packed } from '../protocol';
import { budgetOf } from './budget';
import { turn } from './turns';

/** A client in the game sends a heartbeat every 5 seconds, one at the login screen nothing at all. In milliseconds. */
const SILENCE = { inGame: 30_000, before: 600_000 };
/** A login asks for about a hundred things. */
const LARGEST_BATCH = 300;
/** Bytes that may wait for a client that reads nothing: more than any client asks for at once. */
const MOST_UNREAD = 8 * 1024 * 1024;

/** What all links share. */
export interface Line {
  /** As if every cable were dead: what arrives is swallowed, nothing is sent. */
  readonly silent: boolean;
  /** Has all happen that is due by now: no account pays for that time. */
  catchUp(): void;
}

/** One socket: frames outside, messages inside. */
export class Link {
  private readonly waiting: Packed[] = [];
  private readonly frames: Buffer[] = [];
  private budget = budgetOf('');
  private receiving = false;
  private hasErred = false;
  private silence: NodeJS.Timeout;

  constructor(
    private readonly socket: WebSocket,
    private readonly line: Line,
    private readonly receive: (message: Incoming) => void,
  ) {
    this.silence = this.endAfter(SILENCE.before);
    socket.on('message', data => this.take(data));
    socket.on('close', () => {
      clearTimeout(this.silence);
      this.frames.length = 0;
    });
    // After this the socket closes by itself: the frame was too large, say.
    socket.on('error', error => console.warn(`link broken: ${error.message}`));
  }

  /** Sends at once, or in one frame with all else that answers the frame at hand. */
  send(message: Packed): void {
    this.waiting.push(message);
    if (!this.receiving) this.flush();
  }

  /** From now on it takes its time from an account's part. */
  serve(account: string): void {
    this.budget = budgetOf(account);
  }

  /** From now on a silent client is gone: its page sleeps, or its cable is dead. */
  expectHeartbeats(): void {
    clearTimeout(this.silence);
    this.silence = this.endAfter(SILENCE.inGame);
  }

  close(): void {
    this.flush();
    this.socket.close();
  }

  /** Ends the link without a word to the other side. */
  cut(): void {
    this.socket.terminate();
  }

  private endAfter(silence: number): NodeJS.Timeout {
    return setTimeout(() => this.cut(), silence);
  }

  private take(data: RawData): void {
    this.silence.refresh();
    if (this.line.silent) return;
    this.frames.push(data as Buffer);
    if (this.receiving) return;
    this.work().catch(error => {
      console.error('link ended:', error);
      this.cut();
    });
  }

  private read(data: Buffer): Incoming[] {
    try {
      return decode(data, LARGEST_BATCH);
    } catch (error) {
      // whoever sends one can send thousands
      if (!this.hasErred) console.warn(`frame of ${data.length} bytes dropped: ${(error as Error).message}`);
      this.hasErred = true;
      return [];
    }
  }

  /** Carries out what has come, and lets others in between. Until that is done nothing more is read. */
  private async work(): Promise<void> {
    this.receiving = true;
    this.socket.pause();
    await turn(this.budget);
    for (let data = this.frames.shift(); data; data = this.frames.shift()) {
      const messages = await this.inTurn(() => this.read(data));
      for (const message of messages) {
        if (this.socket.readyState !== this.socket.OPEN) {
          // the other side's farewell still has to be read
          this.socket.resume();
          return;
        }
        this.line.catchUp();
        await this.inTurn(() => this.receive(message));
      }
      this.flush();
    }
    this.receiving = false;
    this.socket.resume();
  }

  /** Does a piece of work, and waits when it was the last for now. */
  private async inTurn<Result>(work: () => Result): Promise<Result> {
    const begin = performance.now();
    const result = work();
    const wait = this.budget.spend(performance.now() - begin);
    if (wait) await sleep(wait);
    if (wait !== undefined) await turn(this.budget);
    return result;
  }

  private flush(): void {
    const messages = this.waiting.splice(0);
    if (messages.length > 0 && !this.line.silent) this.socket.send(frame(messages));
    if (this.socket.bufferedAmount > MOST_UNREAD) this.cut();
  }
}
