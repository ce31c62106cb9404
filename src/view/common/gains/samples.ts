import type { Samples } from '../../dev/kit/sample';

const rewards = [
  { id: 1, count: 200 },
  { id: 1019, count: 2 },
  { id: 1006, count: 6 },
  { id: 1002, count: 12 },
  { id: 1005, count: 20 },
  { id: 2, count: 24_000 },
  { id: 4, count: 50_000 },
];

export const samples: Samples = {
  common_get_sys: { data: { itemList: rewards } },
  common_gettank_sys: { data: { list: [10115, 10116, 10111, 10114, 10106, 10113, 10114, 10115, 10112, 10110] } },
  common_share_sys: {},
  weapon_pass_sys: { data: { reward: rewards.slice(0, 3), txtNameId: 1001330 } },
};
