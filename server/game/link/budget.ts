/** In milliseconds. So long the others wait at most, unless a single request takes longer. */
const SLICE = 5;
/** An account may take this part of the server's time. */
const SHARE = 0.25;
/** And so much at once: a login on a slow machine, say. */
const RESERVE = 5000;
/** What an account has had counts half after this time. */
const HALF_FORGOTTEN = 10_000;
/** This part of a wait makes up for time that was had before: among players nobody waits for ever. */
const PATIENCE = 0.1;
/** Strangers come after whoever has had less than this lately: after all who play as people do. */
const PLAYING = 1000;

/** How much of the server's time somebody has had, and has left. */
export class Budget {
  private left = RESERVE;
  private slice = 0;
  private had = 0;
  private since = performance.now();

  constructor(
    private readonly least = 0,
    private readonly share = SHARE,
  ) {}

  /** What it has had lately, at least so much, for who has waited since a moment. */
  hadBy(since: number): number {
    return this.least + Math.max(0, this.remembered - PATIENCE * (performance.now() - since));
  }

  private get remembered(): number {
    return this.had * 2 ** ((this.since - performance.now()) / HALF_FORGOTTEN);
  }

  /** Gives the milliseconds to wait until the next request; nothing when it may follow at once. */
  spend(time: number): number | undefined {
    const now = performance.now();
    this.had = this.remembered + time;
    this.left = Math.min(RESERVE, this.left + (now - this.since) * this.share) - time;
    this.since = now;
    this.slice += time;
    if (this.slice < SLICE) return undefined;
    this.slice = 0;
    return Math.max(0, -this.left / this.share);
  }
}

/** By accounts. Nobody's is that of all who have not signed in: one of them could connect anew each moment. */
const budgets = new Map([['', new Budget(PLAYING)]]);

/** An account has one for all its links, also for the next one. */
export function budgetOf(account: string): Budget {
  const budget = budgets.get(account) ?? new Budget();
  budgets.set(account, budget);
  return budget;
}

/** For a world in which nobody else plays. */
export function leaveAllTo(account: string): void {
  budgets.set(account, new Budget(0, 1));
}
