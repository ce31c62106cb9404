import type { Replies } from '../../../../content/made/messages';
import { HERO } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../team/sample_team';

const insight = (id: number, lv: number, rank: number, dressed = false) => ({ id, lv, rank, dressed });

const messages: Partial<Replies> = {
  ...sampleTeam,
  MsgKaiwuInfoRsp: { list: [insight(1, 12, 3, true), insight(2, 4, 2), insight(3, 30, 5), insight(4, 0, 1)] },
};

export const samples: Samples = {
  enlightenment_unit: {
    rows: [undefined],
    messages,
    filled: unit => unit.setData({ id: HERO.ownSpear, uid: 101, pos: 1, star: 5 }),
  },
  enlightenment_iten_unit: {
    rows: [1, 2].map(id => ({
      row: { id, open: 1, icon: `insight-${id}` },
      record: id === 1 ? insight(1, 12, 3) : undefined,
      isChosen: id === 1,
      choose: cell => cell.setLight(true),
    })),
  },
  enlightenment_up_pop: { messages },
};
