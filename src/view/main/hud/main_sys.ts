import { type Component, type Node, register } from '../../../engine';
import type { ScriptOf } from '../../../global/view_names';
import { MainJSType, NewMgrNode } from '../../../global/views';
import { view_base } from '../../view_base';
import { eventfunc } from './eventfunc';
import { isHudCovered } from './hud_cover';
import type { newfunc } from './newfunc';
import './newfunc';

/** What `NewMgrNode` adds, by number. */
interface Helpers {
  0: eventfunc;
  1: newfunc;
}
type Helper<Index extends number> = Index extends keyof Helpers ? Helpers[Index] : Component;

interface Step {
  run(): void;
  /** The next step waits until somebody calls `resumeProcess`. */
  waits?: boolean;
}

enum Process {
  Waiting,
  Loading,
  Attaching,
}

const BAR_Z = 5;

/**
 * The main screen over stage and city. It brings its bars one after the other and then the helpers that hear what no
 * single view is responsible for, one piece a frame.
 */
export class main_sys extends view_base {
  ndGm!: Node;

  /** Loaded parts by the names of their views. */
  private readonly _childUIJS = new Map<string, Component>();
  private readonly _newMgrJS = new Map<string, Component>();
  private readonly _initProcessList: Step[] = [];
  private _processStatus = Process.Loading;
  private readonly _mgrJs: string[] = [];
  private hasAskedLegion = false;

  override initWidget(): void {
    this.addStateLister(() => this.showGMBtn(), 'openChat');
    this.showGMBtn();
    for (const name of Object.values(MainJSType)) {
      this._initProcessList.push({ run: () => this.addBar(name), waits: true });
    }
    this._initProcessList.push({ run: () => this.collectHelpers() });
  }

  override update(dt: number): void {
    super.update(dt);
    if (this._processStatus === Process.Loading) this.runStep();
    else if (this._processStatus === Process.Attaching) this.attachHelper();
  }

  // ---- loading

  private runStep(): void {
    const step = this._initProcessList.shift();
    if (!step) {
      this._processStatus = Process.Attaching;
      return;
    }
    if (step.waits) this._processStatus = Process.Waiting;
    step.run();
  }

  resumeProcess(): void {
    this._processStatus = Process.Loading;
  }

  /** The player can do without a bar, but not without all that comes after it. */
  private addBar(name: string): void {
    const arrived = (bar: Component) => {
      this._childUIJS.set(name, bar);
      this.resumeProcess();
    };
    this.addUI(name, arrived, BAR_Z, this.node, undefined, undefined, error => {
      if (error) this.resumeProcess();
    });
  }

  private collectHelpers(): void {
    this._mgrJs.push(...Object.values(NewMgrNode).map(({ JsName }) => JsName));
  }

  private attachHelper(): void {
    const name = this._mgrJs.shift();
    if (name) this._newMgrJS.set(name, this.node.addComponent(name));
    else if (!this.hasAskedLegion) {
      this.hasAskedLegion = true;
      this.node.getComponent(eventfunc)?._reqAliReqList();
    }
  }

  // ---- its parts

  /** All bars that can be there are. */
  get isWhole(): boolean {
    return this._processStatus === Process.Attaching;
  }

  /** A bar; false until it has loaded. */
  getDesignJS<Part extends keyof typeof MainJSType>(part: Part): ScriptOf<(typeof MainJSType)[Part]> | false {
    return (this._childUIJS.get(MainJSType[part]) as ScriptOf<(typeof MainJSType)[Part]> | undefined) ?? false;
  }

  /** A helper, absent until it is attached; false for a number that none has. */
  getMgrNodeJS<Index extends number>(index: Index): Helper<Index> | undefined | false {
    return index in NewMgrNode && (this.getMgrNodeJSByName(NewMgrNode[index].JsName) as Helper<Index> | undefined);
  }

  getMgrNodeJSByName(name: string): Component | undefined {
    return this._newMgrJS.get(name);
  }

  addDesignNode(name: string, openData?: unknown): void {
    this.addUI(name, view => this._childUIJS.set(name, view), 0, this.node, undefined, openData);
  }

  /** Forgets a part; what it shows stays. */
  removeDesignUI(name: string): void {
    this._childUIJS.delete(name);
  }

  /** The node of a function button in the bottom bar or on the stage. */
  getBtnById(btnId: number): Node | undefined {
    const bar = this.getDesignJS('Bot') || undefined;
    return bar?.getBtnById(btnId) ?? kivra.SceneMgr.getCurScene()?.getBtnById(btnId);
  }

  // ---- the game master's console

  private showGMBtn(): void {
    this.ndGm.active = !!globalThis.OPEN_GM && !isHudCovered();
  }

  didClickGMBtn(): void {
    kivra.ViewMgr.showUI('gm_sys');
  }
}

register(main_sys);
