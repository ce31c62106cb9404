import type { Common } from '../../../../content/made/messages';
import type { Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../../heroes/team/sample_team';

const owned = (ids: readonly number[], worn: number): Common.Worn[] =>
  ids.map(id => ({ id, acitived: true, dressed: id === worn }));

const messages = {
  ...sampleTeam,
  MsgTitleRsp: { titlelist: owned([1, 2, 3, 4, 5, 6, 7], 7) },
  MsgWardrobeRsp: { wardrobeList: owned([1, 3, 5], 5) },
};

export const samples: Samples = {
  common_changename_pop: { messages },
  common_changehead_pop: { messages },
  common_title_sys: { messages },
  common_dress_sys: { messages },
  common_exterior_sys: { messages, data: { ComBaseId: 'common_exterior_sys' } },
};
