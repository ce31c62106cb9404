import type { Descriptor } from '../../content/made/messages';
import { reading } from '../world/disk/looks';
import { afterwards, otherwise } from '../world/disk/unit';
import type { Realm } from '../world/realm';
import type { Role } from '../world/roles';
import { arrive } from './arrival';
import type { Game } from './game';
import type { Link } from './link/link';
import { type Packed, pack, packAgain, proto } from './protocol';
import { ErrorId, Refusal } from './refusal';

/** Tells several players the same, however long it is. */
export function tellAll<M>(players: readonly Player[], message: Descriptor<M>, fields: NoInfer<M>): void {
  const packed = pack(message, fields);
  for (const player of players) player.hear(message, packed);
}

/** Who is at the other end of a link: nobody until the login, then an account on one server. */
export class Player {
  readonly realm: Realm;
  account = '';
  serverId = 0;
  /** All that was sent since the latest request came. */
  readonly told: { id: number; body: Uint8Array }[] = [];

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
    return !!reading(() => this.ownRole);
  }

  private get ownRole(): Role | undefined {
    return this.realm.roles.find(this.account, this.serverId);
  }

  plays(roleId: number): boolean {
    return this.ownRole?.roleId === roleId;
  }

  /** A reply or a push: to the client they are the same. It goes out when the request at hand has ended well. */
  send<M>(message: Descriptor<M>, fields: NoInfer<M>): void {
    tellAll([this], message, fields);
  }

  hear({ id }: Descriptor, packed: Packed): void {
    this.told.push({ id, body: packed[1] });
    this.sendPacked(packed);
  }

  sendAgain(id: number, body: Uint8Array): void {
    this.sendPacked(packAgain(id, body));
  }

  private sendPacked(message: Packed): void {
    afterwards(() => this.link.send(message));
  }

  /** Takes the account's place on a server, from another link if need be. */
  enter(account: string, serverId: number): void {
    const { account: earlier, serverId: earlierServer } = this;
    otherwise(() => this.be(earlier, earlierServer));
    const other = this.game.find(account, serverId);
    if (other !== this) afterwards(() => other?.throwOut());
    this.be(account, serverId);
  }

  private be(account: string, serverId: number): void {
    this.account = account;
    this.serverId = serverId;
    this.link.serve(account);
  }

  /** The role comes into the world: it hears what no request asks for. */
  arrive(): void {
    this.game.diary.chores.doFor(this.role.roleId);
    arrive(this);
    this.role.lastlogin = this.realm.clock.seconds();
    this.role.lastlogout = this.role.lastlogin;
    this.link.expectHeartbeats();
  }

  leave(): void {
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
}
