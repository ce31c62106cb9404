import type { Samples } from '../../dev/kit/sample';

const met = [10101, 10102, 10104, 10107, 10110, 10112, 10113, 10115, 10116];
const heroes = met.slice(0, 6).map((id, place) => ({ id, isMet: place % 3 !== 1 }));

export const samples: Samples = {
  common_book_sys: { messages: { MsgUpdateBookletRsp: { list: met } } },
  common_book_unit: { rows: [{ quality: 7, heroes }] },
  common_book2_unit: { rows: heroes },
};
