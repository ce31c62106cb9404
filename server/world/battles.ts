import type { Common } from '../../content/made/messages';
import { BATTLE } from '../../content/names';
import type { Disk } from './disk/disk';

/** Of each type: older reports make room for new ones. */
const KEPT = 500;
/** In one evening the finals of all servers fill so many places. */
const KEPT_OF_TOURNAMENT = 4000;
/** More than there are types: the number of a report ends with its type. */
const TYPES = 100;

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

  /** Gives the number under which the report is found: it belongs into the logs of both roles. */
  keep(report: Common.Report, attacker: number, defender = 0): number {
    const count = ++this.disk.open(`battles/${report.type}/last`, () => ({ count: 0 })).count;
    const hisId = count * TYPES + report.type;
    this.disk.save(place(hisId), { hisId, report, attacker, defender });
    return hisId;
  }

  find(hisId: number): KeptBattle | undefined {
    const battle = this.disk.read<KeptBattle>(place(hisId));
    return battle?.hisId === hisId ? battle : undefined;
  }
}

function place(hisId: number): string {
  const type = hisId % TYPES;
  const kept = type === BATTLE.tournament ? KEPT_OF_TOURNAMENT : KEPT;
  return `battles/${type}/${Math.floor(hisId / TYPES) % kept}`;
}
