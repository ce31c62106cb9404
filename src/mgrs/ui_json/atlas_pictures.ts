import { type Picture, SpriteFrame } from '../../engine';
import type { AtlasFile, UiFile } from './description';

export type Loader = (address: string, loaded: (error: unknown, picture: Picture | null) => void) => void;

/** Cuts pictures out of a host's atlases, which come when they are first shown. */
export class AtlasPictures {
  textures: NonNullable<UiFile['textures']> = {};
  atlas: AtlasFile = {};
  folder = '';
  load!: Loader;
  private readonly images = new Map<string, Picture>();

  /** Calls back with the picture once it is there, and never for one that does not exist. */
  find(texture: string, found: (frame: SpriteFrame) => void): void {
    const [atlasName, name] = texture.split('/');
    const { fileName, frame } = (Object.hasOwn(this.atlas, atlasName) && this.atlas[atlasName]) || {};
    if (!fileName || !frame || !Object.hasOwn(frame, name)) return;
    const [x, y, width, height] = frame[name];
    const { l = 0, r = 0, t = 0, b = 0 } = this.textures[`${atlasName}/${name}`] ?? {};
    const inset = l || r || t || b ? ([l, r, t, b] as const) : null;
    this.image(fileName, picture => found(new SpriteFrame(picture, { x, y, width, height }, 1, inset, name)));
  }

  private image(fileName: string, found: (picture: Picture) => void): void {
    const known = this.images.get(fileName);
    if (known) {
      found(known);
      return;
    }
    this.load(`${this.folder.replace(/\/$/, '')}/${fileName}.png`, (_error, picture) => {
      if (!picture) return;
      this.add(fileName, picture);
      found(picture);
    });
  }

  add(fileName: string, picture: Picture): void {
    this.images.set(fileName, picture);
  }

  drop(fileName: string): void {
    this.images.delete(fileName);
  }
}
