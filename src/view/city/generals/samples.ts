/*
 * Supplies sample messages and rows for three views of the generals, all resting on one collector:
 * the sample team plus two groups, the first active and the second ready.
 */
import { HERO } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../../heroes/team/sample_team';

const [READY, ACTIVE] = [1, 2];

const collector = {
  ...sampleTeam,
  MsgFamousCardRsp: {
    list: [
      { id: 1, status: ACTIVE },
      { id: 2, status: READY },
    ],
  },
};

/**
 * The two heads carry no state, so their colour depends on whether the collector's team owns these
 * cards.
 */
export const samples: Samples = {
  city_general_sys: {
    messages: collector,
    // the list comes after the view
    opened: () => kivra.NewStore.dispatchEvent('MsgFamousCardRsp', collector.MsgFamousCardRsp),
  },
  city_general_unit: {
    messages: collector,
    rows: [
      {
        cfgInfo: {
          id: 4,
          quality: 4,
          name: '曹营虎士',
          card: [HERO.dianWei, HERO.xuChu, HERO.xiahouDun],
          attr: [[1, 80, 1]],
        },
        fetInfo: undefined,
      },
    ],
  },
  city_head_unit: { messages: collector, rows: [{ id: HERO.dianWei }, { id: HERO.xuChu }] },
};
