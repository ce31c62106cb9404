import type { Badges } from '../../../mgrs/redpoint/keys';
import { freeTents } from './tents';

/** A tent is empty, and somebody could move in. */
const canMoveIn = () => freeTents() > 0 && kivra.DataMgr.getDataInst('Card').getCampNoUpCard().length > 0;

export const badges: Badges = {
  1017: {
    value: canMoveIn,
    events: ['MsgMagicInfoRsp', 'MsgChangeMagicPosRsp', 'MsgUpdateCardBagRsp', 'MsgBuildLvUpSuccRsp'],
  },
};
