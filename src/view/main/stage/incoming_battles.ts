import type { CountryFight } from '../../../../content/made/messages';
import { BATTLE } from '../../../../content/names';
import { HIDDEN_VIEWS } from '../../../global/battle';
import { tell } from '../../../helpers/tell';
import { endAuto } from '../../../mgrs/battle/outcome';
import type { BattleReport } from '../../../mgrs/battle/report';
import { forgetBattle } from '../battle/launch';
import type { main_scene_sys } from './main_scene_sys';
import { firstWave } from './waves';

const STILL_FIGHTING = 1001429;

const [SCENE, INTRO, CITY_BATTLE] = ['battle_scene_sys', 'battle_load_sys', 'fight_bat_sys'] as const;
const KEPT = [SCENE, 'city_scene_sys', ...HIDDEN_VIEWS];
/** They announce battles of the hegemony, and start them then. */
const HERALDS = ['hegemony_sys', 'hegemony_load_sys'];

const CITY_BATTLES: readonly number[] = [BATTLE.cityOwner, BATTLE.siege];
/** Their rewards are told when the battle has been seen. */
const REWARDED_AT_ONCE: readonly number[] = [BATTLE.arrest, BATTLE.robbery, BATTLE.raid];

/** Whoever has asked for the battle may have left since. */
const isAnnounced = () => HERALDS.some(name => kivra.ViewMgr.getUIView().find(name)?.isValid);

/** Gives the idle stage to each battle that comes from the server, one at a time. */
export class IncomingBattles {
  constructor(private readonly stage: main_scene_sys) {}

  hear(): void {
    const { stage } = this;
    stage.addStateLister(report => {
      if (report.type !== BATTLE.hegemony || !isAnnounced()) this.enterBattle(report);
    }, 'MsgBattleRsp');
    stage.addStateLister((report: BattleReport) => this.enterBattle(report), 'EnterBattleInfo');
    stage.addStateLister(({ history }) => history && this.playHistory(history), 'MsgCheckHistoryRsp');
    stage.addStateLister(battle => this.enterCityBattle(battle), 'MsgCityOwnerBattleRsp');
  }

  private playHistory(history: BattleReport): void {
    if (kivra.ViewMgr.isUIExit(SCENE)) tell(STILL_FIGHTING);
    else this.enterBattle({ ...history, isHistory: true });
  }

  private enterBattle(report: BattleReport): void {
    const { stage } = this;
    const { type, isHistory = false } = report;
    const isChained = isHistory && CITY_BATTLES.includes(type);
    if (!this.takeStage(type, isHistory, () => this.enterBattle(report))) return;
    stage._battleInfo = report;
    if (isChained) {
      kivra.ViewMgr.showUI(CITY_BATTLE, null, 0, { battleInfo: report });
      return;
    }
    if (type === BATTLE.campaign && !isHistory) stage.announceBattle();
    else {
      this.clearStage();
      if (!isHistory && REWARDED_AT_ONCE.includes(type)) {
        kivra.NewStore.delayProtoDispatch(Proto_MAP.Bag.MsgRewardUpdate.id);
      }
      stage._showBattleScene(true);
    }
    if (!isHistory) stage._parBaseInfo = firstWave(report);
  }

  private enterCityBattle(battle: CountryFight.MsgCityOwnerBattleRsp): void {
    if (!this.takeStage(BATTLE.cityOwner, false, () => this.enterCityBattle(battle))) return;
    this.stage._isInBattle = true;
    this.clearStage();
    kivra.ViewMgr.showUI(CITY_BATTLE, null, 0, { battleInfo: battle, atkPro: true });
  }

  /** Ends the idle fight for another battle. False while one is shown: then it starts later. */
  private takeStage(type: number, isHistory: boolean, again: () => void): boolean {
    const { CombatMgr, SkillMgr, ViewMgr } = kivra;
    if ([SCENE, INTRO, CITY_BATTLE].some(name => ViewMgr.isUIExit(name))) {
      CombatMgr.startLater(again);
      return false;
    }
    forgetBattle();
    SkillMgr.stopSceneFight();
    globalThis.BattleType = type;
    globalThis.isHistory = isHistory;
    return true;
  }

  private clearStage(): void {
    const { stage } = this;
    const { ViewMgr } = kivra;
    stage._moveTime = undefined;
    stage.stopMove();
    endAuto();
    ViewMgr.closeAllUI(KEPT);
    for (const name of HIDDEN_VIEWS) ViewMgr.hideUI(name);
  }
}
