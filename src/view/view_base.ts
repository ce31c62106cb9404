import { BaseComponent } from '../core/component/base_component';
import {
  Align,
  type Component,
  engine,
  fadeIn,
  type Label,
  Node,
  type Prefab,
  parallel,
  Sprite,
  scaleTo,
  sequence,
  type TouchEvent,
} from '../engine';
import type { DataOf, Named, Plain, ScriptOf } from '../global/view_names';
import { CONTAINER, type ViewId } from '../global/views';
import { addUIActionLog } from '../helpers/logs';
import { openDesignatedUI } from '../helpers/ways/navigation';
import { Config } from '../tables/config';

type RedPointCall = Parameters<typeof kivra.RPMgr.addRPListener>[1];
type Added<Name extends string> = (view: ScriptOf<Name>, node: Node, extra?: unknown) => void;

/** What a view needs to open another one when it ends. */
interface BackData {
  backViewId?: ViewId;
  backData?: object;
  initData?: BackData;
}

/** The screen that shows views as its pages, as far as its pages call it. */
interface Container extends Component {
  close(): void;
  setSpTitle(name: string): void;
  setUiBgs(name: string): void;
  setCanGoBack(on: boolean): void;
}

/** A view inside another one; both steps are optional. */
interface Part extends Component {
  initStartData?(data: unknown): void;
  initData?(data: unknown): void;
}

/** Of any script. */
type PartPrefab = Pick<Prefab, 'name' | 'instantiate'>;

const CONNECTION = 'login_reconnect_pop';
const GUIDE = 'guide_sys';
const TAP_TO_CLOSE = 1001515;
const BACKGROUND_DELAY = 0.1;

/**
 * The base of every screen and popup. Opening one calls `initData` (detached), `onLoad` with `initWidget` at its end,
 * `onEnable`, the opener's callback, `start`. An override of `onLoad`, `update` or `onDestroy` calls the base first.
 */
export abstract class view_base extends BaseComponent {
  // ---- settings of the prefab

  /** As large as the window. */
  winFull = false;
  /** Dims what lies behind. */
  winMask = false;
  /** A tap beside the content closes it. */
  switch = false;
  /** Covers the whole screen: what lies behind is not drawn while it is shown. */
  hideMain = false;
  /** Closing it closes the container whose page it is. */
  closeUIBase = false;
  /** Swells up when the view opens. */
  popupNode: Node | undefined;
  /** Height of the marquee while the view is on top; 0 leaves it where it is. */
  broadCastPosY = 0;
  /** Parts behind and in front of the content, by the names of their scripts. */
  downPrefabs: PartPrefab[] = [];
  prefabs: PartPrefab[] = [];
  txtUiBgName = '';
  /** Get the picture named by `txtUiBgName`. */
  spUiBgs: Sprite[] = [];
  txtUnderCloseTips: Label | undefined;

  // ---- state

  /** Whether the mask dims; `initData` may still clear it. */
  _maskShow = true;
  maskNode: Node | undefined;
  private readonly _prefabNodes = new Map<string, Node>();
  private readonly _nodes = new Map<string, Node>();
  /** Loads of parts: still wanted? */
  private readonly _viewids: boolean[] = [];
  private _rpListener: [key: number, id: number | undefined][] = [];
  private _gotoBack = false;
  private _backViewId: ViewId | undefined;
  private _backData: object | undefined;

  initData(_data?: unknown): void {}
  initWidget(): void {}
  /** Called by a tap beside the content, where `switch` is set. */
  touchMask(_event?: TouchEvent): void {
    this.close();
  }

  override onLoad(): void {
    if (this.winFull) this.fullWin();
    if (this.winMask) this.createMask();
    if (this.switch) this.touchClose();
    if (this.popupNode) this.showPopupAction();
    this.addPrefabs(this.downPrefabs, -1);
    this.addPrefabs(this.prefabs, 0);
    this.initWidget();
    this.scheduleOnce(() => this.setUiBgs(this.txtUiBgName), BACKGROUND_DELAY);
    const { name } = this.node;
    if (name === GUIDE) kivra.Game.delayCanTouch(1);
    else if (name !== CONNECTION) kivra.Game.canTouch();
  }

  override onEnable(): void {
    if (this.hideMain) kivra.ViewMgr.hideMain();
  }

  override onDisable(): void {
    if (this.hideMain) kivra.ViewMgr.showMain();
  }

  override onDestroy(): void {
    super.onDestroy();
    for (const [key, id] of this._rpListener.reverse()) kivra.RPMgr.removeRPListener(key, id);
    if (!this._gotoBack || !this._backViewId || kivra.ViewMgr.isResetting) return;
    openDesignatedUI(this._backViewId, this._backData ?? {});
  }

  // ---- closing

  close(): void {
    if (!this.node?.isValid) return;
    const { name } = this.node;
    const container = this.closeUIBase ? this.container : null;
    if (container) container.close();
    else if (!kivra.ViewMgr.closeUI(name)) this.node.destroy();
    if (name === CONNECTION) return;
    if (name !== GUIDE) kivra.GuideMgr.checkGuide();
    kivra.Game.delayCanTouch();
  }

  /** Out of sight, but still open. */
  hide(): void {
    kivra.ViewMgr.hideUI(this.node.name);
  }

  /** Arms the return to another view when this one ends. */
  setBackViewData(data: BackData): void {
    const { backViewId, backData } = data.initData ?? data;
    this._gotoBack = true;
    this._backViewId = backViewId;
    this._backData = backData;
  }

  setCanGoBack(on: boolean): void {
    this._gotoBack = on;
  }

  // ---- the container that holds it: only host pages reach it from here

  private get container(): Container | null {
    return (this.seekParentByName(this.node, CONTAINER)?.getComponent(CONTAINER) ?? null) as Container | null;
  }

  setUiBaseTitle(name: string): void {
    this.container?.setSpTitle(name);
  }

  setUiBaseBgs(name: string): void {
    this.container?.setUiBgs(name);
  }

  setUiBaseCanGoBack(on: boolean): void {
    this.container?.setCanGoBack(on);
  }

  // ---- what the settings do

  fullWin(): void {
    this.node.setSize(WinSize.width, WinSize.height);
    pin(this.node);
  }

  createMask(): void {
    const mask = this.makeMaskNode();
    if (this._maskShow) kivra.ViewMgr.setMaskPic(mask.addComponent(Sprite));
  }

  touchClose(): void {
    const mask = this.makeMaskNode();
    // over a dimmed screen the tap ends here, else it also does what it was meant for
    mask.swallowsTouches = this.winMask;
    mask.on('touch-start', (event: TouchEvent) => this.touchMask(event), this);
    const text = Config('i18n')?.[TAP_TO_CLOSE]?.value;
    if (this.txtUnderCloseTips && text) this.txtUnderCloseTips.string = text;
  }

  showPopupAction(): void {
    const { popupNode } = this;
    if (!popupNode) return;
    popupNode.opacity = 0;
    popupNode.runAction(sequence(parallel(scaleTo(0.1, 1.1), fadeIn(0.2)), scaleTo(0.05, 1)));
  }

  /** Shows a background picture, named below "uibg/". */
  setUiBgs(name: string): void {
    this.txtUiBgName = name;
    if (!name) return;
    for (const sprite of this.spUiBgs) this.autoSetSprite(sprite, `uibg/${name}`, undefined, true);
  }

  private makeMaskNode(): Node {
    if (this.maskNode) return this.maskNode;
    const mask = new Node('maskNode');
    mask.setAnchor(0, 1);
    mask.setSize(this.node.width, this.node.height);
    pin(mask);
    this.node.addChild(mask, -1);
    this.maskNode = mask;
    return mask;
  }

  private addPrefabs(prefabs: readonly PartPrefab[], z: number): void {
    for (const prefab of prefabs) {
      const node = prefab.instantiate();
      this._prefabNodes.set(prefab.name, node);
      this.node.addChild(node, z);
    }
  }

  // ---- parts

  getChild(name: string): Node | null {
    return this.seekChild(this.node, name);
  }

  seekChild(node: Node, name: string): Node | null {
    return this.seekNodeByName(node, name);
  }

  getPrefab(name: string): Node | undefined {
    return this._prefabNodes.get(name);
  }

  /**
   * Loads another view into this one. `loaded` hears how that went before anything else happens, and of a view that
   * then fails at its first steps. Either way the player has been told.
   * Gives the load's id, for `endAddUI`.
   */
  addUI<Name extends string>(
    name: Plain<Name>,
    callback?: Added<Name> | null,
    z?: number,
    parent?: Node,
    extra?: unknown,
  ): number;
  addUI<Name extends string>(
    name: Named<Name>,
    callback: Added<Name> | null | undefined,
    z: number | undefined,
    parent: Node | undefined,
    extra: unknown,
    openData: DataOf<Name>,
    loaded?: (error: unknown) => void,
  ): number;
  addUI(
    name: string,
    callback?: Added<string> | null,
    z = 0,
    parent = this.node,
    extra?: unknown,
    openData?: unknown,
    loaded?: (error: unknown) => void,
  ): number {
    const id = this._viewids.push(true) - 1;
    kivra.ViewMgr.showLoadingCircle();
    kivra.ResMgr.loadPref(name, (error, node) => {
      kivra.ViewMgr.hideLoadingCircle();
      if (!this.isValid || !parent.isValid || !this._viewids[id]) {
        node?.destroy();
        return;
      }
      if (!node) kivra.ViewMgr.reportMissing(name, error);
      loaded?.(error);
      if (!node) return;
      const view = node.getComponent(name) as Part | null;
      const isReady = engine.attempt(() => {
        view?.initStartData?.(openData);
        view?.initData?.(openData);
        parent.addChild(node, z);
      }, `${name}.initData`);
      if (!isReady || view?.broken) {
        node.destroy();
        loaded?.(new Error(`${name} is broken`));
        return;
      }
      this._nodes.set(name, node);
      if (this.node.name === CONTAINER) addUIActionLog(1, name);
      callback?.(view as Component, node, extra);
    });
    return id;
  }

  /** What these loads bring is not wanted any more. */
  endAddUI(ids: readonly number[]): void {
    for (const id of ids) this._viewids[id] = false;
  }

  removeUI(name: string): void {
    const node = this._nodes.get(name);
    if (!node) return;
    node.destroy();
    this._nodes.delete(name);
    if (this.node.name === CONTAINER) addUIActionLog(2, name);
  }

  addRPListener(key: number, callback?: RedPointCall, node?: Node, number?: Label): void {
    this._rpListener.push([key, kivra.RPMgr.addRPListener(key, callback, node, number)]);
  }
}

/** Keeps a node as large as its parent. */
function pin(node: Node): void {
  const align = node.getComponent(Align) ?? node.addComponent(Align);
  Object.assign(align, { left: 0, right: 0, top: 0, bottom: 0 });
  align.arrange();
}
