import type { Common } from '../../content/made/messages';
import { BATTLE } from '../../content/names';
import type { Disk } from './disk/disk';

/** Of each series: older reports make room for new ones. */
const KEPT = 500;
/** In one evening the finals of all servers fill so many places. */
const KEPT_OF_TOURNAMENT = 4000;
/** More than there are series: the number of a report ends with that of its own. */
const ALL_SERIES = 100;

interface KeptBattle {
  hisId: number;
  report: Common.Report;
  /** Roles; 0 for who is none. */
  attacker: number;
  defender: number;
}

/** The latest battles that players find in their logs, to be seen again. */
export class Battles {
  constructor(private readonly disk: Disk) {}

  /**
   * Gives the number under which the report is found: it belongs into the logs of both roles. Each type of battle is a
   * series; what can be fought without end has one of its own, and takes the room of nothing else.
   */
  keep(report: Common.Report, attacker: number, defender = 0, series = report.type): number {
    const count = ++this.disk.open(`battles/${series}/last`, () => ({ count: 0 })).count;
    const hisId = count * ALL_SERIES + series;
    this.disk.save(place(hisId), { hisId, report, attacker, defender });
    return hisId;
  }

  find(hisId: number): KeptBattle | undefined {
    const battle = this.disk.read<KeptBattle>(place(hisId));
    return battle?.hisId === hisId ? battle : undefined;
  }
}

function place(hisId: number): string {
  const series = hisId % ALL_SERIES;
  const kept = series === BATTLE.tournament ? KEPT_OF_TOURNAMENT : KEPT;
  return `battles/${series}/${Math.floor(hisId / ALL_SERIES) % kept}`;
}
