import { always } from '../always';
import { answer } from '../answers';
import { proto } from '../protocol';

const { Activity } = proto;

/** Every reward still to be earned. */
const unearned = (count: number): number[] => Array(count).fill(0);

answer(Activity.MsgActDirectInfoReq, always(Activity.MsgActDirectInfoRsp, {}));

// trials
/** Nobody holds a floor of the four towers. */
answer(
  Activity.MsgFirstGroupInfoReq,
  always(Activity.MsgFirstGroupInfoRsp, { layer: unearned(4), firstPass: [{}, {}, {}, {}] }),
);

// a battle of the test command ends
answer(Activity.MsgEndFirstBattleReq, () => {});
