import { BATTLE } from '../../../../content/names';
import { type Node, OPAQUE, register } from '../../../engine';
import type { BattleReport } from '../../../mgrs/battle/report';
import type { FightStage } from '../../../mgrs/battle/stage';
import { view_base } from '../../view_base';
import { Formation } from './formation';
import { IncomingBattles } from './incoming_battles';
import type { main_sceneUI_sys } from './main_sceneUI_sys';
import type { marching_land } from './marching_land';
import { drawWave, type WaveEntry, Waves } from './waves';

const WAVE_SECONDS = 3;
const STAGE_MUSIC = 1001;

const SCENE = 'battle_scene_sys';
const CITY = 'city_scene_sys';

/** The idle stage behind all other screens: the formation marches, fights and earns, and makes room for other battles. */
export class main_scene_sys extends view_base implements FightStage {
  land!: marching_land;
  /** Holds the units; the effects over them need the same origin. */
  ndAddPar!: Node;
  ndAddAnim!: Node;

  private readonly formation = new Formation(this);
  private readonly waves = new Waves(this, this.formation);
  readonly _partners = this.formation.units;
  readonly _enemyArr = this.waves.units;
  /** Units on their way onto the stage: one a frame. */
  readonly _addObjList: (() => void)[] = [];
  /** Nobody marches: the ground stands still. */
  _stopMove = false;
  /** Seconds until the next wave, while one is to come. */
  _moveTime: number | undefined = WAVE_SECONDS;
  /** The wave to bring in; without it a random one of the stage comes. */
  _parBaseInfo: WaveEntry[] | undefined;
  /** The server's battle that has the stage. */
  _battleInfo: BattleReport | undefined;
  /** A battle for the seat of a city's owner has it. */
  _isInBattle = false;
  private _sceneUIJs: main_sceneUI_sys | undefined;

  override initWidget(): void {
    this.followState(
      () => this.addPartners(),
      'MsgFightGroupRsp',
      'MsgUpdateFightGroupRsp',
      'MsgUpdateCardDataRsp',
      'MsgUpdateOneCardDataRsp',
    );
    new IncomingBattles(this).hear();
    this.addUI('main_sceneUI_sys', hud => {
      this._sceneUIJs = hud;
    });
    kivra.SoundMgr.playMusicByPath(STAGE_MUSIC);
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this._stopMove) this.land.passBy(dt);
    this._addObjList.shift()?.();
    if (this._moveTime === undefined) return;
    this._moveTime -= dt;
    if (this._moveTime <= 0) this._addEnemy();
  }

  // ---- march and fights

  addPartners(): void {
    this.formation.follow();
  }

  _addEnemy(): void {
    this._moveTime = undefined;
    this.waves.bring(this._parBaseInfo ?? drawWave());
  }

  stopMove(): void {
    this._stopMove = true;
    this.formation.setMarching(false);
  }

  /** Both sides charge. */
  _fightMove(): void {
    this.waves.charge();
  }

  /** Hides the enemies for the next wave. */
  cleanAllEnemy(): void {
    this.waves.clear();
  }

  /** The formation marches on; the next wave comes in a while. */
  reccoverMove(noAutoCheck = false): void {
    this._parBaseInfo = undefined;
    this._moveTime = WAVE_SECONDS;
    this._stopMove = false;
    this.formation.regroup();
    this.formation.setMarching(true);
    this.cleanAllEnemy();
    this._sceneUIJs?.setAutoRound(!noAutoCheck);
  }

  // ---- what others ask of it

  getBtnById(btnId: number): Node | undefined {
    return this._sceneUIJs?.getBtnById(btnId);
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
    if (this._battleInfo && this._battleInfo.type !== BATTLE.campaign) kivra.ViewMgr.hideUI(CITY);
  }

  private showContent(on: boolean): void {
    for (const node of [this.ndAddPar, this._sceneUIJs?.node]) if (node) node.opacity = on ? OPAQUE : 0;
  }

  /** A battle of the server has the stage. */
  get isTaken(): boolean {
    return !!this._battleInfo || this._isInBattle;
  }

  // ---- battles of the server

  /** The enemies of a campaign battle come onto the stage first. */
  announceBattle(): void {
    this._moveTime = undefined;
    this._sceneUIJs?.hideBtn();
    this.formation.regroup();
    kivra.ViewMgr.showUI('battle_load_sys', null, 0, undefined, false, true);
  }

  /** `blackEnd`: the battle need not wait for the curtain of the campaign's announcement. */
  _showBattleScene(blackEnd = false): void {
    const { _battleInfo: battleInfo } = this;
    if (!battleInfo || kivra.ViewMgr.isUIShow(SCENE)) return;
    const isBehindCity = battleInfo.type === BATTLE.campaign && kivra.ViewMgr.isUIExit(CITY);
    kivra.ViewMgr.showUI(SCENE, null, isBehindCity ? 0 : 1, { battleInfo, blackEnd });
  }

  /** Behind the battle view: the formation waits in its places, out of sight. */
  _recoverMyPos(): void {
    this.formation.regroup();
    for (const { node } of this._partners) node.active = false;
    this.cleanAllEnemy();
  }
}

register(main_scene_sys);
