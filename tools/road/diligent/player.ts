import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { WebSocket } from 'ws';
import type { Replies } from '../../../content/made/messages';
import { DAY, HOUR, SECOND } from '../../../content/rules/time';
import { createWorld, type World } from '../../../server/create_world';
import { Result } from '../../../server/game/battle/fight';
import { leaveAllTo } from '../../../server/game/link/budget';
import { command } from '../../../server/game/obey';
import type { Player as Self } from '../../../server/game/player';
import { type Packed, proto } from '../../../server/game/protocol';
import type { Role } from '../../../server/world/roles';
import { one } from '../../../test/errands';
import { ask, connect, loginRequest, tokenOf } from '../../../test/link';
import { incomeOf, stockOf } from './stock';

const NAME = '老练';
/** It opens three days after the world was made. */
const SERVER = 25;
const DAYS_BEFORE = 3;

let self: Self;
/** Shows the role, which the player is to know as well as its client does. */
command('self', player => {
  self = player;
});

type Answers = Partial<Replies>;

/** A player without a client, on the newest server of a world of its own, in which time passes only as it says. */
export class Player {
  private socket!: WebSocket;
  private readonly firstMidnight: number;
  /** What each errand has brought today, in gold. */
  income: Record<string, number> = {};
  /** Steps by which something was raised today. */
  taps = 0;

  private constructor(private readonly world: World) {
    this.firstMidnight = world.clock.midnight(world.clock.day() + DAYS_BEFORE);
  }

  static async begin(seed: number): Promise<Player> {
    const dataDir = mkdtempSync(join(tmpdir(), 'diligent-'));
    process.on('exit', () => rmSync(dataDir, { recursive: true }));
    leaveAllTo(NAME);
    return new Player(await createWorld({ dataDir, seed, testers: [NAME] }));
  }

  get role(): Role {
    return self.role;
  }

  get server(): Self {
    return self;
  }

  // ---- time

  get day(): number {
    return 1 + Math.floor((this.world.clock.now() - this.firstMidnight) / SECOND / DAY);
  }

  /** In seconds. */
  get now(): number {
    return this.world.clock.seconds();
  }

  pass(seconds: number): void {
    this.world.clock.set(this.world.clock.now() + seconds * SECOND);
  }

  /** Plays at an hour of a day, from login to logout. */
  async visit(day: number, hour: number, play: () => Promise<void>): Promise<void> {
    const { world } = this;
    world.clock.set(this.firstMidnight + ((day - 1) * DAY + hour * HOUR) * SECOND);
    await this.signIn();
    await play();
    this.socket.terminate();
  }

  private async signIn(): Promise<void> {
    const { world } = this;
    this.socket = await connect(world);
    const heard = await ask(this.socket, loginRequest(NAME, await tokenOf(world, NAME), SERVER));
    const { roleId } = (Object.fromEntries(heard) as Answers).MsgLoginRsp ?? {};
    if (!roleId) await this.does(one(proto.Login.MsgCreateRoleReq, { name: NAME, job: 1, sex: 1 }));
    await this.does(one(proto.System.MsgGmReq, { gmcmd: 'self' }));
  }

  // ---- requests

  /** All that is heard of a request; nothing when it is refused. */
  async does(request: Packed): Promise<Answers | undefined> {
    const heard = Object.fromEntries(await ask(this.socket, request)) as Answers;
    return heard.MsgError ? undefined : heard;
  }

  /** Many requests at once, of which any may be refused. */
  async tries(requests: readonly Packed[]): Promise<void> {
    for (let first = 0; first < requests.length; first += 50)
      await ask(this.socket, ...requests.slice(first, first + 50));
  }

  /** Goes on with each of these in turn until it is refused; gives how often one was not. */
  async repeats(requests: readonly Packed[], most = 200): Promise<number> {
    let done = 0;
    for (let left = requests; left.length && done < most; ) {
      const still: Packed[] = [];
      for (const request of left) if (await this.does(request)) still.push(request);
      done += still.length;
      left = still;
    }
    return done;
  }

  /** Whether a battle was won; nothing when there was none. */
  async fights(request: Packed): Promise<boolean | undefined> {
    const report = (await this.does(request))?.MsgBattleRsp;
    return report && report.result === Result.Won;
  }

  /** Does an errand, and notes what it has brought. */
  async errand(name: string, run: () => Promise<unknown>): Promise<void> {
    const before = stockOf(this.role);
    await run();
    this.income[name] = (this.income[name] ?? 0) + incomeOf(before, stockOf(this.role));
  }
}
