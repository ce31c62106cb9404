import type { MallRow } from '../../../../content/tables/main/stage.rows';
import { ownRole, type Samples } from '../../dev/kit/sample';

const [GOLD, RECRUITS, STONES, HERO] = [1, 101_019, 101_005, 510_106];

const offer = (id: number, cost: number, more: Partial<MallRow>): MallRow => ({
  id,
  itemModelId: id,
  costtype: GOLD,
  cost,
  ...more,
});
const bought = (id: number, count: number) => ({ id, count });

const exchange = (id: number, cost: number, buyCount: number, more: Partial<MallRow> = { daylimit: 3 }) => ({
  mallCfg: offer(id, cost, more),
  reward: [{ id: id % 100_000, count: 10 }],
  buyCount,
  nowTimes: 4,
});

export const samples: Samples = {
  banquet_exchange_unit: {
    messages: ownRole,
    rows: [
      exchange(STONES, 50, 1),
      exchange(RECRUITS, 100, 3),
      exchange(HERO, 5000, 0, { countlimit: 2 }),
      exchange(HERO, 50, 0, { conditions: [{ type: 'times', value: 10 }] }),
    ],
  },
  city_shop_unit: {
    messages: ownRole,
    rows: [
      { mallCfg: offer(RECRUITS, 100, { daylimit: 2 }), buyInfo: bought(RECRUITS, 1) },
      { mallCfg: offer(STONES, 50, { daylimit: 15 }), buyInfo: bought(STONES, 15) },
      { mallCfg: offer(HERO, 5000, { countlimit: 1 }), buyInfo: undefined },
    ],
  },
};
