/*
 * Supplies made-up messages and rows with which the views of the line-up can be shown without a
 * server.
 */
import type { Common } from '../../../../content/made/messages';
import type { Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../team/sample_team';

const flag = (id: number, groupPos: number): Common.Flag => ({
  id,
  groupPos,
  flagLv: 3,
  skillLv: 1,
  strengLv: 0,
  strengExp: 0,
});

/**
 * Five heroes leave place 3 empty. Flags 1 and 3 stand on places 5 and 1, and the other two fill
 * the list.
 */
const messages = {
  ...sampleTeam,
  MsgFightGroupRsp: { list: [4, 1, 2, 6, 5].map((pos, place) => ({ pos, uid: 101 + place })) },
  MsgFlagInfoRsp: { list: [flag(1, 5), flag(2, 0), flag(3, 1), flag(4, 0)] },
};

export const samples: Samples = {
  main_embattle_sys: { messages },
  main_embattle_unit: {
    rows: [1, 2],
    made: (hero, place) => hero.setData({ pos: place + 1, uid: 101 + place }, () => {}),
    messages,
  },
  flag_lit_unit: { rows: [0, 1, 2, 3, 4], made: (cell, id) => cell.setData({ id }) },
  flag_left_unit: { rows: [1, 2, 3, 4].map(id => ({ ...flag(id, 0), clickBack: () => {} })) },
};
