import { OPAQUE } from '../engine';
import { AnimaType } from '../global/animation';
import { Side } from '../global/battle';
import { SHOCK } from '../mgrs/battle/effect_ids';
import type { FightUnit } from '../mgrs/battle/fight_unit';
import { flyWord } from '../mgrs/battle/fly_words';
import type { BattleAction, BuffEntry, TargetEntry } from '../mgrs/battle/report';
import type { Weight } from '../mgrs/battle/weight';
import { Config } from '../tables/config';
import { Act } from './acts';
import { buffed_unit } from './monster/buffed_unit';

export type { UnitState } from './monster/acting_unit';

/** Entries of this kind in a list of buffs tell how a blow went. */
const MARK = 1;
const Mark = { dodge: 4, critical: 7, third: 16 } as const;
const MARK_WORDS: Record<number, string> = {
  [Mark.dodge]: 'text_jn_sf_sb',
  [Mark.critical]: 'text_jn_sf_bj',
  [Mark.third]: '30036',
};

const marksOf = (buffs: readonly BuffEntry[] = []) =>
  buffs.filter(({ attrType }) => attrType === MARK).map(({ id }) => id);

/** A blow that misses strikes behind whom it was for. */
const MISSED = { past: 80, size: 0.6 };

/** Over the number, which stands above the head. */
const WORD_HEIGHT = 160;

/** Seconds from the start of an attack, at normal speed. */
const FLIGHT_AT = 0.1;
const HIT_AT = 0.2;
/** From the hit to the way back. */
const RETURN_AFTER = 0.4;
/** Whoever is further away from its target shoots, or casts a spell. */
const ARM = 180;

/** A fighter: it acts out what a report tells of it. */
export abstract class monster extends buffed_unit {
  // ---- the attack under way
  _skillId = 0;
  _attackData: BattleAction | undefined;
  /** The side that is hit; 0 for both. */
  _realSide = 0;
  /** Whom it stands before. */
  _beObj: FightUnit | undefined;
  /** What follows once it is back. Whoever stops the battle takes it away, and the attack hits nobody any more. */
  _attackFinishFunc: (() => void) | undefined;

  abstract moveBackPos(arrived?: () => void): void;

  // ---- attack

  attackEnemy(action: BattleAction, realSide: number, target: FightUnit, finished: () => void): void {
    this._attackData = action;
    this._realSide = realSide;
    this._beObj = target;
    this._attackFinishFunc = finished;
    this._skillId = action.id;
    this.attack();
  }

  override _attack(): void {
    this.playSkill(this._skillId);
  }

  playSkill(skillId: number): void {
    const { _attackFinishFunc: finished, _attackData, _beObj } = this;
    const targets = _attackData?.tarSidePos ?? [];
    const goesOn = () => finished && this._attackFinishFunc === finished;

    this.playAttackSkillAnim(skillId);
    this.play(Act.attack, AnimaType.ATTACK);
    if (_beObj && _beObj._exchangeSide !== this._exchangeSide)
      this.strikeOut(Math.abs(_beObj.spot.x - this.spot.x) < ARM);
    this.after(FLIGHT_AT, () => this.playFlySkillAnim(skillId, _beObj));
    this.after(HIT_AT, () => {
      if (!goesOn()) return;
      for (const target of targets) this.attackFinish(target);
      this.after(RETURN_AFTER, () => {
        if (goesOn()) this.moveBackPos(finished);
      });
    });
    this.after(HIT_AT, () => {
      for (const target of targets) if (this.isStruck(skillId, target)) this.playSkillAnim(skillId, target);
      if (goesOn()) this.land(targets);
    });
  }

  /** Stops short, as whoever it has struck does. The heaviest blow tells for how long. */
  private land(targets: readonly TargetEntry[]): void {
    const weights = targets.map(target => kivra.SkillMgr._getObjMove(target)?.weight);
    const most = (of: (weight: Weight) => number) => Math.max(0, ...weights.map(each => (each ? of(each) : 0)));
    this._animation?.hold(most(({ halt }) => halt) / this.batSpeed);
    const tremor = most(({ tremor }) => tremor);
    if (tremor) kivra.SkillMgr._battleScene?.field.tremble(tremor);
  }

  private after(seconds: number, step: () => void): void {
    this.scheduleOnce(step, seconds / this.batSpeed);
  }

  /** A skill for one side shows no blow on the other, though it may change something there. */
  private isStruck(skillId: number, { side }: TargetEntry): boolean {
    return !this._realSide || !Config('skilllevel')?.[skillId]?.actiontype || side === this._realSide;
  }

  /** Has its target take what the blow did. */
  attackFinish(target: TargetEntry): void {
    const unit = kivra.SkillMgr._getObjMove(target);
    if (unit) unit.weight = undefined;
    if (target.buffList?.length) unit?._addBuffInfo(target.buffList, target.value);
    else unit?.changeHp(target.value);
  }

  // ---- effects of a skill

  playAttackSkillAnim(skillId: number): void {
    this.node.stopAllActions();
    this.node.opacity = OPAQUE;
    const { spot, _exchangeSide } = this;
    kivra.SkillMgr.playAddSkiiAction(this._getActId(skillId), spot, {
      side: _exchangeSide,
      isMirrored: _exchangeSide === Side.enemy,
    });
  }

  /** The cast looks different with some weapons. */
  _getActId(skillId: number): number | undefined {
    const skill = Config('skilllevel')?.[skillId];
    const weapon = Config('image')?.[this._modelId]?.weapon;
    return (weapon && skill?.actions?.[0]?.[weapon]) || skill?.action;
  }

  playFlySkillAnim(skillId: number, target: FightUnit | undefined): void {
    const track = Config('skilllevel')?.[skillId]?.track;
    if (!track || !target?.node.isValid) return;
    const { spot, _exchangeSide } = this;
    const isMirrored = _exchangeSide === Side.enemy;
    kivra.SkillMgr.playAddSkiiAction(track, spot, { side: _exchangeSide, isMirrored, flyTo: target.spot });
  }

  playSkillAnim(skillId: number, target: TargetEntry): void {
    const unit = kivra.SkillMgr._getObjMove(target);
    const hit = Config('skilllevel')?.[skillId]?.hit;
    if (!unit) return;
    const { spot, weight, _exchangeSide: side } = unit;
    if (weight?.shocks) kivra.SkillMgr.playAddSkiiAction(SHOCK, spot, { side });
    const isOwn = side === Side.own;
    const past = marksOf(target.buffList).includes(Mark.dodge) ? MISSED.past : 0;
    const at = { x: spot.x + (isOwn ? -past : past), y: spot.y };
    kivra.SkillMgr.playAddSkiiAction(hit, at, { side, size: past ? MISSED.size : weight?.mark, isMirrored: isOwn });
  }

  // ---- what others do to it

  /** Takes on buffs, then the hit points that it has left. */
  _addBuffInfo(buffs: readonly BuffEntry[], hpLeft: number): void {
    const marks = marksOf(buffs);
    let word: string | undefined;
    for (const buff of buffs) {
      if (buff.attrType === MARK) {
        this.showMark(buff.id);
        continue;
      }
      if (buff.curHp !== undefined) {
        this.changeHp(buff.curHp, undefined, true);
        word = flyWord(Config('buff')?.[buff.id]?.type) ?? word;
      }
      this._addBuffAnimInfo(buff);
    }
    if (!marks.includes(Mark.dodge)) this.changeHp(hpLeft, word, false, marks.includes(Mark.critical));
  }

  private showMark(mark: number): void {
    if (mark === Mark.dodge) this._playDodgeAction();
    const word = MARK_WORDS[mark];
    if (word) kivra.SkillMgr.addMoveSpr(word, this.over(WORD_HEIGHT));
  }
}
