import { Align, engine, Node, Sprite, scene } from '../engine';
import { DESIGN } from '../global/limits';
import { isIos } from '../lib/host';
import { Notch } from './notch';

/** Pictures that are made for the design reach to the edges of windows between these ratios of width to height. */
const USUAL = { narrowest: 0.75, widest: 0.8 };
const BACKDROP = 'art/common/mask-bg';

/** Fits what the player sees to the window: it keeps out of a notch, and shrinks where the window is narrow. */
export class ScreenFit {
  readonly notch = new Notch();
  private backdrop: Node | undefined;

  /** The holders are as large as what can be used of the window. */
  constructor(private readonly holders: readonly Node[]) {}

  fit(): void {
    this.describeHost();
    const ratioScene = scene.width / scene.height;
    if (MiniGame || ratioScene < USUAL.narrowest || ratioScene > USUAL.widest) this._setMaxWidth();
    const { top, bottom, width: lost } = this.notch.cut(scene);
    const height = scene.height - top - bottom;
    const missing = Math.max(0, DESIGN.width / DESIGN.height - (scene.width - lost) / height);
    const scale = 1 - 2 * missing;
    globalThis.ViewScaleSmall = scale;
    globalThis.WinSize = { width: scene.width / scale, height: height / scale };
    for (const holder of this.holders) {
      holder.scale = scale;
      const align = holder.getComponent(Align)!;
      Object.assign(align, { top, bottom });
      engine.needsArranging(align);
    }
  }

  private describeHost(): void {
    globalThis.IsWxGame = !!MiniGame;
    globalThis.IosWxGame ||= IsWxGame && isIos();
    globalThis.HideRecBtn = IosWxGame && !globalThis.showRechageBtn;
  }

  /** A pattern behind everything: some pictures do not reach to the edges of an unusual window. */
  private _setMaxWidth(): void {
    if (this.backdrop) return;
    const node = new Node('backdrop');
    this.backdrop = node;
    Object.assign(node.addComponent(Align), { left: 0, right: 0, top: 0, bottom: 0 });
    const sprite = node.addComponent(Sprite);
    Object.assign(sprite, { type: 'tiled', sizeMode: 'custom' });
    scene.addChild(node, -1);
    kivra.ResMgr.getSpriteFrameFromNet(BACKDROP, (_error, frame) => {
      sprite.spriteFrame = frame;
    });
  }
}
