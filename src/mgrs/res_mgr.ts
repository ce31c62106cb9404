import { addFrame, hasFrame, load, type Node, type Picture, SpriteFrame } from '../engine';
import { RegisterZipLoader, type ZipArchive } from '../lib/zip_loader';
import { findPrefab } from '../view/prefabs';

type Done<T> = (error: unknown, content: T | null) => void;

/** Pictures from the content server have two pixels a unit. */
const PICTURE_SCALE = 2;

/** Loads files from the content server, and the archives that carry tables and the protocol map. */
export class res_mgr {
  /** The content's kind follows from the address: an archive, parsed JSON, a picture. */
  load<T>(address: string, callback: Done<T>): void {
    load<T>(address).then(
      content => callback(null, content),
      error => callback(error, null),
    );
  }

  getSpriteFrameFromNet(path: string, callback: Done<SpriteFrame>): void {
    this.load<Picture>(`${RES_SERVER + path}.png`, (error, picture) => {
      if (error) console.error(error, `Load ${RES_SERVER + path} error!!`);
      callback(error, picture && new SpriteFrame(picture, undefined, PICTURE_SCALE, null, path));
    });
  }

  /** Hands over a new instance of a view's nodes, once the pictures it shows from the start are there. */
  loadPref(name: string, callback: Done<Node>): void {
    findPrefab(name)
      .then(async prefab => {
        await Promise.all(prefab.frames.map(frame => this.loadFrame(frame)));
        return prefab.instantiate();
      })
      .then(
        node => callback(null, node),
        error => callback(error, null),
      );
  }

  /** A name with a slash is a picture of its own below art/; the others come with the atlas. */
  private loadFrame(name: string): Promise<void> | undefined {
    if (!name.includes('/') || hasFrame(name)) return undefined;
    return new Promise(done => {
      this.getSpriteFrameFromNet(`art/${name}`, (_error, frame) => {
        if (frame) addFrame(name, frame);
        done();
      });
    });
  }

  /** Hands over one JSON member of an archive. */
  initJsonData<T>(callback: (content: T) => void, archive: string, member: string, fail?: () => void): void {
    RegisterZipLoader();
    this.load<ZipArchive>(this.jsonBase + archive, (error, zip) => {
      const text = zip?.text(member);
      if (text) {
        callback(JSON.parse(text));
        return;
      }
      console.error('res_mgr initJsonData fail ', error ?? `${archive} has no ${member}`);
      fail?.();
    });
  }

  /** The folder above the web build's own. It is looked for in the path: a host may be called "web" too. */
  private get jsonBase(): string {
    const path = /(?<=^\w+:\/\/[^/]*)\/.*$|^\/.*$/.exec(WEB_SERVER)?.[0] ?? '';
    const cut = path.indexOf('/web');
    return cut < 0 ? WEB_SERVER : WEB_SERVER.slice(0, WEB_SERVER.length - path.length + cut + 1);
  }
}
