import { type Progress, roadAt } from '../../../content/rules/road';
import { DAY } from '../../../content/rules/time';
import type { Clock } from '../clock';
import type { Disk } from '../disk/disk';
import { dice } from '../random';
import { type Life, nameOf } from './lives';
import { Somebody } from './person';
import { lastSeen } from './presence';

/** Far above those of roles. */
const FIRST_ID = 10_000_000;
const IDS_OF_SERVER = 100_000;
const JOBS = 4;
/** They vary by so much. */
const SPREAD = 0.05;
/** A free player comes for every fifth half hour. */
const VISITS = 5;

export const idOf = (serverId: number, number: number): number => FIRST_ID + serverId * IDS_OF_SERVER + number;

/** Server and number of a made-up player; for the id of a role both are below 0. */
export function originOf(roleId: number): [serverId: number, number: number] {
  const rest = roleId - FIRST_ID;
  return [Math.floor(rest / IDS_OF_SERVER), rest % IDS_OF_SERVER];
}

/** What they live by. */
interface World {
  clock: Clock;
  /** Has what roles have done to them. */
  disk: Disk;
}

/** Somebody whom the world made up, as it is in a second: all follows from its number, and how far it has come. */
export class MadeUp extends Somebody {
  override readonly roleId: number;
  override readonly name: string;
  override readonly sex: number;
  override readonly job: number;
  override readonly isPlayed = false;
  /** So many times as strong as others who have come as far. */
  readonly luck: number;
  private road?: Progress;

  constructor(
    override readonly serverId: number,
    readonly number: number,
    readonly life: Life,
    readonly second: number,
    readonly world: World,
  ) {
    super();
    this.roleId = idOf(serverId, number);
    const { name, sex } = nameOf(serverId, number);
    this.name = name;
    this.sex = sex;
    const die = dice(this.roleId);
    this.luck = 1 + SPREAD * (2 * die() - 1);
    this.job = 1 + Math.floor(JOBS * die());
  }

  get progress(): Progress {
    this.road ??= roadAt(this.life.day);
    return this.road;
  }

  override get lastlogout(): number {
    const { pace, gone } = this.life;
    if (gone) return this.second - Math.round(gone * DAY);
    return lastSeen(this.world.clock, this.second, Math.max(2, Math.round(VISITS / pace)), this.number);
  }
}
