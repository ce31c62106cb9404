import { MINUTE } from '../../content/rules/time';
import { newId } from '../world/disk/ids';
import { reading } from '../world/disk/looks';
import { attempt } from '../world/disk/unit';
import type { Server } from './diary';

type Act<Facts> = (server: Server, subject: number, facts: Facts) => void;

const kinds = new Map<string, Act<never>>();

/**
 * Says what is to be done for many subjects, for every role of a server, say: one after the other, while requests are
 * answered in between. Each role finds it done with its own next request. To whoever asks for the time meanwhile it is
 * the second in which it began. `facts`, as JSON can hold them, are what was found out then.
 */
export function chore<Facts = void>(name: string, act: Act<Facts>) {
  if (kinds.has(name)) throw new Error(`two kinds of chores are called ${name}`);
  kinds.set(name, act);
  return (server: Server, subjects: readonly number[], facts: Facts): void => {
    if (subjects.length) server.game.diary.chores.add(server, { name, subjects, facts });
  };
}

/** Every role of a server. */
export const rolesOn = ({ realm, serverId }: Server): number[] =>
  reading(() => realm.roles.on(serverId)).map(({ roleId }) => roleId);

interface Chore {
  name: string;
  subjects: readonly number[];
  facts: unknown;
}

/** How many have had their turn, and who was done before it. */
interface Progress {
  count: number;
  early: number[];
}

interface Entry {
  server: Server;
  key: string;
}

/** So late everything is done, whoever has to wait for it. */
const LATEST = MINUTE;

const fileOf = ({ serverId }: Server) => `chores/${serverId}`;
const doneIn = (server: Server) => `${fileOf(server)}-done`;
const allKept = (server: Server) => server.realm.disk.pieces<Chore & { second: number }>(fileOf(server));
const progressOf = ({ server, key }: Entry) =>
  server.realm.disk.openPiece<Progress>(doneIn(server), key, () => ({ count: 0, early: [] }));

export class Chores {
  /** In the order in which they began. Some may be over: what is kept decides. */
  private entries: Entry[] = [];

  /** Takes up what is kept. */
  read(servers: readonly Server[]): void {
    const entries = servers.flatMap(server => Object.keys(allKept(server)).map(key => ({ server, key })));
    this.entries = entries.sort((one, other) => Number(one.key) - Number(other.key));
  }

  add({ game, realm, serverId }: Server, chore: Chore): void {
    // whoever begins it may be gone by then
    const server = { game, realm, serverId };
    const key = String(newId(realm.disk, 'chore', 0));
    realm.disk.openPiece(fileOf(server), key, () => ({ ...chore, second: realm.clock.seconds() }));
    this.entries.push({ server, key });
  }

  /** The second in which the first that is not over has to be; nothing when there is none. */
  get due(): number | undefined {
    const { first } = this;
    return first && allKept(first.server)[first.key].second + LATEST;
  }

  private get first(): Entry | undefined {
    const { entries } = this;
    while (entries.length && !allKept(entries[0].server)[entries[0].key]) entries.shift();
    return entries[0];
  }

  /** Goes on for some milliseconds. */
  goOn(time: number): void {
    const end = performance.now() + time;
    for (let { first } = this; first && performance.now() < end; { first } = this) doNext(first);
  }

  /** Does all that has to be over in a second. */
  finish(second: number): void {
    while (this.due !== undefined && this.due <= second) doNext(this.first!);
  }

  /** Does what waits for one of them. */
  doFor(subject: number): void {
    for (const entry of this.entries) {
      const { subjects = [] } = allKept(entry.server)[entry.key] ?? {};
      const place = subjects.indexOf(subject);
      if (place < 0) continue;
      const progress = progressOf(entry);
      if (place < progress.count || progress.early.includes(subject)) continue;
      progress.early.push(subject);
      act(entry, subject);
    }
  }
}

function doNext(entry: Entry): void {
  const { server, key } = entry;
  const { subjects } = allKept(server)[key];
  const progress = progressOf(entry);
  const subject = subjects[progress.count++];
  if (!progress.early.includes(subject)) act(entry, subject);
  if (progress.count < subjects.length) return;
  server.realm.disk.dropPiece(fileOf(server), key);
  server.realm.disk.dropPiece(doneIn(server), key);
}

function act({ server, key }: Entry, subject: number): void {
  const { name, second, facts } = allKept(server)[key];
  const what = `${name} of ${subject} on server ${server.serverId}`;
  server.realm.clock.holdAt(second, () => {
    attempt(what, () => kinds.get(name)?.(server, subject, facts as never));
  });
}
