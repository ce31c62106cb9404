/** What formulas and effects call the attributes of a figure on a fighting map. */
export const ParAtt: Readonly<Record<string, number>> = {
  HP: 6,
  HP_RATE: 7,
  ATTACK: 9,
  ATTACK_LOW: 10,
  ATTACK_RATE: 11,
  DEFENCE: 15,
  HIT: 18,
  DODGE: 19,
  KNOWINGATTACK: 20,
  DEADLYATTACK: 21,
  PERFECTATTACK: 22,
  IGNORE: 23,
  DAMAGE_DOWN: 27,
  DAMAGE_UP: 28,
  RECOVER: 30,
  SKILL_UP: 40,
  DEFENCE_RATE: 41,
  CRITICAL: 45,
  BIDODGE: 70,
  DAMAGE_TAKEN: 71,
  HOLYATTACK: 81,
  HOLY_RATE: 82,
};

/** Kinds of maps on which attributes count differently. */
export enum SceneType {
  ZHU_CHENG = 1,
  TU_YANG,
  ZHONG_LI,
}

/** Where lasting effects rest. */
export const NotReliveSceneType: readonly number[] = [SceneType.ZHONG_LI];
