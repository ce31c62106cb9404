import type { WebSocket } from 'ws';
import type { Realm } from '../realm';
import { handle } from './handle';
import { type Line, Link } from './link';
import { Player } from './player';

/** The game server: all links and who is on them. */
export class Game implements Line {
  silent = false;
  readonly realm: Realm;
  readonly #players = new Map<Link, Player>();

  constructor(realm: Realm) {
    this.realm = realm;
  }

  accept(socket: WebSocket): void {
    const link = new Link(socket, this, message => handle(player, message));
    const player = new Player(this, link);
    this.#players.set(link, player);
    socket.on('close', () => {
      this.#players.delete(link);
      player.leave();
    });
  }

  find(account: string, serverId: number): Player | undefined {
    return [...this.#players.values()].find(player => player.account === account && player.serverId === serverId);
  }

  /** Cuts every link as a fallen cable would: without a closing word. */
  dropLinks(): void {
    for (const [link, player] of this.#players) {
      link.cut();
      player.leave();
    }
  }
}
