import { ExtensionType, extensions, type GLTextureUploader, Texture, TextureSource } from 'pixi.js';
import { type Inset, Picture, SpriteFrame } from '../assets/picture';
import { type Place, Shelves } from './shelves';

/** Paints with its upper left corner at 0, 0, in pixels. */
export type Paint = (context: CanvasRenderingContext2D) => void;

/** Something the client painted itself, on a texture that many share. */
export interface Painting {
  readonly key: string;
  /** With its margin. */
  readonly place: Place;
  readonly sheet: Sheet;
  readonly paint: Paint;
  users: number;
}

/** Pixels; every device can do this. */
const SHEET_SIZE = 2048;
/** Around each painting, so that no neighbour shines in. What is painted may reach into it. */
const MARGIN = 1;

/** Stands for every sheet where only the size matters. */
const SHEET = new Picture('', SHEET_SIZE, SHEET_SIZE);

/** Filled when the graphics card asks for it, so also after it has lost everything. */
class Sheet extends TextureSource {
  override uploadMethodId = 'sheet';
  readonly texture: Texture;
  readonly shelves = new Shelves(SHEET_SIZE, SHEET_SIZE);
  readonly paintings = new Set<Painting>();
  /** Taken, but not painted yet. */
  readonly fresh = new Set<Painting>();

  constructor() {
    super({ width: SHEET_SIZE, height: SHEET_SIZE });
    this.texture = new Texture({ source: this });
  }

  drop(painting: Painting): void {
    this.paintings.delete(painting);
    this.fresh.delete(painting);
    this.shelves.remove(painting.place);
  }
}

/** Keeps what is painted: the same text in the same look is painted once, and stays as long as there is room. */
export class Sheets {
  private readonly paintings = new Map<string, Painting>();
  private readonly sheets: Sheet[] = [];

  /** `key` tells paintings apart. Each taken one is to be given back. */
  take(key: string, width: number, height: number, paint: Paint): Painting {
    const painting = this.paintings.get(key) ?? this.add(key, width + 2 * MARGIN, height + 2 * MARGIN, paint);
    painting.users++;
    return painting;
  }

  give(painting: Painting): void {
    painting.users--;
  }

  /** Paints what has been taken since the last frame. */
  update(): void {
    for (const sheet of this.sheets) if (sheet.fresh.size) sheet.update();
  }

  private add(key: string, width: number, height: number, paint: Paint): Painting {
    const [sheet, place] = this.findRoom(width, height);
    const painting = { key, place, sheet, paint, users: 0 };
    this.paintings.set(key, painting);
    sheet.paintings.add(painting);
    sheet.fresh.add(painting);
    return painting;
  }

  private findRoom(width: number, height: number): [Sheet, Place] {
    for (const attempt of [() => {}, () => this.dropUnused(), () => this.sheets.push(new Sheet())]) {
      attempt();
      for (const sheet of this.sheets) {
        const place = sheet.shelves.put(width, height);
        if (place) return [sheet, place];
      }
    }
    throw new Error(`${width} × ${height} is too large to paint`);
  }

  private dropUnused(): void {
    for (const painting of this.paintings.values()) {
      if (painting.users) continue;
      this.paintings.delete(painting.key);
      painting.sheet.drop(painting);
    }
  }
}

/** A painting as a frame like any other, with `scale` pixels a unit. */
export function frameOf({ place }: Painting, scale: number, inset: Inset | null = null): SpriteFrame {
  const { x, y, width, height } = place;
  const rect = { x: x + MARGIN, y: y + MARGIN, width: width - 2 * MARGIN, height: height - 2 * MARGIN };
  return new SpriteFrame(SHEET, rect, scale, inset);
}

let easel: CanvasRenderingContext2D | undefined;

/** Paints in the upper left corner of a canvas that serves all. */
function painted({ place: { width, height }, paint }: Painting): CanvasRenderingContext2D {
  if (!easel) {
    const canvas = document.createElement('canvas');
    easel = canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
  }
  const { canvas } = easel;
  if (canvas.width < width || canvas.height < height) {
    canvas.width = Math.max(canvas.width, width);
    canvas.height = Math.max(canvas.height, height);
  }
  easel.clearRect(0, 0, width, height);
  easel.save();
  easel.translate(MARGIN, MARGIN);
  paint(easel);
  easel.restore();
  return easel;
}

const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'sheet' },
  id: 'sheet',
  upload(source, texture, gl, version) {
    const sheet = source as Sheet;
    const { target, internalFormat, format, type } = texture;
    const isNew = texture.width !== SHEET_SIZE;
    if (isNew) gl.texImage2D(target, 0, internalFormat, SHEET_SIZE, SHEET_SIZE, 0, format, type, null);
    texture.width = texture.height = SHEET_SIZE;
    for (const painting of isNew ? sheet.paintings : sheet.fresh) {
      const { x, y, width, height } = painting.place;
      const context = painted(painting);
      // only WebGL 2 takes a part of a canvas; reading pixels back is slow
      if (version === 2) gl.texSubImage2D(target, 0, x, y, width, height, format, type, context.canvas);
      else gl.texSubImage2D(target, 0, x, y, format, type, context.getImageData(0, 0, width, height));
    }
    sheet.fresh.clear();
  },
};
extensions.add(uploader);
