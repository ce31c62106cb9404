/** Kinds of battles. */
export const BatType: Record<number, string> = {
  1: '主线',
  2: '军团剑阁',
  3: '军团战',
  4: '日常1',
  5: '日常2',
  6: '日常3',
  7: '日常4',
  8: '日常5',
  9: '日常6',
  10: '挖矿抢夺',
  11: '缉拿boss',
  12: '巨坦',
  13: '万俊园',
  14: '武器',
  15: '过关斩将',
  16: '竞技场',
  17: '军事演习',
  18: '擂台',
  19: '九州',
  20: '九州驱逐',
  21: '九州霸主',
  22: '比武大会',
  23: '狂战',
  24: '太守战',
  25: '群雄攻城',
  26: '过关斩将塔主战斗',
  27: '群雄boss',
  28: '无尽试炼',
  29: '最强层挑战',
  30: '成为最强',
};

/** Where rewards come from that no battle gave. */
export const RwdType: Record<number, string> = { [-1]: '主线', [-2]: '主城', [-3]: '供给宝箱', [-4]: '七星灯' };

export const ChatChannel = { All: 0, System: 1, World: 2, Team: 3, Combat: 4, Private: 5, Cross: 6 } as const;

export const ChatTypeName: Record<number, string> = { 0: '全部', 1: '系统', 2: '世界', 3: '军团' };

/** The kind of chat that is shown first. */
export const ChatType = 0;

export const ObjectType = { PARTNER: 1, MONSTER: 2, BOOS: 3, NPC: 4 } as const;
