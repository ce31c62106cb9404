import type { Descriptor } from '../../content/made/messages';
import type { Realm } from '../world/realm';
import type { Role } from '../world/roles';
import { arrive } from './arrival';
import type { Game } from './game';
import type { Link } from './link';
import { keepOnlineTime } from './main/online';
import { proto } from './protocol';
import { ErrorId, Refusal } from './refusal';

/** Who is at the other end of a link: nobody until the login, then an account on one server. */
export class Player {
  readonly realm: Realm;
  account = '';
  serverId = 0;

  constructor(
    readonly game: Game,
    private readonly link: Link,
  ) {
    this.realm = game.realm;
  }

  /** The role this link logged in with. Refuses the request at hand when there is none. */
  get role(): Role {
    const role = this.ownRole;
    if (!role) throw new Refusal(ErrorId.NoRole);
    return role;
  }

  get hasRole(): boolean {
    return !!this.ownRole;
  }

  private get ownRole(): Role | undefined {
    return this.realm.roles.find(this.account, this.serverId);
  }

  plays(roleId: number): boolean {
    return this.ownRole?.roleId === roleId;
  }

  /** A reply or a push: to the client they are the same. */
  send<M>(message: Descriptor<M>, fields: NoInfer<M>): void {
    this.link.send(message, fields);
  }

  /** Takes the account's place on a server, from another link if need be. */
  enter(account: string, serverId: number): void {
    this.leave();
    this.game.find(account, serverId)?.throwOut();
    this.account = account;
    this.serverId = serverId;
  }

  /** The role comes into the world: it hears what no request asks for. */
  arrive(): void {
    arrive(this);
    this.stamp('lastlogin');
  }

  leave(): void {
    if (this.hasRole) keepOnlineTime(this);
    this.stamp('lastlogout');
    this.account = '';
  }

  throwOut(): void {
    this.leave();
    this.send(proto.System.MsgError, { errorId: ErrorId.LoggedInElsewhere });
    this.link.close();
  }

  cut(): void {
    this.leave();
    this.link.cut();
  }

  /** Keeps what the request at hand has changed. */
  save(): void {
    if (this.ownRole) this.realm.roles.save(this.ownRole);
  }

  private stamp(time: 'lastlogin' | 'lastlogout'): void {
    const role = this.ownRole;
    if (!role) return;
    role[time] = this.realm.clock.seconds();
    this.realm.roles.save(role);
  }
}
