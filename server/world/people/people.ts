import type { Servers } from '../../login/servers';
import { type Clock, DAY, SECOND } from '../clock';
import type { Disk } from '../disk';
import type { Roles } from '../roles';
import { lifeOf, numbersAt } from './lives';
import { madeUp, originOf, type Recruit } from './made_up';
import { NAMES } from './names';
import { type Person, personOf } from './person';

/** The power of who is offered for a fight, as a part of the player's own. */
const OFFERS = [0.8, 0.9, 1, 1.1, 1.3];

/**
 * Everybody on a server: roles that are played, and the people whom the world made up. Those live by its clock, so
 * nothing of them is kept but the legions of players that they have joined.
 */
export class People {
  constructor(
    private readonly roles: Roles,
    private readonly servers: Servers,
    private readonly clock: Clock,
    private readonly disk: Disk,
  ) {}

  /** The world's people in the legions of players, by their ids. */
  recruits(serverId: number): Record<number, Recruit> {
    return this.disk.open(`recruits/${serverId}`, () => ({}));
  }

  /**
   * In the order in which ladders begin: players come after those who were there before them. What is settled later than
   * it happened asks for the second in which it did. Roles are told as they are now: they change by requests only.
   */
  on(serverId: number, second = this.clock.seconds()): Person[] {
    const age = this.age(serverId, second);
    const players = this.roles.on(serverId).filter(({ created }) => created <= second);
    const recruits = this.recruits(serverId);
    const others = numbersAt(age).map(number => {
      return madeUp(serverId, number, lifeOf(number, age)!, recruits, second, this.clock);
    });
    return [...others, ...players.map(role => personOf(role, second))];
  }

  byId(roleId: number): Person | undefined {
    const role = this.roles.byId(roleId);
    const now = this.clock.seconds();
    if (role) return personOf(role, now);
    const [serverId, number] = originOf(roleId);
    const life = this.servers.exists(serverId) ? lifeOf(number, this.age(serverId, now)) : undefined;
    return life && madeUp(serverId, number, life, this.recruits(serverId), now, this.clock);
  }

  /** Whether no new role may be called so. */
  isTaken(name: string, serverId: number): boolean {
    return [...NAMES, ...this.roles.on(serverId)].some(each => each.name === name);
  }

  /** Whose name has this text in it; who is called just so comes first. */
  search(serverId: number, text: string): Person[] {
    const found = this.on(serverId).filter(({ name }) => name.includes(text));
    return found.sort((one, other) => one.name.length - other.name.length);
  }

  /** Everybody else, who is of a similar level first. */
  similar({ roleId, serverId }: Pick<Person, 'roleId' | 'serverId'>): Person[] {
    const { lv } = this.byId(roleId)!;
    const others = this.on(serverId).filter(other => other.roleId !== roleId);
    return others.sort((one, other) => Math.abs(one.lv - lv) - Math.abs(other.lv - lv));
  }

  /** Five to fight with: the first is weaker than the player, the last stronger. */
  near({ roleId, serverId }: Pick<Person, 'roleId' | 'serverId'>): Person[] {
    const { power } = this.byId(roleId)!;
    const others = this.on(serverId).filter(other => other.roleId !== roleId);
    return OFFERS.map(part => {
      const distance = (other: Person) => Math.abs(Math.log(other.power / power / part));
      const nearest = others.reduce((best, other) => (distance(other) < distance(best) ? other : best));
      return others.splice(others.indexOf(nearest), 1)[0];
    });
  }

  /** Days since the midnight before the server opened, with their fractions. */
  private age(serverId: number, second: number): number {
    const time = second * SECOND;
    return this.servers.age(serverId, time) + (time - this.clock.midnight(this.clock.day(time))) / DAY;
  }
}
