import type { Common } from '../../content/made/messages';
import type { Disk } from './disk';

/** Older reports make room for new ones. */
const KEPT = 200;

interface Entry {
  hisId: number;
  report: Common.Report;
}

/** The latest battles of this world, to be seen again. */
export class Battles {
  constructor(private readonly disk: Disk) {}

  /** Gives the number under which the report is found. */
  keep(report: Common.Report): number {
    const hisId = ++this.disk.open('battles/last', () => ({ hisId: 0 })).hisId;
    this.disk.save(place(hisId), { hisId, report });
    return hisId;
  }

  find(hisId: number): Common.Report | undefined {
    const entry = this.disk.read<Entry>(place(hisId));
    return entry?.hisId === hisId ? entry.report : undefined;
  }
}

const place = (hisId: number) => `battles/${hisId % KEPT}`;
