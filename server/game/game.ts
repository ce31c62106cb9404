import type { WebSocket } from 'ws';
import { reading } from '../world/disk/looks';
import type { Realm } from '../world/realm';
import { Diary } from './diary';
import { handle } from './handle';
import { type Line, Link } from './link/link';
import { Player } from './player';
import { proto } from './protocol';

/** The game server: all links and who is on them. */
export class Game implements Line {
  silent = false;
  readonly diary = new Diary(this);
  private readonly players = new Set<Player>();

  constructor(readonly realm: Realm) {}

  accept(socket: WebSocket): void {
    const player: Player = new Player(this, new Link(socket, this, message => handle(player, message)));
    this.players.add(player);
    // a client trusts a link once something has come over it, and needs the time anyway
    player.send(proto.System.MsgTickRsp, { servtime: this.realm.clock.seconds() });
    socket.on('close', () => {
      this.players.delete(player);
      player.leave();
    });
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
