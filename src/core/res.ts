import {
  addFrame,
  engine,
  findFrame,
  keep,
  load,
  type Node,
  Picture,
  type Prefab,
  release,
  removeFrame,
  Sheet,
  SpriteFrame,
  takeBack,
} from '../engine';
import { nativeBridge } from '../lib/host';
import type { CountMgr } from './countman';
import { held_pictures } from './pictures/held_pictures';
import { NativeCopies } from './pictures/native_copies';
import { scaleOf } from './pictures/scale';
import { lasting } from './pictures/sheets';
import { findPrefab } from './prefabs';

/** Gets the error, or null and the content. */
export type Done<T> = (error: unknown, content: T | null) => void;

const POOL = 'Res';
/** Seconds that a file stays in use after its last user. */
const GRACE = 1;

/** Loads files and views. Each file is fetched once and counted: who loads it also releases it. */
export class Res {
  private readonly files = new Map<string, Promise<unknown>>();
  /** Addresses of files that have not arrived yet. */
  private readonly underway = new Set<string>();
  private readonly copies = new NativeCopies();

  constructor(protected readonly counts: CountMgr) {
    counts.reg(POOL, keys => this.expiredRes(keys), GRACE);
  }

  // ---- files

  /** The content's kind follows from the address: an archive, parsed JSON, a picture. A failed load holds nothing. */
  load<T>(address: string, callback: Done<T>): void {
    this.counts.add(POOL, address);
    const file = this.files.get(address) ?? this.fetch(address);
    const hand = handTo(callback, address);
    file.then(
      content => {
        if (content instanceof Picture) takeBack(content);
        hand(null, content as T);
      },
      error => {
        this.counts.reduce(POOL, address);
        hand(error, null);
      },
    );
  }

  release(addresses: string | readonly string[]): void {
    for (const address of [addresses].flat()) {
      this.counts.reduce(POOL, address);
      if (!nativeBridge() || this.counts.count(POOL, address) || !this.copies.stop(address)) continue;
      this.files.delete(address);
      this.underway.delete(address);
    }
  }

  /** Somebody waits for a file. */
  get isLoading(): boolean {
    return this.underway.size > 0;
  }

  loadWebRes<T>(path: string, callback: Done<T>): void {
    this.load(RES_SERVER + path, callback);
  }

  releaseWebRes(path: string): void {
    this.release(RES_SERVER + path);
  }

  private fetch(address: string): Promise<unknown> {
    const sheet = sheetWith(frameName(address));
    const file =
      sheet?.open().then(() => sheet) ?? (nativeBridge() ? this.copies.load(address) : load(lasting(address)));
    this.files.set(address, file);
    this.underway.add(address);
    file.then(
      () => this.underway.delete(address),
      () => {
        this.underway.delete(address);
        this.files.delete(address);
      },
    );
    return file;
  }

  private expiredRes(addresses: string[]): void {
    for (const address of addresses) {
      // whoever asks for it again shares what is on its way, so it cannot go yet
      if (this.underway.has(address)) {
        this.counts.reduce(POOL, address);
        continue;
      }
      this.files.get(address)?.then(
        content => {
          // somebody has asked for it again at once
          if (this.counts.count(POOL, address)) return;
          if (content instanceof Picture && !(content instanceof Sheet))
            keep(content, () => this.drop(address, content));
          else this.files.delete(address);
        },
        () => undefined,
      );
    }
  }

  private drop(address: string, picture: Picture): void {
    // somebody asks for it at this very moment
    if (this.counts.count(POOL, address)) return;
    this.files.delete(address);
    removeFrame(frameName(address));
    release(picture);
  }

  // ---- pictures

  getSpriteFrameFromNet<E>(
    path: string,
    callback: (error: unknown, frame: SpriteFrame | null, extra?: E) => void,
    extra?: E,
  ): void {
    const address = pictureAddress(path);
    this.load<Picture>(address, (error, picture) => {
      if (error) console.error(`Load ${RES_SERVER}${path} error!!`, error);
      const piece = picture instanceof Sheet ? findFrame(frameName(address)) : undefined;
      callback(error, piece ?? (picture && new SpriteFrame(picture, undefined, scaleOf(path), null, path)), extra);
    });
  }

  /** For pieces of maps, whose addresses carry their extension. */
  getSpriteFrame(path: string, callback: (frame: SpriteFrame | null) => void): void {
    this.loadWebRes<Picture>(path, (_error, picture) => callback(picture && new SpriteFrame(picture)));
  }

  // ---- views

  /** Hands over a new instance of a view's nodes, with the pictures it shows from the start; they go when it is destroyed. */
  loadPref(name: string, callback: Done<Node>): void {
    const hand = handTo(callback, name);
    this.makeView(name).then(
      node => hand(null, node),
      error => hand(error, null),
    );
  }

  /** Fetches what a view is made of, so that it opens without a wait. */
  async fetchPref(name: string): Promise<void> {
    this.release(await this.holdPictures(await findPrefab(name)));
  }

  private async makeView(name: string): Promise<Node> {
    const prefab = await findPrefab(name);
    const held = await this.holdPictures(prefab);
    try {
      const node = prefab.instantiate();
      if (held.length) node.addComponent(held_pictures).addresses = held;
      return node;
    } finally {
      this.release(held);
    }
  }

  /** Loads the pictures of a prefab, and answers the addresses of those that somebody has to give back. */
  private async holdPictures({ frames }: Prefab): Promise<string[]> {
    const pictures = await Promise.all(frames.map(name => this.loadFrame(name)));
    return pictures.filter(address => address !== null);
  }

  /** The address of a picture that is to be given back; those on sheets are not. */
  private async loadFrame(name: string): Promise<string | null> {
    const sheet = sheetWith(name);
    // a sheet that did not come is fetched again when it is to be seen
    if (sheet) await sheet.open().catch(error => console.error(error));
    if (sheet || !name.includes('/')) return null;
    const path = `art/${name}`;
    return new Promise(done => {
      this.getSpriteFrameFromNet(path, (_error, frame) => {
        if (frame) addFrame(name, frame);
        done(frame && pictureAddress(path));
      });
    });
  }
}

/** What fails where a load ends stays the fault of whoever asked for it. */
function handTo<T>(callback: Done<T>, name: string): Done<T> {
  return (error, content) => {
    engine.attempt(() => callback(error, content), `who loaded ${name}`);
  };
}

/** Where the file lies that shows a picture of a prefab. */
export function addressOf(frame: string): string | undefined {
  return sheetWith(frame)?.url ?? (frame.includes('/') ? storedAddress(`art/${frame}`) : undefined);
}

/** The address of a picture as browsers keep it, or of the sheet that it stands on. */
export function storedAddress(path: string): string {
  const address = pictureAddress(path);
  return sheetWith(frameName(address))?.url ?? lasting(address);
}

function pictureAddress(path: string): string {
  return `${RES_SERVER + path}.png`;
}

function sheetWith(name: string): Sheet | undefined {
  const picture = findFrame(name)?.picture;
  return picture instanceof Sheet ? picture : undefined;
}

/** The name under which prefabs show a picture: a piece of the UI has it for its path, too. */
function frameName(address: string): string {
  return address.slice(RES_SERVER.length).replace(/^art\/|\.png$/g, '');
}
