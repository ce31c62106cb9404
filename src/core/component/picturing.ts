import { engine, type Node, type Sprite, type SpriteFrame } from '../../engine';
import { getHeadPath, getItemPath } from '../pictures/picture_paths';
import { clearPicture, isShown, type PictureSprite, type ShownPicture, showPicture } from '../pictures/shown_picture';
import { Timing } from './timing';

type Pictured = (failed: boolean, sprite?: Sprite | null, frame?: SpriteFrame | null) => void;
type HeadRequest<E> = [
  sprite: PictureSprite,
  cardId: number,
  scale?: number | null,
  callback?: ((...result: [...Required<Parameters<Pictured>>, extra?: E]) => void) | null,
  extra?: E,
  releaseOld?: boolean,
  showWhirl?: boolean,
];

/** Seconds between a request and its load: what is asked for and changed at once loads nothing. */
const LOAD_DELAY = 0.1;
const WHIRL_SHARE = 0.8;

/** What a sprite waits for. */
interface Request {
  readonly path: string;
  readonly owner: Picturing;
}

/** The newest request of each sprite. */
const wanted = new WeakMap<Sprite, Request>();

/** Shows pictures of the content server on its sprites, and gives back each when it ends. */
export abstract class Picturing extends Timing {
  /** What it has put on sprites. */
  private _netList: ShownPicture[] = [];
  /** What did not come: it is asked for again once the link is back. */
  private missed: Map<PictureSprite, string> | undefined;
  /** Spinners that are wanted, each with its node once that is there. */
  private readonly _whirlList = new Set<{ node?: Node }>();

  /** Scale of a head or an item, where the caller names none. */
  getConfigScale(_id: number): number {
    return 1;
  }

  /**
   * Shows the picture of a path, without its extension. The newest request of a sprite wins; the others are never
   * called back. The callback follows when the picture has been drawn.
   */
  autoSetSprite(
    sprite: PictureSprite | null | undefined,
    path: string,
    callback?: Pictured,
    keepOldFrame?: boolean,
    releaseOld?: boolean,
    showWhirl?: boolean,
  ): void {
    if (!sprite?.isValid || !path) {
      callback?.(true);
      return;
    }
    this.missed?.delete(sprite);
    if (isShown(sprite, path)) {
      wanted.delete(sprite);
      callback?.(false, sprite, sprite.spriteFrame);
      return;
    }
    const pending = wanted.get(sprite);
    if (pending?.path === path && pending.owner === this) return;
    const request = { path, owner: this };
    wanted.set(sprite, request);
    if (releaseOld || !keepOldFrame) clearPicture(sprite);
    const whirl = showWhirl ? this.startWhirl(sprite) : undefined;
    this.scheduleOnce(() => {
      if (wanted.get(sprite) !== request) {
        if (whirl) this.endWhirl(whirl);
        return;
      }
      kivra.ResMgr.getSpriteFrameFromNet(path, (_error, frame) => {
        if (whirl) this.endWhirl(whirl);
        this.takePicture(sprite, request, frame, callback);
      });
    }, LOAD_DELAY);
  }

  private takePicture(sprite: PictureSprite, request: Request, frame: SpriteFrame | null, callback?: Pictured): void {
    const { path } = request;
    const isWanted = this.isValid && wanted.get(sprite) === request;
    if (isWanted) wanted.delete(sprite);
    const shows = isWanted && sprite.isValid;
    if (frame && shows) {
      const picture = showPicture(sprite, path, frame);
      this._netList = [...this._netList.filter(({ isHeld }) => isHeld), picture];
    }
    if (frame && !shows) kivra.ResMgr.releaseWebRes(`${path}.png`);
    if (!frame && shows) this.miss(sprite, path);
    if (callback && isWanted) engine.afterDraw(() => callback(!frame || !shows, sprite, frame));
  }

  private miss(sprite: PictureSprite, path: string): void {
    if (!this.missed) this.addStateLister(() => this.askAgain(), 'NetReconnected');
    this.missed ??= new Map();
    this.missed.set(sprite, path);
  }

  private askAgain(): void {
    const missed = [...(this.missed ?? [])];
    this.missed?.clear();
    for (const [sprite, path] of missed) if (!sprite.spriteFrame) this.autoSetSprite(sprite, path);
  }

  /** Entries are the arguments of `autoSetSprite`, without the callback; `done` follows when all have ended. */
  autoSetSpriteBat(
    entries: readonly (readonly [PictureSprite, string, unknown?, boolean?, boolean?, boolean?])[],
    done?: () => void,
  ): void {
    let left = entries.length;
    if (!left) done?.();
    for (const [sprite, path, , ...options] of entries) {
      this.autoSetSprite(sprite, path, () => --left || done?.(), ...options);
    }
  }

  // ---- heads and items

  autoSetHeadSprite<E>(...request: HeadRequest<E>): void {
    this.setHead(false, ...request);
  }

  /** The hero's real head, where heads are drawn apart from figures. */
  autoSetRealHeadSprite<E>(...request: HeadRequest<E>): void {
    this.setHead(true, ...request);
  }

  private setHead<E>(headDir: boolean, ...request: HeadRequest<E>): void {
    const [sprite, cardId, scale, callback, extra, releaseOld, showWhirl] = request;
    const done: Pictured = (failed, _sprite, frame) => callback?.(failed, sprite, frame ?? null, extra);
    this.setScaled(
      sprite,
      getHeadPath(cardId, headDir),
      scale ?? this.getConfigScale(cardId),
      done,
      releaseOld,
      showWhirl,
    );
  }

  /** Mind the order of the last two: heads have it the other way round. */
  autoSetItemSprite(
    sprite: PictureSprite,
    itemId: number,
    scale?: number | null,
    callback?: Pictured | null,
    showWhirl?: boolean,
    releaseOld?: boolean,
  ): void {
    const size = scale ?? this.getConfigScale(itemId);
    this.setScaled(sprite, getItemPath(itemId), size, callback ?? undefined, releaseOld, showWhirl);
  }

  private setScaled(
    sprite: PictureSprite,
    path: string | undefined,
    scale: number,
    callback?: Pictured,
    releaseOld?: boolean,
    showWhirl?: boolean,
  ): void {
    const show: Pictured = (failed, _sprite, frame) => {
      if (!failed && scale && scale !== 1) sprite.node.scale = scale;
      callback?.(failed, sprite, frame);
    };
    this.autoSetSprite(sprite, path ?? '', show, false, releaseOld, showWhirl);
  }

  // ---- release

  /** Clears the sprite and gives its picture back; without a sprite, one that it had loaded for the path. */
  releaseNetPath(sprite: PictureSprite | null, path?: string): void {
    if (sprite) clearPicture(sprite);
    else this._netList.find(picture => picture.isHeld && picture.path === path)?.giveBack();
  }

  releaseHeadSprite(sprite: PictureSprite | null, cardId: number): void {
    this.releaseNetPath(sprite, getHeadPath(cardId));
  }

  releaseItemSprite(sprite: PictureSprite | null, itemId: number): void {
    this.releaseNetPath(sprite, getItemPath(itemId));
  }

  override onDestroy(): void {
    super.onDestroy();
    for (const picture of this._netList) picture.giveBack();
  }

  // ---- spinner

  private startWhirl({ node }: Sprite): { node?: Node } {
    const whirl: { node?: Node } = {};
    this._whirlList.add(whirl);
    this.scheduleOnce(() => {
      if (!this._whirlList.has(whirl)) return;
      kivra.ResMgr.loadPref('common_whirl_unit', (_error, spinner) => {
        if (!spinner) return;
        if (!node.isValid || !this._whirlList.has(whirl)) {
          spinner.destroy();
          return;
        }
        const share = (room: number, own: number) => (room ? room / own : 1);
        spinner.scale = WHIRL_SHARE * Math.min(share(node.width, spinner.width), share(node.height, spinner.height));
        spinner.setPosition((0.5 - node.anchorX) * node.width, (0.5 - node.anchorY) * node.height);
        node.addChild(spinner);
        whirl.node = spinner;
      });
    }, LOAD_DELAY);
    return whirl;
  }

  private endWhirl(whirl: { node?: Node }): void {
    this._whirlList.delete(whirl);
    whirl.node?.destroy();
  }
}
