import { Config } from '../../tables/config';
import { byRank, guideRow } from './rules';
import type { GuideSaves } from './saves';
import type { GuideTriggers } from './triggers';

interface Starter {
  isRunning(id: number): boolean;
  addGuide(id: number): void;
  scheduleOnce(call: () => void, seconds: number): void;
}

/** Guides that are still to start, and what they wait for. */
export class GuideStarts {
  /** By rank. */
  private candidates: number[] = [];
  /** Their time has come, but for some seconds. */
  private readonly delayed = new Set<number>();

  constructor(
    private readonly saves: GuideSaves,
    private readonly triggers: GuideTriggers,
    private readonly starter: Starter,
  ) {}

  load(): void {
    this.delayed.clear();
    this.candidates = Object.keys(Config('guide') ?? {})
      .map(Number)
      .sort(byRank);
  }

  /** Starts whatever may start now. `level` is that of the role. */
  look(level: number): void {
    this.candidates = this.candidates.filter(id => !this.saves.has(id));
    for (const id of this.candidates) {
      const row = guideRow(id);
      if (!row) continue;
      if (row.finishlv && level >= row.finishlv) this.saves.saveLater(id, true);
      else if (!this.starter.isRunning(id)) this.start(id, this.triggers.delayOf(row));
    }
    this.saves.sendLater();
  }

  private start(id: number, seconds: number | undefined): void {
    if (seconds === undefined || this.delayed.has(id)) return;
    if (!seconds) {
      this.starter.addGuide(id);
      return;
    }
    this.delayed.add(id);
    this.starter.scheduleOnce(() => {
      this.delayed.delete(id);
      this.starter.addGuide(id);
    }, seconds);
  }
}
