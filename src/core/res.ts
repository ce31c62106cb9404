import { addFrame, addFrames, load, type Node, Picture, release, removeFrame, SpriteFrame } from '../engine';
import { nativeBridge } from '../lib/host';
import type { CountMgr } from './countman';
import { held_pictures } from './pictures/held_pictures';
import { NativeCopies } from './pictures/native_copies';
import { findPrefab, hasPrefab } from './prefabs';

/** Gets the error, or null and the content. */
export type Done<T> = (error: unknown, content: T | null) => void;

const POOL = 'Res';
/** Seconds that a file stays in memory after its last use: a view that opens again finds it there. */
const GRACE = 1;
/** Pictures from the content server have two pixels a unit. */
export const PICTURE_SCALE = 2;

/** Loads files and views. Each file is fetched once and counted: who loads it also releases it. */
export class Res {
  private readonly files = new Map<string, Promise<unknown>>();
  private readonly copies = new NativeCopies();
  /** What all views share: none can be made before. */
  private atlas: Promise<void> | undefined;

  constructor(protected readonly counts: CountMgr) {
    counts.reg(POOL, keys => this.expiredRes(keys), GRACE);
  }

  // ---- files

  /** The content's kind follows from the address: an archive, parsed JSON, a picture. A failed load holds nothing. */
  load<T>(address: string, callback: Done<T>): void {
    this.counts.add(POOL, address);
    const file = this.files.get(address) ?? this.fetch(address);
    file.then(
      content => callback(null, content as T),
      error => {
        this.counts.reduce(POOL, address);
        callback(error, null);
      },
    );
  }

  release(addresses: string | readonly string[]): void {
    for (const address of [addresses].flat()) {
      this.counts.reduce(POOL, address);
      if (nativeBridge() && !this.counts.count(POOL, address)) this.copies.stop(address);
    }
  }

  loadWebRes<T>(path: string, callback: Done<T>): void {
    this.load(RES_SERVER + path, callback);
  }

  releaseWebRes(path: string): void {
    this.release(RES_SERVER + path);
  }

  private fetch(address: string): Promise<unknown> {
    const file = nativeBridge() ? this.copies.load(address) : load(address);
    this.files.set(address, file);
    file.catch(() => this.files.delete(address));
    return file;
  }

  private expiredRes(addresses: string[]): void {
    for (const address of addresses) {
      const file = this.files.get(address);
      this.files.delete(address);
      file?.then(
        content => {
          if (!(content instanceof Picture)) return;
          removeFrame(frameName(address));
          release(content);
        },
        () => undefined,
      );
    }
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
      callback(error, picture && new SpriteFrame(picture, undefined, PICTURE_SCALE, null, path), extra);
    });
  }

  /** For pieces of maps, whose addresses carry their extension. */
  getSpriteFrame(path: string, callback: (frame: SpriteFrame | null) => void): void {
    this.loadWebRes<Picture>(path, (_error, picture) => callback(picture && new SpriteFrame(picture)));
  }

  // ---- views

  loadAtlas(path: string): void {
    this.atlas = load(RES_SERVER + path, 'atlas').then(addFrames);
  }

  /** Whether there is a view of that name at all: tables also name some that are still to be built. */
  hasPref(name: string): boolean {
    return hasPrefab(name);
  }

  /** Hands over a new instance of a view's nodes, with the pictures it shows from the start; they go when it is destroyed. */
  loadPref(name: string, callback: Done<Node>): void {
    this.makeView(name).then(
      node => callback(null, node),
      error => callback(error, null),
    );
  }

  private async makeView(name: string): Promise<Node> {
    const prefab = await findPrefab(name);
    // a name with a slash is a picture of its own; the others come with the atlas
    const pictures = await Promise.all(
      prefab.frames.filter(frame => frame.includes('/')).map(frame => this.loadFrame(frame)),
    );
    const held = pictures.filter(address => address !== null);
    try {
      await this.atlas;
      const node = prefab.instantiate();
      if (held.length) node.addComponent(held_pictures).addresses = held;
      return node;
    } finally {
      this.release(held);
    }
  }

  private loadFrame(name: string): Promise<string | null> {
    const path = `art/${name}`;
    return new Promise(done => {
      this.getSpriteFrameFromNet(path, (_error, frame) => {
        if (frame) addFrame(name, frame);
        done(frame && pictureAddress(path));
      });
    });
  }
}

function pictureAddress(path: string): string {
  return `${RES_SERVER + path}.png`;
}

/** The name under which prefabs show a picture. */
function frameName(address: string): string {
  return address.slice(`${RES_SERVER}art/`.length, -'.png'.length);
}
