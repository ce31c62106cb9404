import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  copy_dzRank_unit: {
    rows: ['白马听风', '醉卧沙场', '子龙', '小乔'].map((name, i) => ({
      roleData: { roleId: i + 1, name, totalAck: 3_600_000 / (i + 1) },
    })),
  },
};
