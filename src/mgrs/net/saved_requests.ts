import type { RequestPair } from '../../newStore';

/** A request as it goes out. */
export interface Numbered {
  readonly pair: RequestPair;
  /** The same whenever the request is sent again, so that the server carries it out once. */
  readonly number?: number;
}

interface Saved extends Numbered {
  /** Whose request it is: it must never be carried out for somebody else. */
  readonly owner: string;
  /** Heartbeats sent on this link before it; no number while it has not gone out. */
  beat: number;
}

const UNSENT = Number.NaN;

const currentOwner = () => JSON.stringify([Account, ServerId, RoleId]);

/** Requests that wait for their replies, the latest one an id, to be sent again when the link was lost in between. */
export class SavedRequests {
  private _saveProtoList: Record<number, Saved> = {};
  /** Id of the reply → id of the request. */
  private _saveBackProto: Record<number, number> = {};

  private beats = 0;
  private answers = 0;
  private lastNumber = 0;

  /** Keeps a request that has a reply, and numbers it. */
  save(pair: RequestPair, sent: boolean): Numbered {
    const [descriptor] = pair;
    if (!descriptor?.back) return { pair };
    // no earlier visit of the page has used this number either
    this.lastNumber = Math.max(this.lastNumber + 1, Date.now());
    const saved = { pair, number: this.lastNumber, owner: currentOwner(), beat: sent ? this.beats : UNSENT };
    this._saveProtoList[descriptor.id] = saved;
    this._saveBackProto[descriptor.back] = descriptor.id;
    return saved;
  }

  /** A message arrived: whoever waited for it is settled. */
  settle(replyId: number): void {
    const id = this._saveBackProto[replyId];
    if (id === undefined) return;
    delete this._saveBackProto[replyId];
    delete this._saveProtoList[id];
  }

  beatSent(): void {
    this.beats++;
  }

  /** What an answered heartbeat overtook did reach the server, which has refused it: asking again would surprise. */
  beatAnswered(): void {
    // a server that tells its time unasked answers nothing
    if (this.answers < this.beats) this.answers++;
    for (const { pair, beat } of this.all) if (beat < this.answers) this.forget(pair);
  }

  linkLost(): void {
    this.beats = 0;
    this.answers = 0;
    for (const saved of this.all) saved.beat = UNSENT;
  }

  /** What to send again over a new link, by rising id; requests of another account, server or role are dropped. */
  takeAgain(): Numbered[] {
    const owner = currentOwner();
    for (const saved of this.all) {
      if (saved.owner === owner) saved.beat = this.beats;
      else this.forget(saved.pair);
    }
    return this.all;
  }

  /** Whole number keys come in rising order. */
  private get all(): Saved[] {
    return Object.values(this._saveProtoList);
  }

  private forget([descriptor]: RequestPair): void {
    if (!descriptor) return;
    delete this._saveProtoList[descriptor.id];
    if (descriptor.back) delete this._saveBackProto[descriptor.back];
  }
}
