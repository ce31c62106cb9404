/*
 * Gives the global `kivra` its type, the one object through which the game and its managers reach
 * each other. The imports are types only, so naming a manager here loads none of its code and
 * makes no import cycle at run time.
 */
import type { CountMgr } from '../core/countman';
import type { code_base } from '../helpers/code_base';
import type { AnimMgr } from '../mgrs/anim_mgr';
import type { combat_mgr } from '../mgrs/battle/combat_mgr';
import type { skill_mgr } from '../mgrs/battle/skill_mgr';
import type { time_mgr } from '../mgrs/clock/time_mgr';
import type { data_mgr } from '../mgrs/data/data_mgr';
import type { EntityMgr } from '../mgrs/entity_mgr';
import type { guide_mgr } from '../mgrs/guide/guide_mgr';
import type { login_mgr } from '../mgrs/login/login_mgr';
import type { Http } from '../mgrs/net/http';
import type { Net } from '../mgrs/net/net';
import type { preStart_mgr } from '../mgrs/preStart_mgr';
import type { redpoint_mgr } from '../mgrs/redpoint/redpoint_mgr';
import type { res_mgr } from '../mgrs/res_mgr';
import type { scene_mgr } from '../mgrs/scene_mgr';
import type { sdk_mgr } from '../mgrs/sdk/sdk_mgr';
import type { sound_mgr } from '../mgrs/sound_mgr';
import type { task_mgr } from '../mgrs/task_mgr';
import type { UiBuilder } from '../mgrs/ui_json/ui_builder';
import type { host_view_mgr } from '../mgrs/views/host_view_mgr';
import type { NewStore } from '../newStore';
import type { game } from './game';

/** Every manager by name, in the order in which they are made. */
export interface Kivra {
  Game: game;
  /**
   * `Http` itself and not an instance: its functions are called directly on it.
   */
  Http: typeof Http;
  /**
   * This and `ResMgr` are older than the game component, which takes them over from the earlier
   * `kivra`.
   */
  CountMgr: CountMgr;
  ResMgr: res_mgr;
  SdkMgr: sdk_mgr;
  /**
   * From here to `TaskMgr` the entries are missing until `_initMgrs` has run, though their types
   * do not say so.
   */
  CodeBase: code_base;
  NewStore: NewStore;
  ViewMgr: host_view_mgr;
  SceneMgr: scene_mgr;
  EntityMgr: EntityMgr;
  Net: Net;
  LoginMgr: login_mgr;
  DataMgr: data_mgr;
  AnimMgr: AnimMgr;
  GuideMgr: guide_mgr;
  SkillMgr: skill_mgr;
  CombatMgr: combat_mgr;
  SoundMgr: sound_mgr;
  RPMgr: redpoint_mgr;
  TimeMgr: time_mgr;
  PreStartMgr: preStart_mgr;
  TaskMgr: task_mgr;
  /** Only where the host page sets `UIConfig`. */
  UiBuilder?: UiBuilder;
}
