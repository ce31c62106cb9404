import { type Picture, Sheet, SpriteFrame } from '../../engine';
import type { AtlasFile, UiFile } from './description';

export type Loader = (address: string, loaded: (error: unknown, picture: Picture | null) => void) => void;

/** A picture that is handed out before it is there: whoever shows it sees it then. */
class Coming extends Sheet {
  private readonly arrival: Promise<void>;

  constructor(url: string, load: Loader, came: (picture: Picture) => void) {
    super(url, 0, 0);
    this.arrival = new Promise(done => {
      load(url, (_error, picture) => {
        if (!picture) return;
        const { source, width, height } = picture;
        Object.assign(this, { source, width, height });
        came(picture);
        done();
      });
    });
  }

  override open(): Promise<void> {
    return this.arrival;
  }
}

/** Cuts pictures out of a host's atlases, which come when they are first shown. */
export class AtlasPictures {
  textures: NonNullable<UiFile['textures']> = {};
  atlas: AtlasFile = {};
  folder = '';
  load!: Loader;
  private readonly images = new Map<string, Picture>();

  /** Calls back with the picture once it is there, and never for one that does not exist. */
  find(texture: string, found: (frame: SpriteFrame) => void): void {
    const piece = this.pieceOf(texture);
    if (piece) this.image(piece.fileName, picture => found(piece.cut(picture)));
  }

  /** The picture at once, empty until its atlas is there, which is fetched anew. */
  frameOf(texture: string): SpriteFrame | undefined {
    const piece = this.pieceOf(texture);
    if (!piece) {
      console.error('UIConfig: no such texture', texture);
      return undefined;
    }
    const { fileName, cut } = piece;
    return cut(new Coming(this.addressOf(fileName), this.load, picture => this.add(fileName, picture)));
  }

  private pieceOf(texture: string) {
    const [atlasName, name] = texture.split('/');
    const { fileName, frame } = (Object.hasOwn(this.atlas, atlasName) && this.atlas[atlasName]) || {};
    if (!fileName || !frame || !Object.hasOwn(frame, name)) return undefined;
    const [x, y, width, height] = frame[name];
    const { l = 0, r = 0, t = 0, b = 0 } = this.textures[`${atlasName}/${name}`] ?? {};
    const inset = l || r || t || b ? ([l, r, t, b] as const) : null;
    const cut = (picture: Picture) => new SpriteFrame(picture, { x, y, width, height }, 1, inset, name);
    return { fileName, cut };
  }

  private addressOf(fileName: string): string {
    return `${this.folder.replace(/\/$/, '')}/${fileName}.png`;
  }

  private image(fileName: string, found: (picture: Picture) => void): void {
    const known = this.images.get(fileName);
    if (known) {
      found(known);
      return;
    }
    this.load(this.addressOf(fileName), (_error, picture) => {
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
