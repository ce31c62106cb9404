import { BUTTON } from '../../../../content/names';
import { DAY } from '../../../../content/rules/time';
import type { Disk } from '../../../world/disk/disk';
import { isFounder } from '../../../world/people/lives';
import type { MadeUp } from '../../../world/people/made_up';
import { LEGIONS } from '../../../world/people/names';
import { seen } from '../../../world/people/seen';
import { part, partOfDay } from '../../../world/roles';
import { opensAt } from '../../openings';

/** Offices in a legion. */
export enum Post {
  Leader = 1,
  Deputy,
  Elite,
  Member,
}

interface Membership {
  /** The legion: 0 and no name without one. */
  aid: number;
  aname: string;
  /** A `Post`, 0 without a legion. */
  allipos: number;
  /** What it has given to the legion in all. */
  given: number;
}

declare module '../../../world/people/person' {
  interface Person extends Readonly<Membership> {}
}

export const membership = part<Membership>('legion', () => ({ aid: 0, aname: '', allipos: 0, given: 0 }));
/** How often a role has given something today. */
export const giftsToday = partOfDay('legionGifts', () => ({ count: 0 }));

// ---- those whom the world made up

export const LEGION_STAGE = opensAt(BUTTON.legion);
/** What a free player gives to its legion in a day. */
const GIVEN = 200;
/** Who comes up to here leads its legion, is deputy, belongs to the elite. */
const POSTS = [1, 2, 5].map(each => each * LEGIONS.length);
/** Every fifth of the others has no legion, and may join that of a player. */
const LONERS = 5;

/** Somebody of the world in the legion of a player. */
export interface Recruit extends Omit<Membership, 'given'> {
  /** The second in which it came there. */
  since: number;
}

/** The world's people in the legions of players, by their ids. */
export const recruits = (disk: Disk, serverId: number) =>
  disk.open<Record<number, Recruit>>(`recruits/${serverId}`, () => ({}));

function madeUpStanding({ roleId, serverId, number, life, second, progress, world }: MadeUp): Membership {
  const recruit = recruits(world.disk, serverId)[roleId];
  if (recruit) {
    const { aid, aname, allipos, since } = recruit;
    return { aid, aname, allipos, given: Math.floor((GIVEN * life.pace * (second - since)) / DAY) };
  }
  const isLoner = isFounder(number) && number > POSTS[2] && number % LONERS === 0;
  if (progress.stage < LEGION_STAGE || isLoner) return { aid: 0, aname: '', allipos: 0, given: 0 };
  const index = (number - 1) % LEGIONS.length;
  const allipos = 1 + POSTS.filter(last => number > last).length;
  return { aid: index + 1, aname: LEGIONS[index].name, allipos, given: Math.round(GIVEN * life.day) };
}

for (const field of ['aid', 'aname', 'allipos', 'given'] as const)
  seen(
    field,
    role => membership(role)[field],
    person => madeUpStanding(person)[field],
  );
