import type { Common } from '../../../../content/made/messages';
import type { Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../team/sample_team';

const member = sampleTeam.MsgUpdateCardDataRsp?.list?.[1] as Common.Member;

export const samples: Samples = {
  card_culture_sys: { data: { select: member }, messages: sampleTeam },
  card_study_pop: { data: { item: { ...member, study: 7 } }, messages: sampleTeam },
};
