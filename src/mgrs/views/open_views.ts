import { Component, frameByName, type Node, OPAQUE, type Sprite } from '../../engine';
import type { Named, ScriptOf } from '../../global/view_names';
import { BotUI, CONTAINER, HideChat } from '../../global/views';
import type { InputMask } from './input_mask';
import type { LayerName, Layers } from './layers';

/** The screen whose pages are views of their own. */
interface PageContainer extends Component {
  getComBaseKey(): string | undefined;
  getPreUiJs(name: string): Component | null;
}

const STAGE = 'main_scene_sys';
export const SCENES = [STAGE, 'city_scene_sys'];
/** Views that closing everything leaves open. */
export const STATIC = ['main_sys', ...SCENES];
const TOP_LAYERS: LayerName[] = ['load_view', 'pop_view', 'ui_view', 'scene_view'];
/** Where full screens cover each other, from back to front. */
const COVERED_LAYERS: LayerName[] = ['scene_view', 'ui_view', 'pop_view'];

/** Knows which views are open, and which of them is on top. */
export abstract class OpenViews extends Component {
  /** Holders of the open views, also of those still loading, oldest first. */
  protected readonly _views = new Map<string, Node>();
  protected layers!: Layers;
  protected mask!: InputMask;
  private _showMain = 0;

  isUIShow<Name extends string>(name: Named<Name>): boolean {
    return !!this._views.get(name)?.active;
  }

  /** The holder of an open view, shown, hidden or still loading. */
  isUIExit<Name extends string>(name: Named<Name>): Node | undefined {
    return this._views.get(name);
  }

  /** The view's root node, or the container's when it shows the page of that name. */
  getUIByName<Name extends string>(name: Named<Name>): Node | null {
    return this.rootOf(name) ?? (name && this.getComUIChildName() === name ? this.rootOf(CONTAINER) : null) ?? null;
  }

  getUIJsByName<Name extends string>(name: Named<Name>): ScriptOf<Name> | null {
    const root = this.getUIByName(name);
    return (root?.getComponent(name) ?? root?.find(name)?.getComponent(name) ?? null) as ScriptOf<Name> | null;
  }

  /** The name of the page that the container shows. */
  getComUIChildName(): string | false {
    return this.container?.getComBaseKey() || false;
  }

  protected get container(): PageContainer | undefined {
    return this.rootOf(CONTAINER)?.getComponent(CONTAINER) as unknown as PageContainer | undefined;
  }

  protected rootOf(name: string): Node | undefined {
    return this._views.get(name)?.children[0];
  }

  /** How many views are open, the ones that always stay and `except` not counted. */
  getShowUINum(except?: string): number {
    return [...this._views.keys()].filter(name => name !== except && !STATIC.includes(name)).length;
  }

  /** The root node of the view that the player sees in front. */
  topUI(): Node | undefined {
    for (const layer of TOP_LAYERS) {
      const root = topOf(this.layers[layer]);
      if (root) return root;
    }
    return undefined;
  }

  _getSceneTopUI(): Node | undefined {
    return topOf(this.layers.scene_view);
  }

  /** The name of the view in front, unless it is an expected one. */
  checkTopUI(expected: string | readonly string[]): string | undefined {
    const top = this.topUI()?.name;
    const names = typeof expected === 'string' ? [expected] : [...expected, ...STATIC];
    return top && !names.includes(top) ? top : undefined;
  }

  /** The first of the views that belong to the bottom bar and are shown. */
  isBotUIShow(): Node | undefined {
    const name = HideChat.find(each => this.isUIShow(each));
    return name ? this.rootOf(name) : undefined;
  }

  /**
   * The player watches the idle stage: neither a page of the bottom bar nor the city nor anything else is open. A battle
   * lies behind the main screen, as the stage does.
   */
  isStageWatched(): boolean {
    const isInFront = this._getSceneTopUI()?.name === STAGE && !this.checkTopUI([]);
    return isInFront && !BotUI.some(name => this.isUIShow(name));
  }

  getGuideView(): Node {
    return this.layers.guide_view;
  }

  getInfoView(): Node {
    return this.layers.info_view;
  }

  getUIView(): Node {
    return this.layers.ui_view;
  }

  // ---- input mask, main stage

  showMaskBtn(name: string): void {
    this.mask.show(name);
  }

  hideMaskBtn(name?: string): void {
    this.mask.hide(name);
  }

  forceHideMask(): void {
    this.mask.clear();
  }

  isShowMaskBtn(): boolean {
    return this.mask.isShown;
  }

  /** A view covers the whole screen: neither the idle stage nor whatever else lies behind it need be drawn. */
  hideMain(): void {
    this._showMain++;
    this.drawUncovered();
  }

  showMain(): void {
    this._showMain--;
    this.drawUncovered();
  }

  /** What lies below a full screen lives on, but is not drawn. */
  protected drawUncovered(): void {
    const holders = COVERED_LAYERS.flatMap(layer => this.layers[layer].children);
    const cover = this._showMain > 0 ? holders.findLastIndex(isCover) : -1;
    for (const [place, holder] of holders.entries()) holder.opacity = place < cover ? 0 : OPAQUE;
  }

  /** Gives a sprite the pattern that dims what lies behind a view. */
  setMaskPic(sprite: Sprite): void {
    sprite.sizeMode = 'custom';
    sprite.type = 'tiled';
    sprite.spriteFrame = frameByName('mask');
  }
}

function isCover({ isValid, active, children: [root] }: Node): boolean {
  return isValid && active && !!(root?.getComponent(root.name) as { hideMain?: boolean } | null)?.hideMain;
}

function topOf(layer: Node): Node | undefined {
  const holder = layer.children.findLast(each => each.isValid && each.active);
  return holder?.children.find(root => root.isValid);
}
