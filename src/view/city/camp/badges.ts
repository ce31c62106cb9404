import { BUTTON } from '../../../../content/names';
import type { Badges } from '../../../mgrs/redpoint/keys';
import { freeTents } from './tents';

/** A tent is empty, and somebody could move in. */
const canMoveIn = () => freeTents() > 0 && kivra.DataMgr.getDataInst('Card').getCampNoUpCard().length > 0;

export const badges: Badges = {
  [BUTTON.camp]: {
    value: canMoveIn,
    events: ['MsgMagicInfoRsp', 'MsgChangeMagicPosRsp', 'MsgUpdateCardBagRsp', 'MsgBuildLvUpSuccRsp'],
  },
};
