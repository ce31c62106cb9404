import { Align, type Component, engine, Node, TOUCH_TYPES, TOUCHES } from '../../engine';
import type { DataOf, Named, Opened, ScriptOf } from '../../global/view_names';
import { CONTAINER } from '../../global/views';
import { addUIActionLog } from '../../helpers/logs';
import { InputMask } from './input_mask';
import { BEHIND, bindLayers, layerOf } from './layers';
import { OpenViews, STATIC } from './open_views';

/** What the manager looks for on a view's script; all of it is optional. */
interface ViewScript extends Component {
  /** Gets the open data, before the view is attached. */
  initData?(data: unknown): void;
  /** Height of the marquee while the view is on top. */
  broadCastPosY?: number;
  close?(): void;
  setCanGoBack?(on: boolean): void;
}

/** How a view opens. The data may be left out where the view's script can do without. */
type Manner<Name extends string> = [
  ...(undefined extends DataOf<Name> ? [z?: number, openData?: DataOf<Name>] : [z: number, openData: DataOf<Name>]),
  noTouchBlock?: boolean,
  toLoadLayer?: boolean,
  toUiLayer?: boolean,
];
type OpenArguments = [name: string, callback?: Opened<string>, ...manner: Manner<string>];

const NEW_FUNCTION = 'main_newfunc_pop';
/** Written here, because the tables may be missing too. */
const NOT_LOADED = '网络不稳，请稍后再试';

/** Opens and closes views by name, one of each. */
export abstract class Views extends OpenViews {
  /** Everything is being closed for a new login: nothing may open in its place. */
  isResetting = false;

  private _saveViews: OpenArguments[] = [];
  /** What to do with views once they are there. */
  private readonly setUps = new Map<string, (view: never) => void>();
  private readonly fallbacks = new Map<string, () => void>();

  abstract showTips(text: string): void;
  abstract showLoadingCircle(name?: string): void;
  abstract hideLoadingCircle(name?: string): void;
  abstract setBroadcastPos(y?: number): void;

  init(holder: Node): void {
    this.initViewMgr(holder);
    const [first] = this._saveViews;
    if (first) this.showUI(...first);
  }

  /** Fits the layers to the window. */
  initViewMgr(holder: Node): void {
    holder.scale = ViewScaleSmall;
    holder.setSize(WinSize.width, WinSize.height);
    const isFirst = !this.layers;
    this.layers = bindLayers(holder);
    if (isFirst) this.listen();
  }

  protected listen(): void {
    const { maskPreNode, click_node } = this.layers;
    this.mask = new InputMask(maskPreNode);
    maskPreNode.on('touch-end', () => this.closeUI(NEW_FUNCTION));
    click_node.swallowsTouches = false;
    for (const type of TOUCH_TYPES) click_node.on(type, () => kivra.TimeMgr.resetOptionTimeCount());
  }

  // ---- opening

  /**
   * Opens a view in the layer that its name chooses. One that is open already is shown again, without the open data.
   * The callback follows the view's `onLoad` and `onEnable`; a second one for a view that still loads is not called.
   * A view that cannot be opened is forgotten, and the player is told; `ifFailed` tells whoever opens it.
   */
  showUI<Name extends string>(name: Named<Name>, callback?: Opened<Name>, ...manner: Manner<Name>): void;
  showUI(
    name: string,
    callback?: Opened<string>,
    z = 0,
    openData?: unknown,
    noTouchBlock?: boolean,
    toLoadLayer?: boolean,
    toUiLayer?: boolean,
  ): void {
    if (!this.layers) {
      this._saveViews.push([name, callback, z, openData, noTouchBlock, toLoadLayer, toUiLayer]);
      return;
    }
    const open = this._views.get(name);
    if (open) {
      this.showAgain(open, name, callback);
      return;
    }
    const holder = makeHolder(name);
    this._views.set(name, holder);
    this.showLoadingCircle(name);
    const layer = this.layers[layerOf(name, z, toLoadLayer, toUiLayer)];
    kivra.ResMgr.loadPref(name, (error, node) => {
      this.hideLoadingCircle(name);
      // closed before it was there: nothing is wrong
      if (!holder.isValid) {
        node?.destroy();
        return;
      }
      if (!node) this.reportMissing(name, error);
      if (!node || !this.attach(holder, node, openData, () => layer.addChild(holder, z === BEHIND ? -1 : z))) {
        this.giveUp(name, holder);
        return;
      }
      if (!noTouchBlock) for (const type of TOUCHES) holder.on(type, keepTouch);
      this.opened(name, node, callback);
    });
  }

  /** False when the view fails at its first steps. */
  private attach(holder: Node, node: Node, openData: unknown, show: () => void): boolean {
    const view = node.getComponent(node.name) as ViewScript | null;
    const isReady = engine.attempt(() => {
      view?.initData?.(openData);
      if (view) this.setBroadcastPos(view.broadCastPosY ?? 0);
      holder.addChild(node);
      show();
    }, `${node.name}.initData`);
    return isReady && !view?.broken;
  }

  private opened(name: string, node: Node, callback?: Opened<string>): void {
    const view = node.getComponent(name) as Component;
    this.fallbacks.delete(name);
    this.drawUncovered();
    addUIActionLog(1, name);
    kivra.NewStore.triggerDesignListener('openChat');
    engine.attempt(() => callback?.(view, node), `who opened ${name}`);
    if (view) this.runSetUp(name, view);
  }

  /** What to do in case the view that loads cannot be opened. */
  ifFailed<Name extends string>(name: Named<Name>, call: () => void): void {
    if (this._views.has(name) && !this.rootOf(name)) this.fallbacks.set(name, call);
  }

  /** Opens a view, or takes the open one, and sets it up. While it still loads, the newest set-up counts. */
  showWith<Name extends string>(
    name: Named<Name>,
    setUp: (view: ScriptOf<Name>) => void,
    z = 0,
    toLoadLayer = false,
  ): void {
    this.setUps.set(name, setUp);
    this.showUI<string>(name, view => this.runSetUp(name, view), z, undefined, false, toLoadLayer);
  }

  /** Whether somebody waits for a view to set it up. */
  isExpected(name: string): boolean {
    return this.setUps.has(name);
  }

  private runSetUp(name: string, view: Component): void {
    const setUp = this.setUps.get(name);
    this.setUps.delete(name);
    // half set up it might be a window without a word or a way out
    if (setUp && !engine.attempt(() => setUp(view as never), `set-up of ${name}`)) this.closeUI(name);
  }

  private showAgain(holder: Node, name: string, callback?: Opened<string>): void {
    this.setShown(holder, true);
    if (holder.parent) holder.parent.active = true;
    const node = holder.children[0];
    if (node) callback?.(node.getComponent(name) as Component, node);
  }

  /** The file of a view or a unit has not come, however often it was asked for. */
  reportMissing(name: string, error: unknown): void {
    console.error('showUI ERROR: ', name, error);
    this.showTips(NOT_LOADED);
  }

  /** Leaves no trace of a view that could not be opened: the next time it is opened anew. */
  private giveUp(name: string, holder: Node): void {
    const fallback = this.fallbacks.get(name);
    holder.destroy();
    if (this._views.get(name) === holder) this.forget(name);
    fallback?.();
  }

  private forget(name: string): void {
    this._views.delete(name);
    this.setUps.delete(name);
    this.fallbacks.delete(name);
  }

  // ---- closing

  /** False when nothing of that name is open. The key of a page closes the container that shows it. */
  closeUI<Name extends string>(name: Named<Name>): boolean {
    const open = this._views.has(name) || this.getComUIChildName() !== name ? name : CONTAINER;
    const holder = this._views.get(open);
    if (!holder) return false;
    for (const type of TOUCHES) holder.off(type);
    holder.destroy();
    this.forget(open);
    const { NewStore } = kivra;
    if (!this.getShowUINum()) NewStore.triggerDesignListener('HaveCloseAllUI');
    NewStore.triggerDesignListener('openChat');
    addUIActionLog(2, open);
    this.openSaved(open);
    this.setBroadcastPos();
    return true;
  }

  /** Views asked for before the layers were there open one after the other. */
  private openSaved(closed: string): void {
    if (!this._saveViews.length) return;
    if (this._saveViews[0][0] === closed) this._saveViews.shift();
    const [next] = this._saveViews;
    if (next) this.showUI(...next);
  }

  /** Closes all but the stage, the city, the main screen and what is to be kept, newest first. */
  closeAllUI(keep: readonly string[] = []): void {
    for (const name of [...this._views.keys()].reverse()) {
      const page = name === CONTAINER ? this.getComUIChildName() : false;
      if (STATIC.includes(name) || keep.includes(name) || (page && keep.includes(page))) continue;
      // whoever closes all goes elsewhere
      (this.rootOf(name)?.getComponent(name) as ViewScript | null)?.setCanGoBack?.(false);
      this.closeUI(name);
    }
  }

  /** Closes everything, for a new login. */
  closeAllUIContainStatic(): void {
    this.isResetting = true;
    for (const name of [...this._views.keys()]) this.closeUI(name);
    engine.afterDraw(() => {
      this.isResetting = false;
    });
  }

  /** The view stays open, but nobody sees it. */
  hideUI<Name extends string>(name: Named<Name>): void {
    const holder = this._views.get(name);
    if (holder) this.setShown(holder, false);
  }

  private setShown(holder: Node, isShown: boolean): void {
    if (holder.active === isShown) return;
    holder.active = isShown;
    kivra.NewStore.triggerDesignListener('openChat');
  }
}

function keepTouch(): void {}

function makeHolder(name: string): Node {
  const holder = new Node(`${name}_holder`);
  holder.setAnchor(0, 1);
  holder.setSize(WinSize.width, WinSize.height);
  Object.assign(holder.addComponent(Align), { left: 0, right: 0, top: 0, bottom: 0 });
  return holder;
}
