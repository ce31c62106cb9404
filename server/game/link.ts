import type { RawData, WebSocket } from 'ws';
import type { Descriptor } from '../../content/made/messages';
import { decode, frame, type Incoming, type Packed, pack } from './protocol';

/** What all links share. */
export interface Line {
  /** As if every cable were dead: what arrives is swallowed, nothing is sent. */
  readonly silent: boolean;
}

/** One socket: frames outside, messages inside. */
export class Link {
  private readonly waiting: Packed[] = [];
  private receiving = false;

  constructor(
    private readonly socket: WebSocket,
    private readonly line: Line,
    receive: (message: Incoming) => void,
  ) {
    socket.on('message', data => this.take(data, receive));
    // After this the socket closes by itself: the frame was too large, say.
    socket.on('error', error => console.warn(`link broken: ${error.message}`));
  }

  /** Sends at once, or in one frame with all else that answers the frame at hand. */
  send<M>(message: Descriptor<M>, fields: M): void {
    this.waiting.push(pack(message, fields));
    if (!this.receiving) this.flush();
  }

  close(): void {
    this.socket.close();
  }

  /** Ends the link without a word to the other side. */
  cut(): void {
    this.socket.terminate();
  }

  private take(data: RawData, receive: (message: Incoming) => void): void {
    if (this.line.silent) return;
    const messages = read(data as Buffer);
    this.receiving = true;
    for (const message of messages) receive(message);
    this.receiving = false;
    this.flush();
  }

  private flush(): void {
    const messages = this.waiting.splice(0);
    if (messages.length > 0 && !this.line.silent) this.socket.send(frame(messages));
  }
}

function read(data: Buffer): Incoming[] {
  try {
    return decode(data);
  } catch (error) {
    console.warn(`frame of ${data.length} bytes dropped: ${(error as Error).message}`);
    return [];
  }
}
