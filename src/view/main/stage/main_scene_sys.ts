import type { CountryFight } from '../../../../content/made/messages';
import { type Node, register } from '../../../engine';
import { Battle, Side } from '../../../global/battle';
import { tell } from '../../../helpers/tell';
import type { BattleReport } from '../../../mgrs/battle/report';
import type { FightStage } from '../../../mgrs/battle/stage';
import type { main_sceneUI_sys } from './main_sceneUI_sys';
import { waves } from './waves';

const STAGE_MUSIC = 1001;
const STILL_FIGHTING = 1001429;

const [BATTLE, INTRO, CITY_BATTLE] = ['battle_scene_sys', 'battle_load_sys', 'fight_bat_sys'] as const;
const CITY = 'city_scene_sys';
/** Maps that a battle may start from: hidden meanwhile, not closed. */
const MAPS = ['world_map_sys', 'monthend_base_sys', 'monthmid_base_sys'];
const KEPT = [BATTLE, CITY, 'fight_main_sys', 'fight_protect_sys', 'fight_battle_sys', ...MAPS];

const CITY_BATTLES: readonly number[] = [Battle.cityOwner, Battle.siege];
/** Their rewards are told when the battle has been seen. */
const REWARDED_AT_ONCE: readonly number[] = [Battle.arrest, Battle.robbery];

/** The idle stage behind all other screens: the formation marches, fights and earns, and makes room for other battles. */
export class main_scene_sys extends waves implements FightStage {
  /** The server's battle that has the stage. */
  _battleInfo: BattleReport | undefined;
  /** A battle for the seat of a city's owner has it. */
  _isInBattle = false;
  private _sceneUIJs: main_sceneUI_sys | undefined;

  override initWidget(): void {
    super.initWidget();
    this.addStateLister(report => {
      // its view announces the battle first, and starts it then
      if (report.type !== Battle.hegemony) this.enterBattle(report);
    }, 'MsgBattleRsp');
    this.addStateLister((report: BattleReport) => this.enterBattle(report), 'EnterBattleInfo');
    this.addStateLister(({ history }) => history && this.playHistory(history), 'MsgCheckHistoryRsp');
    this.addStateLister(battle => this.enterCityBattle(battle), 'MsgCityOwnerBattleRsp');
    this.addUI('main_sceneUI_sys', hud => {
      this._sceneUIJs = hud;
    });
    kivra.SoundMgr.playMusicByPath(STAGE_MUSIC);
  }

  // ---- what others ask of it

  getBtnById(btnId: number): Node | undefined {
    return this._sceneUIJs?.getBtnById(btnId);
  }

  reccoverMove(noAutoCheck = false): void {
    this.marchOn();
    this._sceneUIJs?.setAutoRound(!noAutoCheck);
  }

  recoverBat(): void {
    this._battleInfo = undefined;
    this._isInBattle = false;
    this._sceneUIJs?.recoverBtn();
    kivra.SoundMgr.playMusicByPath(STAGE_MUSIC);
    this.reccoverMove();
  }

  _hideAutoPro(): void {
    if (this._sceneUIJs) this._sceneUIJs.ndAutoProGress.active = false;
  }

  showMainSceneUI(): void {
    this.showContent(true);
    if (kivra.ViewMgr.isUIExit(CITY)) kivra.ViewMgr.showUI(CITY);
  }

  hideMainSceneUI(): void {
    this.showContent(false);
    if (this._battleInfo && this._battleInfo.type !== Battle.campaign) kivra.ViewMgr.hideUI(CITY);
  }

  private showContent(on: boolean): void {
    for (const node of [this.ndAddPar, this._sceneUIJs?.node]) if (node) node.opacity = on ? 255 : 0;
  }

  protected override get isTaken(): boolean {
    return !!this._battleInfo || this._isInBattle;
  }

  // ---- battles of the server

  private playHistory(history: BattleReport): void {
    if (kivra.ViewMgr.isUIExit(BATTLE)) tell(STILL_FIGHTING);
    else this.enterBattle({ ...history, isHistory: true });
  }

  private enterBattle(report: BattleReport): void {
    const { type, isHistory = false } = report;
    const isChained = isHistory && CITY_BATTLES.includes(type);
    const isReady = this.takeStage(isChained ? CITY_BATTLE : BATTLE, type, isHistory, () => this.enterBattle(report));
    if (!isReady) return;
    this._battleInfo = report;
    if (isChained) {
      kivra.ViewMgr.showUI(CITY_BATTLE, null, 0, { battleInfo: report });
      return;
    }
    if (type === Battle.campaign && !isHistory) this.announce();
    else {
      this.clearStage();
      if (!isHistory && REWARDED_AT_ONCE.includes(type)) {
        kivra.NewStore.delayProtoDispatch(Proto_MAP.Bag.MsgRewardUpdate.id);
      }
      this._showBattleScene(true);
    }
    if (!isHistory) this._parBaseInfo = firstWave(report);
  }

  private enterCityBattle(battle: CountryFight.MsgCityOwnerBattleRsp): void {
    if (!this.takeStage(CITY_BATTLE, Battle.cityOwner, false, () => this.enterCityBattle(battle))) return;
    this._isInBattle = true;
    this.clearStage();
    kivra.ViewMgr.showUI(CITY_BATTLE, null, 0, { battleInfo: battle, atkPro: true });
  }

  /** Ends the idle fight for a battle that `view` will show. False while another one is shown: then it starts later. */
  private takeStage(view: string, type: number, isHistory: boolean, again: () => void): boolean {
    const { CombatMgr, SkillMgr, ViewMgr } = kivra;
    if ([BATTLE, INTRO, CITY_BATTLE].some(name => ViewMgr.isUIExit(name))) {
      CombatMgr.startLater(again);
      return false;
    }
    // the player is told, and the march goes on
    if (!ViewMgr.isBuilt(view)) return false;
    SkillMgr.stopSceneFight();
    globalThis.BattleType = type;
    globalThis.isHistory = isHistory;
    return true;
  }

  /** The enemies of a campaign battle come onto the stage first. */
  private announce(): void {
    this._moveTime = undefined;
    this._sceneUIJs?.hideBtn();
    this.regroup();
    kivra.ViewMgr.showUI(INTRO, null, 0, undefined, false, true);
  }

  private clearStage(): void {
    const { ViewMgr } = kivra;
    this._moveTime = undefined;
    this.stopMove();
    globalThis.AutoFight = false;
    this._hideAutoPro();
    ViewMgr.closeAllUI(KEPT);
    for (const name of MAPS) ViewMgr.hideUI(name);
  }

  /** `blackEnd`: the battle need not wait for the curtain of the campaign's announcement. */
  _showBattleScene(blackEnd = false): void {
    const { _battleInfo: battleInfo } = this;
    if (!battleInfo || kivra.ViewMgr.isUIShow(BATTLE)) return;
    const isBehindCity = battleInfo.type === Battle.campaign && kivra.ViewMgr.isUIExit(CITY);
    kivra.ViewMgr.showUI(BATTLE, null, isBehindCity ? 0 : 1, { battleInfo, blackEnd });
  }

  /** Behind the battle view: the formation waits in its places, out of sight. */
  _recoverMyPos(): void {
    this.regroup();
    for (const { node } of this._partners) node.active = false;
    this.cleanAllEnemy();
  }
}

/** The units that a report begins with, each with its looks. */
function firstWave({ beginInfo = [], ownGroup = [], otherGroup = [] }: BattleReport) {
  return beginInfo.map(entry => {
    const looks = entry.side === Side.own ? ownGroup : otherGroup;
    return { ...entry, imgInfo: looks.find(({ pos }) => pos === entry.pos) };
  });
}

register(main_scene_sys);
