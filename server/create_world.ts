import { once } from 'node:events';
import { createServer, type RequestListener, type Server } from 'node:http';
import { type AddressInfo, isIPv6 } from 'node:net';
import { WebSocketServer } from 'ws';
import { DAY, HOUR } from '../content/rules/time';
import { contentServer } from './content/api';
import { loadFeatures } from './game/features';
import { Game } from './game/game';
import { budgetOf } from './game/link/budget';
import { turn } from './game/link/turns';
import { ENDS, warn } from './game/warnings';
import { file } from './http/files';
import { type Ask, listener, type Part } from './http/listener';
import { loginServer } from './login/api';
import { Accounts } from './world/accounts';
import { Battles } from './world/battles';
import { ChatLog } from './world/chat';
import { Clock } from './world/clock';
import { Disk } from './world/disk/disk';
import { lock } from './world/disk/lock';
import { People } from './world/people/people';
import { dice } from './world/random';
import type { Realm } from './world/realm';
import { Roles } from './world/roles';
import { Servers } from './world/servers';
import { Tokens } from './world/tokens';

/** So often the world lives on by itself, in milliseconds: who comes back does not wait for what happened meanwhile. */
const PULSE = 60_000;
const MAX_FRAME_BYTES = 256 * 1024;

export interface WorldOptions {
  /** 0 takes any free one. */
  port?: number;
  /** Address to listen on. */
  host?: string;
  passwords?: Realm['passwords'];
  /** Addresses of proxies whose word counts about who stands behind them. */
  proxies?: string[];
  dataDir?: string;
  seed?: number;
  /** Names of the accounts that may give test commands: nobody, unless the world is told. */
  testers?: string[];
  /** Whether accounts without a password buy without paying. */
  freePurchases?: boolean;
  /** Serves the page in place of the built one, hot reload included. */
  page?: (server: Server) => Promise<RequestListener>;
}

export interface World {
  /** Without a slash at its end. */
  readonly url: string;
  readonly clock: Clock;
  /** True: the game server swallows everything and answers nothing. */
  silent: boolean;
  /** Cuts all links to the game server as a broken cable would. */
  dropLinks(): void;
  /** Tells whoever plays that it ends for a while. */
  sayGoodbye(): void;
  close(): void;
}

/** Starts login server, content server and game server on one port, and serves the page. Throws when `Taken`, or `Unusable`. */
export async function createWorld(options: WorldOptions = {}): Promise<World> {
  const { port = 0, host = '127.0.0.1', dataDir = '.data', seed = Date.now() } = options;
  const { passwords, proxies = [], testers = [], freePurchases = false, page } = options;
  await loadFeatures();
  const hold = await lock(dataDir);
  const disk = new Disk(dataDir);
  const clock = new Clock(disk);
  const servers = new Servers(disk, clock);
  const roles = new Roles(disk, clock);
  clock.resume(roles.lastSeen());
  const isTaken = (name: string) => testers.includes(name) || servers.isWhite(name) || roles.of(name).length > 0;
  const realm = {
    disk,
    clock,
    random: dice(seed),
    accounts: new Accounts(disk, isTaken),
    passwords,
    passes: new Tokens(disk, clock, 'passes', 7 * DAY),
    tokens: new Tokens(disk, clock, 'tokens', 12 * HOUR),
    servers,
    roles,
    people: new People(roles, servers, clock, disk),
    chat: new ChatLog(disk),
    battles: new Battles(disk),
    testers,
    freePurchases,
  };
  const game = new Game(realm);
  game.diary.catchUp();
  realm.people.measure();

  const server = createServer();
  const parts: Part[] = [loginServer(realm), contentServer];
  if (!page) parts.push(builtPage);
  server.on('request', listener(parts, proxies, await page?.(server)));

  const sockets = new WebSocketServer({ noServer: true, maxPayload: MAX_FRAME_BYTES });
  server.on('upgrade', async (request, socket, head) => {
    const isHotReload = page && request.headers['sec-websocket-protocol']?.startsWith('vite');
    if (isHotReload) return;
    // whoever has gone meanwhile is found to have
    socket.on('error', () => {});
    await turn(budgetOf(''));
    sockets.handleUpgrade(request, socket, head, link => game.accept(link));
  });

  server.listen(port, host);
  await once(server, 'listening');
  const url = urlOf(server.address() as AddressInfo);
  hold.note(url);
  const pulse = setInterval(() => game.diary.catchUp(), PULSE);

  return {
    url,
    clock,
    get silent() {
      return game.silent;
    },
    set silent(silent) {
      game.silent = silent;
    },
    dropLinks: () => game.dropLinks(),
    sayGoodbye: () => warn(game, ENDS),
    close() {
      clearInterval(pulse);
      game.diary.close();
      game.dropLinks();
      server.close();
      server.closeAllConnections();
      disk.close();
      hold.release();
    },
  };
}

async function builtPage({ path }: Ask) {
  const answer = await file('dist', path === '/' ? 'index.html' : path);
  return answer && { ...answer, lasting: path.startsWith('/assets/') };
}

function urlOf({ address, port }: AddressInfo): string {
  const host = address === '0.0.0.0' || address === '::' ? 'localhost' : address;
  return `http://${isIPv6(host) ? `[${host}]` : host}:${port}`;
}
