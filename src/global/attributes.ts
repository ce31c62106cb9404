import { PLAIN } from '../../content/rules/attributes';

export type { GearRecord } from '../../content/rules/gear';

/** Attributes of cities and camps that are shown as percentages. */
export const AttrsIsPer: ReadonlySet<number> = new Set([3, 4, 7, 8, 11, 12, 13, 14, 18]);

/** Attributes of heroes and gear that are shown as plain numbers. All others are in hundredths of a percent. */
export const OccupationEquipType = PLAIN;

export const Attrs = {
  atHP: 0,
  atMaxHP: 1,
  atAttack: 2,
  atHitRate: 3,
  atDodge: 4,
  atPhyDef: 5,
  atMagDef: 6,
  atCrit: 7,
  atTough: 8,
  atEnergy: 9,
  atBackEnergy: 10,
  atDamageEnhancePerc: 11,
  atDamageReductionPerc: 12,
  atSkillEnhance: 13,
  atSkillResist: 14,
  atBody: 15,
} as const;

export const AttrsName = {
  maxHP: '生命',
  attack: '攻击',
  hitRate: '命中',
  dodge: '闪避',
  phyDef: '物防',
  magDef: '法防',
  crit: '暴击',
  tough: '抗暴',
  backEnergy: '能量恢复',
  damageEnhancePerc: '伤害加深',
  damageReductionPerc: '伤害减免',
  skillEnhance: '技能加成',
  skillResist: '技能抗性',
  body: '身法',
} as const;

/** An attribute by its number. */
export interface AttributeValue {
  type: number;
  value: number;
}
