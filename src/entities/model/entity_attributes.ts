import { WHOLE } from '../../../content/rules/attributes';
import { disEval } from '../../lib/arithmetic';
import { entity_base } from '../entity_base';
import { ParAtt, SceneType } from './par_att';

const DODGING = 9500;
/** The least share of a blow that armour lets through. */
const LEAST_DAMAGE = 0.1;
const [PLAYER, MONSTER] = [1, 2];
const SWORDSMAN = 1;

/** What a buff adds to an attribute. */
export interface Contribution {
  bufferId: number;
  key: string;
  /** The effect is a formula. */
  type: boolean;
  effect: string | number;
  /** Groups of maps on which it counts: none for all. */
  buffMap: readonly number[];
}

/** The map on which the figure fights. */
interface FightMap {
  isFight?: boolean;
  sceneType?: number;
  sceneGroup?: number;
  getTuyangAttriInfo?(attribute: number, objType: number): number;
  getZhongLiHp?(attribute: number, objType: number): number;
}

interface SkillPower {
  qSkillAttack?: string | number;
  passiveEffect?: { rate: number };
}

/** `self.` in a formula stands for the figure. */
const REFERENCE = /self\.(?:(aAttr|bAttr|getFinalAttr)\(["']?(\w+)["']?\)|(\w+))/g;

/** A figure with attributes: base values, and what buffs and the map add to them. Shares are in 1/10000. Only host pages reach it. */
export abstract class entity_attributes extends entity_base {
  _aAttrs: Record<number, number> = {};
  _bAttrs: Record<number, Contribution[]> = {};
  /** By skill. */
  designSkillAdd: Record<number, number> = {};
  /** Share of the target's defence that does not count. */
  ignoreDefenceRate = 0;

  objType = PLAYER;
  job = 0;
  passiveDefAddRate = 0;
  skillPassiveAdd = 0;
  touchOffPerfect = false;
  canAddAttck = 0;
  dodgeOneAttack = false;
  _nextSkillAdd = 0;
  _specialAttckAdd = 0;
  private isNextPerfect = false;

  fightMap: FightMap = {};

  abstract getDesignSkillAddConf(skill: number): SkillPower | undefined;

  // ---- values

  getAttr(id: number, layer?: number): number {
    if (layer === undefined) return this._aAttrs[id] ?? 0;
    const layers = [this.getBufferAttr, this.getRsBufferAttr, this.getZhongliBuffAttr];
    return layers[layer - 2]?.call(this, id) ?? 0;
  }

  aAttr(name: string): number {
    return this.getAttr(ParAtt[name]);
  }

  bAttr(name: string): number {
    return this.aAttr(name);
  }

  getBufferAttr(id: number): number {
    const { sceneGroup = 0 } = this.fightMap;
    const counting = (this._bAttrs[id] ?? []).filter(({ buffMap }) => !buffMap.length || buffMap.includes(sceneGroup));
    return counting.reduce((sum, { type, effect }) => sum + this.amountOf(type, effect), 0);
  }

  protected amountOf(isFormula: boolean, effect: string | number): number {
    return isFormula ? this.detailBuffValue(String(effect)) : Math.trunc(Number(effect)) || 0;
  }

  getRsBufferAttr(id: number): number {
    const { sceneType, getTuyangAttriInfo } = this.fightMap;
    return (sceneType === SceneType.TU_YANG && getTuyangAttriInfo?.(id, this.objType)) || 0;
  }

  getZhongliBuffAttr(id: number): number {
    const { sceneType, getZhongLiHp } = this.fightMap;
    return (sceneType === SceneType.ZHONG_LI && getZhongLiHp?.(id, this.objType)) || 0;
  }

  /** The number of a formula: it may ask for attributes by their names, and for fields of the figure. */
  detailBuffValue(formula: string): number {
    const values: number[] = [];
    const text = formula.replace(REFERENCE, (_, call?: string, name = '', field = '') => {
      const value =
        call === 'getFinalAttr' ? this.getFinalAttr(Number(name)) : call ? this.aAttr(name) : this.field(field);
      return `$${values.push(value) - 1}`;
    });
    return disEval(text, values);
  }

  private field(name: string): number {
    const value = Object.hasOwn(this, name) ? this[name as never] : 0;
    return Number(value) || 0;
  }

  // ---- what they come to

  getAllFinallAttr(): Record<number, number> {
    return Object.fromEntries(Object.values(ParAtt).map(id => [id, this.getFinalAttr(id)]));
  }

  getFinalAttr(id?: number): number {
    if (!id) return 0;
    const rule = this.rules[id];
    return Math.max(0, rule ? Math.ceil(rule()) : this.both(id));
  }

  /** Base value and what buffs add to it. */
  private both(...ids: number[]): number {
    return ids.reduce((sum, id) => sum + this.getAttr(id) + this.getBufferAttr(id), 0);
  }

  private share(...ids: number[]): number {
    return this.both(...ids) / WHOLE;
  }

  private readonly rules: Record<number, () => number> = {
    6: () => {
      const onMap = (this.getRsBufferAttr(7) + this.getZhongliBuffAttr(7)) / WHOLE;
      const body = (this.getAttr(6) + this.both(67)) * (1 + this.share(7) + onMap);
      return this.getBufferAttr(6) + body + this.both(8) + this.both(51) * this.share(57);
    },
    9: () => this.attack(9, 62),
    10: () => this.attack(10, 63),
    15: () => {
      const rate = this.share(41) + this.passiveDefAddRate / WHOLE;
      return (
        this.getBufferAttr(15) +
        (this.getAttr(15) + this.both(65)) * (1 + rate) +
        this.both(77) +
        this.both(68) * this.share(69)
      );
    },
    19: () => {
      const base = this.getAttr(19) + this.getAttr(44) + this.getBufferAttr(19);
      const rate = (this.getAttr(79) + this.getBufferAttr(34)) / WHOLE;
      return base * (1 + rate) * (1 + this.getAttr(78) / WHOLE);
    },
  };

  /** The upper or the lower end of what a blow does. */
  private attack(id: number, bonus: number): number {
    const ofJob = this.job === SWORDSMAN ? 91 : 92;
    const base = this.getAttr(id) + this.both(bonus, 13);
    const rate = this.share(11) + this.getRsBufferAttr(11) / WHOLE;
    const plain = this.getBufferAttr(id) + this.both(12, 14, ofJob);
    return plain + base * (1 + rate) + this.both(58) * this.share(52) + this.both(89) * this.share(90);
  }

  // ---- blows

  calculateProbability(chance: number): boolean {
    return Math.floor(Math.random() * WHOLE) < chance;
  }

  /** What the next blow is like. */
  getSpecialAttackRsu(target?: entity_attributes) {
    const roll = (id: number) => this.calculateProbability(this.getAttr(id));
    const dodging = target?.getAttr(19) ?? 0;
    const rolled = {
      Dodge: dodging > 0 && this.calculateProbability((DODGING * dodging) / (dodging + this.getAttr(18))),
      BiDodge: roll(70),
      IGNORE: roll(23),
      HolyAttack: roll(81),
      CRIAttack: roll(45),
      DeadlyAttack: roll(21),
      PerfectAttack: this.rollPerfect(),
      KnowingAttack: roll(20),
    };
    if (this.fightMap.sceneType !== SceneType.TU_YANG || this.objType !== PLAYER) return rolled;
    const again = (id: number) => this.calculateProbability(this.getRsBufferAttr(id));
    rolled.PerfectAttack ||= again(ParAtt.PERFECTATTACK);
    rolled.KnowingAttack ||= again(ParAtt.KNOWINGATTACK);
    return rolled;
  }

  private rollPerfect(): boolean {
    if (this.isNextPerfect) {
      this.isNextPerfect = false;
      this._specialAttckAdd = this.canAddAttck;
      return true;
    }
    this._specialAttckAdd = 0;
    const isPerfect = this.calculateProbability(this.getAttr(22));
    this.isNextPerfect = isPerfect && this.touchOffPerfect;
    return isPerfect;
  }

  getFinalAttack(): number {
    if (this.objType === MONSTER) return this.getFinalAttr(13);
    const [low, high] = [this.getFinalAttr(10), this.getFinalAttr(9)];
    return this.objType === PLAYER ? Math.ceil(low + Math.random() * (high - low)) : high;
  }

  getFinalDefense(attacker: entity_attributes): number {
    return this.getFinalAttr(15) * (1 - attacker.ignoreDefenceRate);
  }

  getHolyAttackValue(): number {
    return (this.getFinalAttack() * this.getFinalAttr(82)) / WHOLE;
  }

  getDamageRate(target: entity_attributes): number {
    const more = (this.getFinalAttr(28) + target.getFinalAttr(71)) / WHOLE;
    return (1 + more) * Math.max(1 - target.getFinalAttr(27) / WHOLE, LEAST_DAMAGE);
  }

  reduceDamage(target: entity_attributes): number {
    return this.getFinalAttr(28) + target.getFinalAttr(71) - target.getFinalAttr(27);
  }

  /** How much stronger a skill makes a blow. */
  getFinalSkillAdd(skill: number, _target?: unknown, count = 0): number {
    const { qSkillAttack = '', passiveEffect } = this.getDesignSkillAddConf(skill) ?? {};
    const [low = 0, high = low] = String(qSkillAttack).split('-').map(Number);
    let power = WHOLE + (low + Math.random() * (high - low) || 0) + (passiveEffect?.rate ?? 0) * count;
    power += this.getFinalAttr(40) + this.skillPassiveAdd + (this.designSkillAdd[skill] ?? 0);
    if (!this.dodgeOneAttack) {
      power += this._nextSkillAdd;
      this._nextSkillAdd = 0;
    }
    return power / WHOLE;
  }
}
