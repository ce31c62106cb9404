import { engine } from '../engine';

type Expired = (keys: string[]) => void;

interface Pool {
  readonly expired: Expired;
  /** Seconds that a key must stay unused. */
  readonly seconds: number;
  readonly counts: Map<string, number>;
  /** Keys that nobody uses, with the time since when. */
  readonly unused: Map<string, number>;
}

const SWEEP_SECONDS = 6;
const DEFAULT_SECONDS = 10;

/** Counts who uses what. A key that stays unused for its pool's time goes to the pool's owner, who frees it. */
export class CountMgr {
  private readonly pools = new Map<string, Pool>();
  private stopped = false;

  constructor() {
    engine.scheduler.schedule(this, () => this.collect(), SWEEP_SECONDS);
  }

  /** A second registration under the same name changes nothing. */
  reg(pool: string, expired: Expired, seconds?: number): void {
    if (this.pools.has(pool)) return;
    this.pools.set(pool, { expired, seconds: seconds || DEFAULT_SECONDS, counts: new Map(), unused: new Map() });
  }

  add(pool: string, key: string): void {
    const { counts, unused } = this.pool(pool);
    counts.set(key, (counts.get(key) ?? 0) + 1);
    unused.delete(key);
  }

  reduce(pool: string, key: string): void {
    const { counts, unused } = this.pool(pool);
    const count = Math.max(0, (counts.get(key) ?? 0) - 1);
    counts.set(key, count);
    if (!count) unused.set(key, engine.time);
  }

  /** How many use a key. */
  count(pool: string, key: string): number {
    return this.pool(pool).counts.get(key) ?? 0;
  }

  /** How many uses there are of all keys together. */
  total(pool: string): number {
    return [...this.pool(pool).counts.values()].reduce((sum, count) => sum + count, 0);
  }

  stop(): void {
    this.stopped = true;
  }

  resume(): void {
    this.stopped = false;
  }

  destroy(): void {
    engine.scheduler.unscheduleAll(this);
  }

  private collect(): void {
    if (this.stopped) return;
    for (const { counts, unused, seconds, expired } of this.pools.values()) {
      const keys = [...unused].filter(([, since]) => engine.time - since >= seconds).map(([key]) => key);
      for (const key of keys) {
        counts.delete(key);
        unused.delete(key);
      }
      if (keys.length) expired(keys);
    }
  }

  private pool(name: string): Pool {
    const pool = this.pools.get(name);
    if (!pool) throw new Error(`no pool "${name}"`);
    return pool;
  }
}
