import type { Node } from '../node';
import { Sprite } from '../widgets/sprite';
import { dropOld, keep, takeBack } from './kept';
import { load } from './loader';
import { type Atlas, type Inset, Picture, release, SpriteFrame } from './picture';

/** How a sheet is written down: each frame's left, top, width, height and, where it stretches, its inset. */
export interface SheetFile {
  width: number;
  height: number;
  /** Pixels of a unit. */
  scale: number;
  frames: Record<string, readonly number[]>;
}

/** The picture of an atlas. It comes when somebody shows one of the frames, and goes when nobody does any more. */
export class Sheet extends Picture {
  private request: Promise<void> | undefined;
  /** Nobody has it, and nobody has had it painted since the last look. */
  private isIdle = false;

  /** Tells that it is in use, however short: numbers of a fight come and go. */
  touch(): void {
    this.isIdle = false;
    takeBack(this);
  }

  /** Fetches it, once for all who ask. */
  open(): Promise<void> {
    this.touch();
    this.request ??= load<Picture>(this.url).then(
      ({ source }) => {
        this.source = source;
      },
      error => {
        this.request = undefined;
        throw error;
      },
    );
    return this.request;
  }

  /** Lets it go when nobody has touched it since it was found without use. */
  rest(isUsed: boolean): void {
    const wasIdle = this.isIdle;
    this.isIdle = !isUsed;
    if (isUsed) takeBack(this);
    else if (wasIdle && this.source) keep(this, () => this.close());
  }

  private close(): void {
    release(this);
    this.request = undefined;
  }
}

const sheets: Sheet[] = [];

/** The frames of a sheet that nobody has fetched yet. */
export function readSheet(url: string, { width, height, scale, frames }: SheetFile): Atlas {
  const picture = new Sheet(url, width, height);
  sheets.push(picture);
  const list = Object.entries(frames).map(([name, [x, y, w, h, ...inset]]): [string, SpriteFrame] => [
    name,
    new SpriteFrame(
      picture,
      { x, y, width: w, height: h },
      scale,
      inset.length ? (inset as unknown as Inset) : null,
      name,
    ),
  ]);
  return { picture, frames: new Map(list) };
}

/** Seconds after which whoever misses a picture asks again. */
const PATIENCE = 3;

/** Whether a picture can be drawn now; `then` is called when one that was missing has come, or is to be asked for again. */
export function hasPicture(picture: Picture, then: () => void): boolean {
  if (!(picture instanceof Sheet) || typeof document === 'undefined') return true;
  picture.touch();
  if (picture.source) return true;
  picture.open().then(then, error => {
    console.error(error);
    setTimeout(then, PATIENCE * 1000);
  });
  return false;
}

/** Gives back the sheets that no sprite in a tree of nodes has shown for a while, and every picture left long ago. */
export function restSheets(tree: Node): void {
  const used = new Set<Picture | undefined>();
  const look = (node: Node) => {
    used.add(node.getComponent(Sprite)?.spriteFrame?.picture);
    node.children.forEach(look);
  };
  look(tree);
  for (const sheet of sheets) sheet.rest(used.has(sheet));
  dropOld();
}
