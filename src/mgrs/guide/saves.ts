import { Config } from '../../tables/config';

const NEVER = -1;

/** Which guides the player has behind them, here and on the server. */
export class GuideSaves {
  /** Ids of those that count as finished. */
  private finished = new Set<number>();
  /** Those that the server knows of, or was told of. */
  private sent = new Set<number>();
  private waiting: number[] = [];

  load(ids: readonly number[]): void {
    this.finished = new Set(ids);
    this.sent = new Set(ids);
  }

  /** Until the next login. What was sent need not be sent again. */
  clear(): void {
    this.finished.clear();
  }

  get count(): number {
    return this.finished.size;
  }

  has(id: number | string): boolean {
    return this.finished.has(Number(id));
  }

  save(id: number): void {
    if (this.note(id, false)) kivra.Net.request(Proto_MAP.Setting.MsgAddGuideReq, { id });
  }

  /** Is sent with others by `sendLater`. `isForced`: also a guide that may run again and again is over. */
  saveLater(id: number, isForced = false): void {
    if (this.note(id, isForced)) this.waiting.push(id);
  }

  sendLater(): void {
    if (!this.waiting.length) return;
    kivra.Net.requestList(this.waiting.splice(0).map(id => [Proto_MAP.Setting.MsgAddGuideReq, { id }]));
  }

  /** Whether the server has to hear of it. */
  private note(id: number, isForced: boolean): boolean {
    if (!id || this.sent.has(id) || (!isForced && Config('guide')?.[id]?.save === NEVER)) return false;
    this.sent.add(id);
    const isNews = !this.finished.has(id);
    this.finished.add(id);
    return isNews;
  }
}
