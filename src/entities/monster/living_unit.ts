import { BATTLE } from '../../../content/names';
import type { Label, Node } from '../../engine';
import { Side } from '../../global/battle';
import { formatNumToBig } from '../../helpers/texts/numbers';
import type { BeginEntry } from '../../mgrs/battle/report';
import { weigh } from '../../mgrs/battle/weight';
import { acting_unit } from './acting_unit';

interface Change {
  /** Below 0 for damage. */
  suffNum: number;
  buffIcon?: string;
  isCritical: boolean;
  /** Of the number. */
  size?: number;
}

/** Seconds between two numbers over a unit, however fast the battle runs. */
const NUMBER_GAP = 0.2;
/** Over the head of a figure of usual size. */
const NUMBER_HEIGHT = 116;

/** Battle types whose enemy is a boss with a bar of its own at the top of the battle view. */
const BOSS_BATTLES: readonly number[] = [BATTLE.arrest, BATTLE.giant];

/** A unit with hit points: what it loses and gains floats up over it. */
export abstract class living_unit extends acting_unit {
  txtBlood!: Label;
  /** Its width is the share of the hit points. */
  ndSideBlood!: Node;
  _bloodWidth = 0;

  /** Its entry in the report, or what stands for one on the idle stage. */
  parInfo: BeginEntry | undefined;
  HP = 10;
  HPPP = 10;
  attackNum = 0;

  /** Numbers that wait for their turn. */
  _bloodFly: Change[] = [];
  _bloodUpdate = 0;

  abstract _removeShield(): void;

  initAttr({ maxHp, attack }: { maxHp: number; attack: number }): void {
    this.HPPP = maxHp;
    this.attackNum = attack;
    this.recoverHP();
  }

  recoverHP(): void {
    this.HP = this.HPPP;
    this.isDie = false;
    this.straighten();
  }

  override relive(): void {
    super.relive();
    this.setBloodInfo();
  }

  /** `newHp` is what is left. More than there can be raises the maximum, and nobody is told. */
  changeHp(newHp: number, word?: string, noFlash = false, isCritical = false): void {
    if (newHp <= this.HPPP) {
      this.sufferAttack(newHp - this.HP, word, noFlash, isCritical);
      return;
    }
    this.HPPP = newHp;
    this.HP = newHp;
    this.setBloodInfo();
  }

  sufferAttack(delta: number, word?: string, noFlash = false, isCritical = false): void {
    const change = Math.floor(delta);
    this.HP = Math.min(this.HPPP, this.HP + delta);
    if (delta < 0) this.weight = weigh(-delta, this.HP, this.HPPP, isCritical);
    const size = delta < 0 ? this.weight?.number : undefined;
    if (change || word) this.tellChange({ suffNum: change, buffIcon: word, isCritical, size });
    this.setBloodInfo();
    if (delta < 0) {
      if (!word && !noFlash && !this.isDie) this.beattack();
      this._removeShield();
    }
    if (this.HP <= 0 && !this.isDie) this.die();
  }

  setBloodInfo(): void {
    const { HP, HPPP } = this;
    const left = Math.max(0, HP);
    const write = (value: number) => formatNumToBig(value, 1);
    this.txtBlood.string = `${write(left)}/${write(HPPP)}`;
    this.ndSideBlood.width = (this._bloodWidth * left) / HPPP;
    const isBoss = this._exchangeSide === Side.enemy && BOSS_BATTLES.includes(BattleType);
    if (isBoss) kivra.SkillMgr._battleScene?._refreshBlood(left, HPPP);
  }

  // ---- floating numbers

  private tellChange(change: Change): void {
    if (!this._bloodFly.length) this.schedule(this._updateBloood);
    this._bloodFly.push(change);
  }

  /** In every frame, as long as a number waits or has only just come. */
  _updateBloood(dt: number): void {
    this._bloodUpdate -= dt;
    if (this._bloodUpdate > 0) return;
    const next = this._bloodFly.shift();
    if (!next) {
      this.unschedule(this._updateBloood);
      return;
    }
    this._bloodUpdate = NUMBER_GAP;
    this.addBlood(next);
  }

  addBlood({ suffNum, buffIcon, isCritical, size }: Change): void {
    const look = suffNum > 0 ? 'heal' : isCritical ? 'critical' : 'damage';
    kivra.SkillMgr.addLaySpr(suffNum, look, buffIcon, this.over(NUMBER_HEIGHT), size);
  }

  override cleanAndInit(): void {
    super.cleanAndInit();
    this._bloodFly = [];
  }
}
