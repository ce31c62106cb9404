import { getStorageInfo, setStorageInfo } from '../../../helpers/storage';

const KEY = 'bagSeen';

type Seen = Record<number, number>;
const stored = () => getStorageInfo<Seen>(KEY) ?? {};

/** Knows what came into the bag since the player looked through it last. Things are numbered as they come. */
export class NewThings {
  /** By kind, the last thing that was there when the bag was opened. */
  private readonly seen = stored();

  /** The player looks at all things of a kind: next time they are known. */
  look<T extends { uid: number }>(kind: number, things: readonly T[]): (T & { isNew: boolean })[] {
    const last = this.seen[kind] ?? 0;
    setStorageInfo(KEY, { ...stored(), [kind]: Math.max(last, ...things.map(({ uid }) => uid)) });
    return things.map(thing => ({ ...thing, isNew: thing.uid > last }));
  }
}
