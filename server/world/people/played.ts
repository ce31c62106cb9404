import type { Clock } from '../clock';
import type { Role } from '../roles';
import { editionOf, reading } from '../unit';
import { Somebody } from './person';

/** Seconds without a message after which a player is gone: clients send one every 5 seconds. */
const SILENCE = 15;

/** A role that somebody plays. What is seen of it is looked up once, and again after a request has changed the role. */
export class Played extends Somebody {
  override readonly isPlayed = true;
  private edition: number | undefined;
  private facts: Record<string, unknown> = {};

  constructor(
    private readonly role: Role,
    private readonly clock: Clock,
  ) {
    super();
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
    const edition = editionOf(this.role);
    if (edition === undefined) return reading(() => ofRole(this.role));
    if (edition !== this.edition) this.facts = {};
    this.edition = edition;
    if (!(name in this.facts)) this.facts[name] = reading(() => ofRole(this.role));
    return this.facts[name] as Fact;
  }
}
