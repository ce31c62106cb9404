import type { CountryFight } from '../../../../content/made/messages';
import { BATTLE } from '../../../../content/names';
import { frameByName, type Node, register, type Sprite } from '../../../engine';
import { type BattleReport, Result } from '../../../mgrs/battle/report';
import { battle_scene_sys } from './battle_scene_sys';

/** A battle that is seen again, or all those for the seat of a city, one after the other. */
type Opened = { battleInfo: BattleReport } | { battleInfo: CountryFight.MsgCityOwnerBattleRsp; atkPro: true };

const MARKS = ['siege-mark-attack', 'siege-mark-defend'];

/** Battles of the country war. */
export class fight_bat_sys extends battle_scene_sys {
  ndClose!: Node;
  /** Which side attacks, from the left. */
  spMarks!: Sprite[];
  private contest: CountryFight.MsgCityOwnerBattleRsp | undefined;
  private shown = 0;

  override initData(data: Opened): void {
    if ('atkPro' in data) this.contest = data.battleInfo;
    const battleInfo = 'atkPro' in data ? (data.battleInfo.list?.[0] as BattleReport) : data.battleInfo;
    super.initData({ battleInfo, blackEnd: true });
  }

  override _setMissionInfo(): void {
    super._setMissionInfo();
    this.ndClose.active = this._battleType === BATTLE.siege;
    for (const [place, sprite] of this.spMarks.entries()) {
      sprite.node.active = this._battleType === BATTLE.cityOwner;
      sprite.spriteFrame = frameByName(MARKS[this._exchange ? 1 - place : place]);
    }
  }

  /** What is seen of a siege has no result: the player only goes back. */
  protected override maySkip(round?: number): boolean {
    return this._battleType !== BATTLE.siege && super.maySkip(round);
  }

  /** The result of one battle has been seen. */
  setNextBat(): void {
    const { list = [], cityId, win } = this.contest ?? {};
    const next = list[++this.shown] as BattleReport | undefined;
    if (next) {
      this._beginBat(next);
      return;
    }
    const winNum = list.map(({ result }) => (result === Result.won ? 0 : 1));
    kivra.ViewMgr.showUI('fight_proresult_sys', null, 0, { win: !!win, winNum, cityId: cityId ?? 0 });
  }
}

register(fight_bat_sys);
