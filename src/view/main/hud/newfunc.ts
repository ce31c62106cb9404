import { Listening } from '../../../core/component/listening';
import {
  call,
  delay,
  easeIn,
  middleOf,
  moveTo,
  type Node,
  parallel,
  register,
  scaleTo,
  sequence,
} from '../../../engine';
import { Config } from '../../../tables/config';
import type { main_sys } from './main_sys';

/** Messages that can open functions. */
const ADVANCES = ['MsgRoleAttrUpdate', 'MsgMainPassLvUpdate', 'MsgUpdateOneCardDataRsp'] as const;
const FLIGHT_Z = 1000;
const FLIGHT = { seconds: 1, rest: 0.1, ease: easeIn(5) };

/** Presents newly opened functions one after the other: a popup each, and its icon flies to the button. */
export class newfunc extends Listening {
  /** Functions that need no presentation: open from the start, or presented. */
  private readonly _haveOpenFunc = new Set<number>();
  /** Absent until the role has advanced. */
  private _nowOpenFunc: readonly number[] | undefined;
  /** Still to present. Each popup takes its own id off the front. */
  private readonly waiting: number[] = [];
  /** The one that is being presented. */
  private current: number | undefined;

  override onLoad(): void {
    const { list: taken = [] } = kivra.NewStore.getData('getRwdList');
    for (const id of openFunctions()) {
      this._haveOpenFunc.add(id);
      // it opened just before the player left
      const hasGift = Config('buttonrwd')?.[id]?.reward && !taken.includes(id);
      if (hasGift) kivra.Net.request(Proto_MAP.OpenFunction.MsgGetRewardReq, { id });
    }
    for (const name of ADVANCES) {
      this.addStateLister(() => {
        this._nowOpenFunc = openFunctions();
      }, name);
    }
  }

  override onDestroy(): void {
    super.onDestroy();
    if (this.current !== undefined) kivra.GuideMgr.restartGuide();
  }

  /** Called while nothing covers the main screen. */
  timeNewFuncChange(): void {
    const opened = this._nowOpenFunc?.filter(id => !this._haveOpenFunc.has(id)) ?? [];
    for (const id of opened) this._haveOpenFunc.add(id);
    this.waiting.push(...opened);
    const { current, waiting } = this;
    if (!waiting.length) return;
    if (current === undefined) this._showNewPop();
    else if (current === waiting[0]) {
      // the popup could not be loaded, else it had taken its id
      waiting.shift();
      this._showNewPop();
    }
  }

  private _showNewPop(): void {
    this.current = this.waiting[0];
    if (this.current === undefined) {
      kivra.GuideMgr.restartGuide();
      return;
    }
    kivra.GuideMgr.pauseGuide();
    const popup = Config('buttonrwd')?.[this.current]?.type ? 'main_newbuild_pop' : 'main_newfunc_pop';
    kivra.ViewMgr.showUI(popup, null, 0, this.waiting);
  }

  /** A popup has closed: its icon flies to the function's button, where there is one, then the next one opens. */
  showNextFunc(id: number, icon: Node, endScale: number): void {
    const main = this.node.getComponent('main_sys') as main_sys;
    const button = main.getBtnById(Config('buttonrwd')?.[id]?.buttonid ?? id);
    if (!button) {
      icon.destroy();
      this._showNewPop();
      return;
    }
    const { x, y } = this.node.toLocal(middleOf(button.worldRect));
    const { seconds, rest, ease } = FLIGHT;
    const arrive = call(() => {
      icon.destroy();
      this._showNewPop();
    });
    this.node.addChild(icon, FLIGHT_Z);
    icon.runAction(
      sequence(parallel(moveTo(seconds, x, y, ease), scaleTo(seconds, endScale, endScale, ease)), delay(rest), arrive),
    );
  }
}

const openFunctions = () => kivra.DataMgr.getDataInst('MainBtn').getFuncHaveOpen();

register(newfunc);
