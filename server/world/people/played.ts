import type { Clock } from '../clock';
import { newsOf, reading } from '../disk/looks';
import { isHeld } from '../disk/unit';
import type { Role } from '../roles';
import { Somebody } from './person';

/** Seconds without a message after which a player is gone: clients send one every 5 seconds. */
const SILENCE = 15;

/** The parts that a fact follows from, by its name. */
const sources = new Map<string, Set<string>>();

/** A role that somebody plays. What is seen of it is looked up once, and again after a request has changed its source. */
export class Played extends Somebody {
  override readonly isPlayed = true;
  private readonly facts = new Map<string, unknown>();
  private readonly news: Set<string>;

  constructor(
    private readonly role: Role,
    private readonly clock: Clock,
  ) {
    super();
    this.news = newsOf(role);
  }

  override get roleId(): number {
    return this.role.roleId;
  }

  override get serverId(): number {
    return this.role.serverId;
  }

  override get name(): string {
    return this.role.name;
  }

  override get sex(): number {
    return this.role.sex;
  }

  override get job(): number {
    return this.role.job;
  }

  override get lastlogout(): number {
    const { lastlogout } = this.role;
    return this.clock.seconds() - lastlogout < SILENCE ? 0 : lastlogout;
  }

  look<Fact>(name: string, ofRole: (role: Role) => Fact): Fact {
    if (isHeld(this.role)) return reading(() => this.see(ofRole));
    if (this.news.size) this.forget();
    if (!this.facts.has(name)) {
      const parts = sources.get(name) ?? new Set();
      sources.set(name, parts);
      this.facts.set(
        name,
        reading(() => this.see(ofRole), parts),
      );
    }
    return this.facts.get(name) as Fact;
  }

  /** A role that is damaged looks like a new one: rankings and wars go on with it. */
  private see<Fact>(ofRole: (role: Role) => Fact): Fact {
    try {
      return ofRole(this.role);
    } catch (error) {
      console.error(`Role ${this.roleId} is damaged:`, error);
      return ofRole({ ...this.role, parts: {} });
    }
  }

  private forget(): void {
    const changed = [...this.news];
    for (const name of this.facts.keys()) {
      if (changed.some(part => sources.get(name)!.has(part))) this.facts.delete(name);
    }
    this.news.clear();
  }
}
