import type { RequestPair } from '../../newStore';

interface Saved {
  readonly pair: RequestPair;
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

  save(pair: RequestPair, sent: boolean): void {
    const [descriptor] = pair;
    if (!descriptor?.back) return;
    this._saveProtoList[descriptor.id] = { pair, owner: currentOwner(), beat: sent ? this.beats : UNSENT };
    this._saveBackProto[descriptor.back] = descriptor.id;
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
  takeAgain(): RequestPair[] {
    const owner = currentOwner();
    for (const saved of this.all) {
      if (saved.owner === owner) saved.beat = this.beats;
      else this.forget(saved.pair);
    }
    return this.all.map(saved => saved.pair);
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
