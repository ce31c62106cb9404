/*
 * Starts the game in stages. `onLoad` replaces the global `kivra` with one that holds the first
 * few managers, then waits for the notch answer and, where a host page has set `UIConfig`, for its
 * trees. Only then does `_init` make the other managers, attach listeners and ask a native shell
 * for settings. Two flags tell how far the start has come: `_protoFinish` turns true when the
 * protocol maps are registered, `GameInit` when the health notice is over or was not wanted. The
 * two do not wait for each other.
 */
import type { DelayCanTouch } from '../core/buttons/delay_can_touch';
import { tapInTurn } from '../core/buttons/turns';
import {
  Button,
  type Component,
  type ComponentClass,
  engine,
  forever,
  moveBy,
  Node,
  register,
  type Sprite,
  scaleTo,
  scene,
  sequence,
} from '../engine';
import { code_base } from '../helpers/code_base';
import { miniGameHost, nativeBridge } from '../lib/host';
import { RegisterJsonLoader } from '../lib/json_loader';
import { AnimMgr } from '../mgrs/anim_mgr';
import { combat_mgr } from '../mgrs/battle/combat_mgr';
import { skill_mgr } from '../mgrs/battle/skill_mgr';
import { time_mgr } from '../mgrs/clock/time_mgr';
import { data_mgr } from '../mgrs/data/data_mgr';
import { EntityMgr } from '../mgrs/entity_mgr';
import { guide_mgr } from '../mgrs/guide/guide_mgr';
import { login_mgr } from '../mgrs/login/login_mgr';
import { Http } from '../mgrs/net/http';
import { Net } from '../mgrs/net/net';
import { preStart_mgr } from '../mgrs/preStart_mgr';
import { redpoint_mgr } from '../mgrs/redpoint/redpoint_mgr';
import { scene_mgr } from '../mgrs/scene_mgr';
import { sdk_mgr } from '../mgrs/sdk/sdk_mgr';
import { sound_mgr } from '../mgrs/sound_mgr';
import { task_mgr } from '../mgrs/task_mgr';
import { host_view_mgr } from '../mgrs/views/host_view_mgr';
import { NewStore } from '../newStore';
import { login_sys } from '../view/start/login/login_sys';
import './features';
import { loadHostUi } from './host_ui';
import type { Kivra } from './kivra';
import { LoginCycle } from './login_cycle';
import { ScreenFit } from './screen_fit';

const BUTTON_SOUND = 1003;
const TOUCH_LOCK_FRAMES = 5;
const FAULT = '出了点差错，请再试一次';
/** Seconds between two words about faults. */
const FAULT_PAUSE = 10;
/** Step of the host page's own log: the scripts have loaded. */
const SCRIPTS_LOADED = 20;

/** The root component and entry point: it makes the managers in their order and starts the login screen. */
export class game extends LoginCycle {
  /** Holds the layers of all views. */
  ndLayer!: Node;
  /** The health notice. */
  ndShowLimitTxt!: Node;
  ndBeginBg!: Node;
  spBeginBg!: Sprite;
  ndLeftArrow!: Node;
  ndRightArrow!: Node;
  ndBtnEnter!: Node;

  vexaDelayCanTouch!: DelayCanTouch;

  /** The protocol map has loaded: requests can be sent. */
  _protoFinish = false;
  /** Nothing scrolls across the top: a host page may want that. */
  _closeBoard = false;
  private screen!: ScreenFit;
  /**
   * Engine time up to which `tellFault` stays silent; 0 lets the first fault through.
   */
  private quietUntil = 0;

  /**
   * The order matters: `MiniGame` is read by `_initJsonLoader`, which also needs the `ResMgr` of
   * the new `kivra`, and `screen` must exist before the notch answer leads to `_initCanvas`.
   */
  override onLoad(): void {
    // The sound manager does not exist yet; it is looked up at each release, not now.
    Button.released = () => kivra.SoundMgr.playMusicByPath(BUTTON_SOUND);
    Button.tapped = tapInTurn;
    this.ndLogin.active = false;
    this.ndShowLimitTxt.active = false;
    globalThis.MiniGame = miniGameHost();
    // The right side is evaluated before the assignment, so `CountMgr` and `ResMgr` still come
    // from the earlier object and live on in the new one. The cast hides that the other managers
    // are absent until `_initMgrs`.
    globalThis.kivra = {
      Game: this as game,
      Http,
      CountMgr: kivra.CountMgr,
      ResMgr: kivra.ResMgr,
      SdkMgr: new sdk_mgr(),
    } as Kivra;
    if (nativeBridge()) kivra.SdkMgr.callNativeMethod('jsLoadFinish');
    this._initJsonLoader();
    this.screen = new ScreenFit([this.ndLayer, this.ndLogin]);
    this.screen.notch._httpNotchModel(this, () => this.prepare());
    this.scheduleOnce(() => globalThis.addPointLog?.(SCRIPTS_LOADED), 0.1);
    this._moveDecorations();
  }

  /** Only some hosts have anything to wait for. */
  private prepare(): void {
    // With `finally` the game starts even when the trees of the host page fail to load.
    if (globalThis.UIConfig) loadHostUi().finally(() => this._init());
    else this._init();
  }

  /**
   * Canvas first, managers next, then whatever uses them: `_initEvent` takes several out of
   * `kivra` at once and would get undefined ones if it ran earlier.
   */
  private _init(): void {
    this._initCanvas();
    scene.on('size-changed', this._initCanvas, this);
    this._gameEventListen();
    this.ndLogin.active = true;
    this._initMgrs();
    kivra.ViewMgr.init(this.ndLayer);
    this._initEvent();
    this._checkNativeConfig();
    this._loginJs = this.ndLogin.getComponent(login_sys)!;
    kivra.Net.registerAllProtoMap(() => {
      this._protoFinish = true;
    });
  }

  /**
   * Each manager stands in `kivra` as soon as it is made, so a constructor can reach those above
   * it but not those below. `SdkMgr` was made in `onLoad` and is initialised last, when all the
   * others are in place.
   */
  private _initMgrs(): void {
    kivra.CodeBase = code_base;
    kivra.NewStore = new NewStore();
    kivra.ViewMgr = new host_view_mgr();
    kivra.SceneMgr = new scene_mgr();
    kivra.EntityMgr = new EntityMgr();
    kivra.Net = new Net();
    kivra.LoginMgr = new login_mgr();
    kivra.DataMgr = new data_mgr();
    kivra.AnimMgr = this._addManager('anim_mgr', AnimMgr);
    kivra.GuideMgr = this._addManager('guide_mgr', guide_mgr);
    kivra.SkillMgr = this._addManager('skill_mgr', skill_mgr);
    kivra.CombatMgr = this._addManager('combat_mgr', combat_mgr);
    kivra.SoundMgr = this._addManager('sound_mgr', sound_mgr);
    kivra.SoundMgr._resRoot = NativeResDir || 'resources';
    kivra.RPMgr = this._addManager('redpoint_mgr', redpoint_mgr);
    kivra.TimeMgr = this._addManager('time_mgr', time_mgr);
    kivra.PreStartMgr = this._addManager('preStart_mgr', preStart_mgr);
    kivra.TaskMgr = this._addManager('task_mgr', task_mgr);
    kivra.SdkMgr.init();
  }

  /**
   * Gives a manager that is a component a node of its own, named after it, directly under the
   * root.
   */
  private _addManager<T extends Component>(name: string, type: ComponentClass<T> & (new () => T)): T {
    const node = new Node(name);
    this.node.addChild(node);
    return node.addComponent(type);
  }

  /** Listeners that live as long as the page. */
  private _initEvent(): void {
    const { NewStore, DataMgr, SdkMgr } = kivra;
    engine.page.add('fault', () => this.tellFault());
    const updateActivities = () => DataMgr.getDataInst('Active')?.updateAct();
    NewStore.addStateLister(() => DataMgr.getDataInst('Bag')?.initData(), 'MsgBagDataRsp');
    NewStore.addStateLister(updateActivities, 'MsgActListRsp');
    NewStore.addStateLister(updateActivities, 'MsgActListUpdate');
    NewStore.addStateLister(() => {
      // Role data may arrive repeatedly. The flag is cleared before the report, so later replies
      // report nothing unless it is set again.
      if (!this._firstEnter) return;
      this._firstEnter = false;
      SdkMgr.reportRoleData();
    }, 'MsgRoleDataRsp');
    NewStore.addStateLister(({ data }) => {
      // One report for each update that names `lv`, however many attributes it carries; an update
      // without data is passed over.
      if (data?.some(({ name }) => name === 'lv')) SdkMgr.reportRoleLevelUp();
    }, 'MsgRoleAttrUpdate');
  }

  /**
   * Runs once before `ViewMgr` exists, hence the `?.`, and again at each change of size, when the
   * views have to be set up for the new measures too.
   */
  private _initCanvas(): void {
    this.screen.fit();
    kivra.ViewMgr?.initViewMgr(this.ndLayer);
  }

  /** Keeps touches away for some frames while a tutorial runs. */
  delayCanTouch(frames = TOUCH_LOCK_FRAMES): void {
    // The tutorial flag goes along as it is now; a tutorial that starts later does not change this
    // call.
    this.vexaDelayCanTouch.delayTouch(kivra.GuideMgr._openguide, frames);
  }

  canTouch(): void {
    this.vexaDelayCanTouch.canTouch();
  }

  /** Only hosts that sign in by themselves call it. */
  hideLoginSys(): void {
    this.ndLogin.active = false;
  }

  closeShowBroad(): void {
    this._closeBoard = true;
  }

  openShowBroad(): void {
    this._closeBoard = false;
  }

  private _gameEventListen(): void {
    engine.page.add('hide', () => kivra.SoundMgr.setAllMusicMute());
    engine.page.add('show', () => {
      kivra.SoundMgr.resumeAllMusic();
      globalThis.RechargeSuccess = true;
    });
  }

  /** Something in the game has failed. What fails in every frame is not told in every frame. */
  private tellFault(): void {
    // A fault at 100 is told and sets the limit to 110. One at 105 is swallowed without moving the
    // limit, and one at 110 is told again.
    if (engine.time < this.quietUntil) return;
    this.quietUntil = engine.time + FAULT_PAUSE;
    kivra.ViewMgr.showTips(FAULT);
  }

  /** The small JSON files in one: nothing waits for it, and without it they come one by one. */
  private _initJsonLoader(): void {
    const keep = (files: Record<string, unknown>) => {
      globalThis.ImportConfigs = files;
    };
    if (MiniGame || nativeBridge()) {
      kivra.ResMgr.initJsonData(keep, 'import.tif', 'importjson.json');
      return;
    }
    RegisterJsonLoader();
    const base = globalThis.IM_Path || WEB_SERVER || RES_SERVER;
    kivra.ResMgr.initOpenData(keep, `${base}importjson.json`, 'import.tif');
  }

  /** A native shell may replace some settings; the login screen waits for its answer. */
  private _checkNativeConfig(): void {
    // Without a shell nobody would answer, so the page's own settings hold at once.
    if (!nativeBridge()) {
      this._showFangChenMi();
      return;
    }
    // The shell gets only the name of this function, so it has to be global and in place before
    // the call below. It removes itself after the first answer.
    globalThis.NativeCfgCall = text => {
      const { data } = JSON.parse(text);
      // Settings may lie one or two levels deep: `{"data":{"vorn_cm":3}}` and
      // `{"data":{"data":{"vorn_cm":3}}}` both give 3. With neither, the empty object leaves
      // everything as it was.
      const config = data?.data ?? data ?? {};
      // Because of `||`, an empty text or 0 from the shell counts as no answer: a `vorn_cm` of 0
      // does not switch off a notice that the page asks for.
      globalThis.PlatImgType = config.vorn_logo || PlatImgType;
      globalThis.PlatBgImgType = config.vorn_bg || PlatBgImgType;
      globalThis.LoadingBgType = config.vorn_load || LoadingBgType;
      globalThis.showFangChenMi = config.vorn_cm || showFangChenMi;
      this._showFangChenMi();
      globalThis.NativeCfgCall = undefined;
    };
    kivra.SdkMgr.callNativeMethod('asynConfig', 'NativeCfgCall');
  }

  /** The login screen starts when the health notice, if there is one, has been read. */
  private _showFangChenMi(): void {
    // A number of seconds, not a yes or no. With 3, `GameInit` is false and the notice stands for
    // three seconds; with 0, `GameInit` is true at once.
    const seconds = showFangChenMi;
    globalThis.GameInit = !seconds;
    this.ndShowLimitTxt.active = !!seconds;
    if (seconds) {
      this.scheduleOnce(() => {
        globalThis.GameInit = true;
        this.ndShowLimitTxt.active = false;
      }, seconds);
    }
    if (globalThis.showBeginBg) this._showBeginBg(globalThis.showBeginBg);
  }

  private _showBeginBg(number: number): void {
    this.ndBeginBg.active = true;
    // The second counts from here, not from the arrival of the picture: one that takes longer
    // lands on a node that is already hidden.
    this.scheduleOnce(() => {
      this.ndBeginBg.active = false;
    }, 1);
    kivra.ResMgr.getSpriteFrameFromNet(`art/loginLogo/loading${number}`, (_error, frame) => {
      this.spBeginBg.spriteFrame = frame;
    });
  }

  private _moveDecorations(): void {
    // The second move takes back the first, so an arrow never drifts: with 10 it goes 10 to the
    // right and 10 back in two seconds. The opposite sign makes the other arrow its mirror image.
    const sway = (dx: number) => forever(sequence(moveBy(1, dx, 0), moveBy(1, -dx, 0)));
    this.ndLeftArrow.runAction(sway(10));
    this.ndRightArrow.runAction(sway(-10));
    this.ndBtnEnter.runAction(forever(sequence(scaleTo(1, 0.8), scaleTo(1, 1))));
  }
}

register(game);
