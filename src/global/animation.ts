export const AnimaType = { NORMAL: 1, SKILL: 2, DIE: 3, ATTACK: 4, LOOP: 5, BEATTACK: 6 } as const;

/** End of an animation's path for each of the eight directions. */
export const EnumDirection = ['0', '0', '90', '180', '180', '225', '270', '315'] as const;

export const AniDirections = ['0', '45', '90', '135', '180'] as const;

export const MonsterAct = ['act01', 'act03', 'act05', 'act07', 'act08'] as const;

export const RoleAct = [
  ...['act01', 'act03', 'act05', 'act07', 'act11', 'act14', 'act16', 'act20', 'act22', 'act24', 'act25'],
  ...['act0501', 'act0502', 'act0503', 'act2501', 'act2502'],
] as const;
