import { attempt } from '../world/disk/unit';
import type { Server } from './diary';

type Act = (server: Server, subject: number) => void;

const kinds = new Map<string, Act>();

/**
 * Says what happens in a second that follows from something else: a boss is back, an army arrives. Each subject has one
 * appointment of a kind at a time. It is kept as carefully as what `happens` by the calendar.
 */
export function appointment(name: string, act: Act) {
  if (kinds.has(name)) throw new Error(`two kinds of appointments are called ${name}`);
  kinds.set(name, act);
  return {
    /** In place of the one that the subject has; in the next second at the earliest. */
    set(server: Server, subject: number, second: number): void {
      server.game.diary.appointments.add(server, `${name} ${subject}`, second);
    },
    cancel(server: Server, subject: number): void {
      drop(server, `${name} ${subject}`);
    },
  };
}

interface Kept {
  second: number;
  hasFailed: boolean;
}

const fileOf = ({ serverId }: Server) => `appointments/${serverId}`;
const kept = (server: Server, key: string) =>
  server.realm.disk.openPiece<Kept>(fileOf(server), key, () => ({ second: 0, hasFailed: false }));
const drop = (server: Server, key: string) => server.realm.disk.dropPiece(fileOf(server), key);
const allKept = (server: Server): Readonly<Record<string, Kept | undefined>> =>
  server.realm.disk.pieces<Kept>(fileOf(server));

interface Entry {
  server: Server;
  key: string;
  second: number;
}

export class Appointments {
  /** The next one is the last. Some may be out of date: what is kept decides. */
  private entries: Entry[] = [];

  /** Takes up what is kept. What has failed is tried again: it may have been mended since the world last started. */
  read(servers: readonly Server[]): void {
    const entries = servers.flatMap(server => {
      return Object.keys(allKept(server)).map(key => {
        const appointed = kept(server, key);
        appointed.hasFailed = false;
        return { server, key, second: appointed.second };
      });
    });
    this.entries = entries.sort((one, other) => other.second - one.second);
  }

  add({ game, realm, serverId }: Server, key: string, wanted: number): void {
    // whoever appoints it may be gone by then
    const server = { game, realm, serverId };
    const second = Math.max(wanted, realm.clock.seconds() + 1);
    const appointed = kept(server, key);
    if (appointed.second === second) return;
    Object.assign(appointed, { second, hasFailed: false });
    const { entries } = this;
    entries.splice(entries.findLastIndex(entry => entry.second > second) + 1, 0, { server, key, second });
  }

  /** What comes next. */
  get first(): Entry | undefined {
    const { entries } = this;
    for (let last = entries.at(-1); last; last = entries.at(-1)) {
      const appointed = allKept(last.server)[last.key];
      if (appointed?.second === last.second && !appointed.hasFailed) return last;
      entries.pop();
    }
    return undefined;
  }
}

/** The appointed second has come. */
export function keep({ server, key }: Entry): void {
  const [name, subject] = key.split(' ');
  const isKept = attempt(`${key} on server ${server.serverId}`, () => {
    drop(server, key);
    kinds.get(name)?.(server, Number(subject));
  });
  if (!isKept) kept(server, key).hasFailed = true;
}
