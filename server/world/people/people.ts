import { DAY, SECOND } from '../../../content/rules/time';
import type { Clock } from '../clock';
import type { Disk } from '../disk/disk';
import { reading } from '../disk/looks';
import { carryOut } from '../disk/unit';
import type { Role, Roles } from '../roles';
import type { Servers } from '../servers';
import { lifeOf, numbersAt } from './lives';
import { idOf, MadeUp, originOf } from './made_up';
import { NAMES } from './names';
import type { Person } from './person';
import { Played } from './played';

/** The power of who is offered for a fight, as a part of the player's own. */
const OFFERS = [0.8, 0.9, 1, 1.1, 1.3];

/**
 * Everybody on a server: roles that are played, and the people whom the world made up. Those live by its clock, so
 * nothing of them is kept but what roles have done to them.
 */
export class People {
  private readonly played = new WeakMap<Role, Person>();
  /** Those whom the world made up, as they are in the second that was asked for last: most ask for the same one. */
  private latest = { second: 0, people: new Map<number, MadeUp>() };

  constructor(
    private readonly roles: Roles,
    private readonly servers: Servers,
    readonly clock: Clock,
    readonly disk: Disk,
  ) {}

  /**
   * In the order in which ladders begin: players come after those who were there before them. What is settled later than
   * it happened asks for the second in which it did. Roles are told as they are now: they change by requests only.
   */
  on(serverId: number, second = this.clock.seconds()): Person[] {
    const players = reading(() => this.roles.on(serverId)).filter(({ created }) => created <= second);
    return [...this.ofWorld(serverId, second), ...players.map(role => this.who(role))];
  }

  /** Only those whom the world made up. */
  ofWorld(serverId: number, second = this.clock.seconds()): Person[] {
    const age = this.age(serverId, second);
    return numbersAt(age).map(number => this.madeUp(idOf(serverId, number), age, second)!);
  }

  /** Finds out what rankings go by: that takes long, but only once. */
  measure(): void {
    const players = [...this.roles.begun().keys()].flatMap(serverId => reading(() => this.roles.on(serverId)));
    // between requests nothing would be kept
    const look = () => players.map(role => this.who(role)).map(({ power, done }) => ({ power, done }));
    carryOut(look, changes => this.disk.write(changes));
  }

  byId(roleId: number): Person | undefined {
    const role = reading(() => this.roles.byId(roleId));
    if (role) return this.who(role);
    const now = this.clock.seconds();
    const [serverId] = originOf(roleId);
    return this.servers.exists(serverId) ? this.madeUp(roleId, this.age(serverId, now), now) : undefined;
  }

  /** Nothing for who has not come yet to a server of that age. */
  private madeUp(roleId: number, age: number, second: number): MadeUp | undefined {
    if (this.latest.second !== second) this.latest = { second, people: new Map() };
    const { people } = this.latest;
    const known = people.get(roleId);
    if (known) return known;
    const [serverId, number] = originOf(roleId);
    const life = lifeOf(number, age);
    if (!life) return undefined;
    const person = new MadeUp(serverId, number, life, second, this);
    people.set(roleId, person);
    return person;
  }

  /** A role as others see it. */
  who(role: Role): Person {
    const person = this.played.get(role) ?? new Played(role, this.clock);
    this.played.set(role, person);
    return person;
  }

  /** Whether no new role may be called so. */
  isTaken(name: string, serverId: number): boolean {
    return [...NAMES, ...reading(() => this.roles.on(serverId))].some(each => each.name === name);
  }

  /** Whose name has this text in it; who is called just so comes first. */
  search(serverId: number, text: string): Person[] {
    const found = this.on(serverId).filter(({ name }) => name.includes(text));
    return found.sort((one, other) => one.name.length - other.name.length);
  }

  /** Everybody else, who is of a similar level first, or as much alike in something else. */
  similar({ roleId, serverId }: Pick<Person, 'roleId' | 'serverId'>, by: 'lv' | 'power' = 'lv'): Person[] {
    const { [by]: own } = this.byId(roleId)!;
    const others = this.on(serverId).filter(other => other.roleId !== roleId);
    const distances = others.map(person => ({ person, distance: Math.abs(person[by] - own) }));
    return distances.sort((one, other) => one.distance - other.distance).map(({ person }) => person);
  }

  /** Five to fight with: the first is weaker than the player, the last stronger. */
  near({ roleId, serverId }: Pick<Person, 'roleId' | 'serverId'>): Person[] {
    const { power } = this.byId(roleId)!;
    const others = this.on(serverId).filter(other => other.roleId !== roleId);
    const shares = others.map(person => ({ person, share: person.power / power }));
    return OFFERS.map(part => {
      const distance = ({ share }: (typeof shares)[number]) => Math.max(share / part, part / share);
      const nearest = shares.reduce((best, other) => (distance(other) < distance(best) ? other : best));
      return shares.splice(shares.indexOf(nearest), 1)[0].person;
    });
  }

  /** Days since the midnight before the server opened, with their fractions. */
  private age(serverId: number, second: number): number {
    const time = second * SECOND;
    return this.servers.age(serverId, time) + (time - this.clock.midnight(this.clock.day(time))) / (DAY * SECOND);
  }
}
