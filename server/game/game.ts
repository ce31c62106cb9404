import type { WebSocket } from 'ws';
import { reading } from '../world/disk/looks';
import type { Realm } from '../world/realm';
import { Diary } from './diary';
import { handle } from './handle';
import { type Line, Link } from './link/link';
import { Player } from './player';
import { proto } from './protocol';

/** A login takes a moment: not even a whole world that comes back at once needs more places for those on their way in. */
const MOST_NEWCOMERS = 1000;

/** The game server: all links and who is on them. */
export class Game implements Line {
  silent = false;
  readonly diary = new Diary(this);
  private readonly players = new Set<Player>();
  /** The latest links, also of those who have signed in since. */
  private readonly newcomers = new Set<Player>();

  constructor(readonly realm: Realm) {}

  accept(socket: WebSocket): void {
    const player: Player = new Player(this, new Link(socket, this, message => handle(player, message)));
    this.players.add(player);
    this.makeRoom(player);
    // a client trusts a link once something has come over it, and needs the time anyway
    player.send(proto.System.MsgTickRsp, { servtime: this.realm.clock.seconds() });
    socket.on('close', () => {
      this.players.delete(player);
      this.newcomers.delete(player);
      player.leave();
    });
  }

  /** Whoever has not signed in while so many others came has to go: links that nobody uses could be without number. */
  private makeRoom(newcomer: Player): void {
    const { newcomers } = this;
    newcomers.add(newcomer);
    if (newcomers.size <= MOST_NEWCOMERS) return;
    const [first] = newcomers;
    newcomers.delete(first);
    if (!first.account) first.cut();
  }

  catchUp(): void {
    this.diary.catchUp();
  }

  find(account: string, serverId: number): Player | undefined {
    for (const player of this.players) {
      if (player.account === account && player.serverId === serverId) return player;
    }
    return undefined;
  }

  /** Who plays the role right now, if anybody does. */
  playing(roleId: number): Player | undefined {
    const role = reading(() => this.realm.roles.byId(roleId));
    return role && this.find(role.account, role.serverId);
  }

  /** Everybody who is in the game with a role. */
  playingAll(): Player[] {
    return [...this.players].filter(player => player.hasRole);
  }

  playersOn(serverId: number): Player[] {
    return this.playingAll().filter(player => player.serverId === serverId);
  }

  /** Cuts every link as a fallen cable would: without a closing word. */
  dropLinks(): void {
    for (const player of this.players) player.cut();
  }
}
