import { engine, type Node, type Sprite, type SpriteFrame } from '../../engine';
import { getHeadPath, getItemPath } from '../pictures/picture_paths';
import { Timing } from './timing';

/** A sprite that shows a picture of the content server. */
export type PictureSprite = Sprite & { _picPath?: string | null };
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

/** Shows pictures of the content server on its sprites, and gives back each when it ends. */
export abstract class Picturing extends Timing {
  /** What each sprite is waiting for; null once destroyed. */
  private _sploader: Map<Sprite, string> | null = new Map();
  /** Paths of the pictures it holds. */
  private _netList: string[] = [];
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
    if (sprite._picPath === path) {
      this._sploader?.delete(sprite);
      callback?.(false, sprite, sprite.spriteFrame);
      return;
    }
    if (releaseOld && sprite._picPath) this.releaseNetPath(sprite, sprite._picPath);
    if (this._sploader?.get(sprite) === path) return;
    this._sploader?.set(sprite, path);
    if (!keepOldFrame) clear(sprite);
    const whirl = showWhirl ? this.startWhirl(sprite) : undefined;
    this.scheduleOnce(() => {
      kivra.ResMgr.getSpriteFrameFromNet(path, (_error, frame) => {
        if (whirl) this.endWhirl(whirl);
        this.takePicture(sprite, path, frame, callback);
      });
    }, LOAD_DELAY);
  }

  private takePicture(sprite: PictureSprite, path: string, frame: SpriteFrame | null, callback?: Pictured): void {
    if (this._sploader?.get(sprite) !== path) {
      if (frame) kivra.ResMgr.releaseWebRes(`${path}.png`);
      return;
    }
    this._sploader.delete(sprite);
    if (frame) this._netList.push(path);
    const failed = !frame || !sprite.isValid;
    if (!failed) {
      sprite.spriteFrame = frame;
      sprite._picPath = path;
    }
    if (callback) engine.afterDraw(() => callback(failed, sprite, frame));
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

  /** Clears the sprite and gives its picture back. */
  releaseNetPath(sprite: PictureSprite | null, path?: string): void {
    if (sprite) clear(sprite);
    const index = path ? this._netList.indexOf(path) : -1;
    if (index < 0) return;
    this._netList.splice(index, 1);
    kivra.ResMgr.releaseWebRes(`${path}.png`);
  }

  releaseHeadSprite(sprite: PictureSprite | null, cardId: number): void {
    this.releaseNetPath(sprite, getHeadPath(cardId));
  }

  releaseItemSprite(sprite: PictureSprite | null, itemId: number): void {
    this.releaseNetPath(sprite, getItemPath(itemId));
  }

  override onDestroy(): void {
    super.onDestroy();
    this._sploader = null;
    for (const path of this._netList) kivra.ResMgr.releaseWebRes(`${path}.png`);
    this._netList = [];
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

function clear(sprite: PictureSprite): void {
  sprite._picPath = null;
  sprite.spriteFrame = null;
}
