import { BATTLE, SETTING } from '../../../../content/names';
import {
  call,
  delay,
  easeOut,
  fadeIn,
  fadeOut,
  hide,
  type Label,
  moveTo,
  type Node,
  register,
  sequence,
} from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { lastStage } from '../../../helpers/ways/stages';
import type { battle_land } from '../../../kit/scenery/battle_land';
import type { BattleView } from '../../../mgrs/battle/battle_view';
import { usualEffects } from '../../../mgrs/battle/effect_ids';
import { battleKind, titleOf } from '../../../mgrs/battle/kinds';
import {
  type BattleAction,
  type BattleReport,
  type LookEntry,
  otherSide,
  ownResult,
} from '../../../mgrs/battle/report';
import { skillEffects } from '../../../mgrs/battle/skills';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import type { battle_field } from './battle_field';
import type { battle_heading } from './battle_heading';
import type { battle_lines } from './battle_lines';
import { battle_ranks } from './battle_ranks';
import type { battle_side } from './battle_side';
import { ResultWatch } from './result_watch';
import { MACHINE_SECONDS, type war_machines } from './war_machines';

interface BattleData {
  battleInfo: BattleReport;
  /** No curtain covers the view while it opens. */
  blackEnd?: boolean;
}

const MUSIC = 1002;
const MAX_ROUNDS = 20;
const WAVE = 1001342;

/** Types of battles whose wave is told from the start. */
const IN_WAVES: readonly number[] = [BATTLE.weaponTrial, BATTLE.endlessTrial];
/** The land is drawn before the view fades in. */
const OPENING = { wait: 0.15, seconds: 0.25 };
/** Their header has the room where leaders are shown. */
const WITH_HEADER: readonly number[] = [BATTLE.legionWar, BATTLE.arrest, BATTLE.giant];
const BANNER = { seconds: 0.6, rest: 0.4, gone: 0.2 };

/** Rounds after which a battle has shown how it goes: the player may go on to its result. */
const SEEN_ROUNDS = 1;
const SPEED_OPENS_AFTER = 1002566;
const SPEED_IS = 1002531;

/** Plays a battle of the server: the sides take their places, then the round player acts it out. */
export class battle_scene_sys extends battle_ranks implements BattleView {
  field!: battle_field;
  ndAddAnim!: Node;
  land!: battle_land;
  /** By side of the screen. */
  sides!: battle_side[];
  txtBattleName!: Label;
  txtMissionName!: Label;
  ndRoundNum!: Node;
  txtRoundNum!: Label;
  txtCount!: Label;
  /** Runs across the screen before a battle of the campaign. */
  ndRound!: Node;
  ndRoundMove!: Node;
  ndSpeed1!: Node;
  ndSpeed2!: Node;
  ndSkip!: Node;
  machines!: war_machines;
  header!: battle_heading;
  log!: battle_lines;
  ndLog!: Node;

  /** No curtain hides the battle any more. */
  _blackEnd = false;
  /** All fighters stand in their places. */
  _parEnd = false;
  private isUncovered = false;
  private result = this.watchResult();

  override initData(data: BattleData): void {
    this.isUncovered = !!data.blackEnd;
    this._setBatData(data);
  }

  override initWidget(): void {
    kivra.SceneMgr.getCurScene()?.hideMainSceneUI();
    this.addStateLister(reward => this.result.showReward(reward), 'MsgRewardUpdate');
    this.addStateLister(() => kivra.SkillMgr.claimAgain(), 'NetReconnected');
    this.land.show(battleKind(this._battleType).land);
    this._setMissionInfo();
    this.saveBattleSpeed();
    this.present();
    if (this.isUncovered) this.appear();
  }

  /** Both sides come. */
  private present(): void {
    const { ownGroup, otherGroup } = this._battleInfo;
    const [own, enemy] = this.gears;
    globalThis.MecTime = own || enemy ? MACHINE_SECONDS : 0;
    this.machines.bring(own, enemy);
    this.showLeader(1, ownGroup);
    this.showLeader(2, otherGroup);
    this._playMusic();
    this.ndSkip.active = false;
    this.setRoundCount(0);
    this._setParInfo();
    this.holdEffects();
  }

  /** No blow must wait for its pictures. */
  private holdEffects(): void {
    for (const id of [...usualEffects, ...skillEffects(this._battleInfo.flowList)]) {
      const row = Config('action')?.[id];
      if (!row) continue;
      const effect = kivra.ResMgr.createAnimById(row.id, undefined, undefined, 1);
      effect.active = false;
      this.ndAddPar.addChild(effect);
    }
  }

  /** Another battle follows in the same place. */
  protected _beginBat(battleInfo: BattleReport): void {
    kivra.SkillMgr.cleanBatInfo();
    this._removeAllPar();
    this.log._logArr = [];
    this.result = this.watchResult();
    this._parEnd = false;
    this._setBatData({ battleInfo });
    this.present();
  }

  private appear(): void {
    const { wait, seconds } = OPENING;
    const begin = call(() => this._setBlackEnd());
    this.node.opacity = 0;
    this.node.runAction(sequence(delay(wait), fadeIn(seconds), begin));
  }

  override start(): void {
    this.ndLog.active = false;
  }

  /** Side of the report. */
  private showLeader(side: number, looks: readonly LookEntry[] = []): void {
    const place = this._exchange ? otherSide(side) : side;
    this.sides[place - 1].show(WITH_HEADER.includes(this._battleType) ? [] : looks);
  }

  /** War machines of the left and of the right side. */
  private get gears(): (number | undefined)[] {
    const [own, other] = this._battleInfo.gearList ?? [];
    return this._exchange ? [other, own] : [own, other];
  }

  _setMissionInfo(): void {
    const { kind = '', place = '' } = titleOf(this._battleInfo);
    globalThis.BattleCustomType = null;
    this.txtBattleName.string = kind;
    this.txtMissionName.string = place;
    if (IN_WAVES.includes(this._battleType)) this.showWave();
    if (this._battleType === BATTLE.robbery)
      globalThis.ProReward = getItemDataAtStr(Config('cruiserob')?.[1]?.reward, false);
  }

  _playMusic(): void {
    kivra.SoundMgr.playMusicByPath(MUSIC);
  }

  // ---- beginning

  /** What covered the view has gone. */
  _setBlackEnd(): void {
    if (this._blackEnd) return;
    this._blackEnd = true;
    this.hideMain = true;
    kivra.ViewMgr.hideMain();
    this._playBat();
  }

  protected override wavePlaced(): void {
    if (this._waveCount > 1) {
      kivra.SkillMgr._setRoundData(this._enemyArr);
      return;
    }
    this._parEnd = true;
    this._playBat();
  }

  private _playBat(): void {
    if (!this._blackEnd || !this._parEnd) return;
    if (this._battleType !== BATTLE.campaign) {
      this._platMecAct();
      return;
    }
    const { seconds, rest, gone } = BANNER;
    const begin = call(() => this._platMecAct());
    this.ndRound.active = true;
    this.ndRoundMove.x = -this.node.width;
    this.ndRoundMove.runAction(sequence(moveTo(seconds, 0, 0, easeOut(5)), delay(rest), begin, fadeOut(gone), hide()));
  }

  private _platMecAct(): void {
    this.machines.play(() => this._playRoundAction());
  }

  private _playRoundAction(): void {
    this.bindPlayer();
    kivra.SkillMgr.playRoundData(this._battleInfo.flowList ?? []);
  }

  private bindPlayer(): void {
    const { _myHeroArr, _enemyArr, _battleType, _battleInfo, ndAddAnim, ndAddPar } = this;
    kivra.SkillMgr.setRotateNode(ndAddAnim, ndAddPar);
    kivra.SkillMgr._setFightObject(_myHeroArr, _enemyArr, this, ownResult(_battleInfo), _battleType, isHistory);
  }

  // ---- what the round player tells

  override addWaveData(wave: number): void {
    super.addWaveData(wave);
    this.showWave();
    this.showLeader(2, this._battleInfo.robotGroup?.find(({ pass }) => pass === wave - 1)?.group);
  }

  private showWave(): void {
    this.ndRoundNum.active = true;
    this.txtRoundNum.string = i18n(WAVE, this._waveCount);
  }

  setRoundCount(round: number): void {
    this.txtCount.string = `${round + 1}/${MAX_ROUNDS}`;
  }

  addLogData(round?: number, action?: BattleAction, buffText?: string): void {
    this.result.heard();
    this.ndSkip.active ||= this.maySkip(round);
    this.log.addLogData(round, action, buffText);
  }

  /** Each wave counts its rounds anew. */
  protected maySkip(round = 0): boolean {
    return isHistory || round > SEEN_ROUNDS || this._waveCount > 1;
  }

  _refreshBlood(hp: number, maxHp: number): void {
    this.header._refreshBlood(hp, maxHp);
  }

  // ---- the result

  fightEnded(): void {
    this.ndSkip.active = false;
    this.result.ended();
  }

  override update(dt: number): void {
    super.update(dt);
    this.result.update(dt);
  }

  private watchResult(): ResultWatch {
    return new ResultWatch(() => this.endNow());
  }

  /** The battle has come to a halt. */
  private endNow(): void {
    if (kivra.SkillMgr._battleScene !== this) this.bindPlayer();
    kivra.SkillMgr.showFightEnd();
  }

  // ---- buttons

  saveBattleSpeed(): void {
    this.ndSpeed1.active = BattleSpeed !== 2;
    this.ndSpeed2.active = BattleSpeed === 2;
    kivra.SkillMgr.setBattleSpeed(BattleSpeed);
    kivra.DataMgr.getDataInst('MainBtn').saveBattleSpeed();
  }

  didClickBattleSpeed(): void {
    const needed = setting(SETTING.speedStage, 0);
    if (lastStage() < needed) {
      tell(SPEED_OPENS_AFTER, needed);
      return;
    }
    globalThis.BattleSpeed = BattleSpeed === 1 ? 2 : 1;
    tell(SPEED_IS, BattleSpeed);
    this.saveBattleSpeed();
  }

  didClickSkip(): void {
    if (kivra.SkillMgr._battleScene === this) kivra.SkillMgr.showFightEnd();
  }

  didClickLog(): void {
    this.ndLog.active = !this.ndLog.active;
  }

  /** Closed in the middle of it: nobody acts on. */
  override onDestroy(): void {
    super.onDestroy();
    if (kivra.SkillMgr._battleScene === this) kivra.SkillMgr.cleanBatInfo();
  }
}

register(battle_scene_sys);
