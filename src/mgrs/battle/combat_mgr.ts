import { SETTING, VIEW } from '../../../content/names';
import { Listening } from '../../core/component/listening';
import { register } from '../../engine';
import { HIDDEN_VIEWS } from '../../global/battle';
import { TaskViewNum } from '../../global/views';
import { openDesignatedUI } from '../../helpers/ways/navigation';
import { setting } from '../../tables/setting';
import { fightIdle } from './idle_fight';
import { battleKind } from './kinds';
import { fightStage } from './stage';

const BATTLE_VIEWS = ['battle_scene_sys', 'fight_bat_sys'];
const ANNOUNCEMENT = 'battle_load_sys';

const OVER_BOTTOM_BAR = ['copy_list_sys', 'common_uibase_sys'];

/** The server may still answer what was sent again. */
const CHECK_SECONDS = 1;

/** Computes the fights of the idle stage, and brings the player back from those of the server. */
export class combat_mgr extends Listening {
  readonly getCombatData = fightIdle;
  private nextBattle: (() => void) | undefined;

  override onLoad(): void {
    this.addStateLister(() => this._netRec(), 'NetReconnected');
    this.addStateLister(() => {
      // nothing is played that a letter has told of
      if (!this.isFighting) globalThis.BackBattle = false;
    }, 'MsgError');
  }

  /** A battle of the server has the stage. */
  get isFighting(): boolean {
    const stage = kivra.SceneMgr.getCurScene();
    return !!stage?.isValid && stage.isTaken;
  }

  /** A battle that nobody shows, because its view was closed or never came, must not hold the stage. */
  override update(): void {
    if (!this.isFighting) return;
    if ([ANNOUNCEMENT, ...BATTLE_VIEWS].some(name => kivra.ViewMgr.isUIExit(name))) return;
    const report = kivra.SceneMgr.getCurScene()?._battleInfo;
    if (report) kivra.SkillMgr.endUnseen(report);
    this.openBatEndUI();
  }

  // ---- back from a battle

  /** For a battle that comes while another one is shown: it starts when that one has been left. The newest counts. */
  startLater(battle: () => void): void {
    this.nextBattle = kivra.Game.thisLogin(battle);
  }

  /** The result has been seen: back to the stage, and to the view from which the battle was started. */
  openBatEndUI(): void {
    const { ViewMgr } = kivra;
    const next = this.nextBattle;
    this.nextBattle = undefined;
    if (ViewMgr.isResetting) return;
    fightStage()?.showMainSceneUI();
    fightStage()?.recoverBat();
    for (const name of BATTLE_VIEWS) ViewMgr.closeUI(name);
    this.openSource();
    next?.();
  }

  private openSource(): void {
    const { ViewMgr } = kivra;
    const overBar = setting(SETTING.overBottomBar, 0);
    for (const name of HIDDEN_VIEWS) if (ViewMgr.isUIExit(name)) ViewMgr.showUI(name);
    const isFromLetter = BackBattle && isHistory;
    globalThis.BackBattle = false;
    if (isFromLetter) {
      openDesignatedUI(VIEW.mail);
      return;
    }
    const { back } = battleKind(BattleType);
    if (typeof back === 'function') {
      back();
      return;
    }
    if (!back) return;
    const isOverBar = OVER_BOTTOM_BAR.includes(TaskViewNum[back]?.viewName ?? '');
    openDesignatedUI(back, undefined, isOverBar ? overBar : 0);
  }

  // ---- back from a lost link

  /** An end that nobody has seen is done again, unless its result comes by itself meanwhile. */
  _netRec(): void {
    if (kivra.SkillMgr.isEndOpen) this.scheduleOnce(this.endAgain, CHECK_SECONDS);
  }

  private endAgain(): void {
    const { SkillMgr } = kivra;
    if (SkillMgr.isEndOpen) SkillMgr.showFightEnd(SkillMgr._nowResult, SkillMgr._typeNow);
  }
}

register(combat_mgr);
