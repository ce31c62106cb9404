import type { Common } from '../../../content/made/messages';
import type { Fighter } from '../../game/battle/fighter';
import { armyOf } from '../../game/battle/lineups';
import { flags } from '../../game/heroes/flags';
import { wornBy } from '../../game/heroes/gear/worn_gear';
import { members, ownHero, power, team } from '../../game/heroes/team';
import { troopsOf } from '../../game/heroes/troops';
import { campaign } from '../../game/main/progress';
import { titleOf } from '../../game/social/appearance';
import { headOf } from '../../game/social/identity';
import { standing } from '../../game/social/legion/membership';
import { passes } from '../../game/war/pass_progress';
import type { Role } from '../roles';

/** Somebody on a server, as others meet them: nobody needs to know who is played and who belongs to the world. */
export interface Person {
  roleId: number;
  serverId: number;
  name: string;
  sex: number;
  job: number;
  /** card row of the hero whose head it shows. */
  head: number;
  lv: number;
  power: number;
  /** The last stage it has won. */
  passLv: number;
  /** The last pass it has taken. */
  riselv: number;
  /** Legion: 0 and no name without one. */
  aid: number;
  aname: string;
  /** 1 leads it, 2 is the deputy, 3 belongs to the elite, 4 to the others. */
  allipos: number;
  /** What it has given to the legion in all. */
  given: number;
  /** 1 to 3, 0 before it has chosen one. */
  camp: number;
  /** officialrank row, 0 for none. */
  official: number;
  /** title row, 0 for none. */
  title: number;
  /** Seconds since 1970; 0 while it is in the game. */
  lastlogout: number;
  /** Its heroes, where they stand in battle. */
  army(): Fighter[];
  /** Its heroes as the role panel shows them, where they stand, and what they wear. */
  team(): { group: Common.Member[]; fightGroup: Common.Slot[] } & Partial<Possessions>;
}

const possessions = (role: Role) => ({ ...wornBy(role), flag: flags(role).list, Corps: [troopsOf(role)] });
type Possessions = ReturnType<typeof possessions>;

/** What features to come will give to a role. */
const NOTHING_YET = { camp: 0, official: 0 };

/** Seconds without a message after which a player is gone: clients send one every 5 seconds. */
const SILENCE = 15;

/** A role that somebody plays. */
export function personOf(role: Role, now: number): Person {
  const { roleId, serverId, name, sex, job, lastlogout } = role;
  const { lv } = ownHero(role);
  return {
    ...{ roleId, serverId, name, sex, job, lv },
    head: headOf(role),
    title: titleOf(role),
    power: power(role),
    passLv: campaign(role).passLv,
    riselv: passes(role).riseLv,
    ...NOTHING_YET,
    ...standing(role),
    lastlogout: now - lastlogout < SILENCE ? 0 : lastlogout,
    army: () => armyOf(role),
    team: () => ({ group: members(role), fightGroup: team(role).lineup, ...possessions(role) }),
  };
}
