/*
 * Decides for the button of each pavilion whether it has a badge. A closed activity never has one,
 * whatever is left to claim or in the bag.
 */
import { PAVILIONS, type PavilionName } from '../../../../content/rules/pavilions';
import { READY } from '../../../global/rewards';
import { EVENTS } from '../../../mgrs/redpoint/events';
import type { Badges } from '../../../mgrs/redpoint/keys';

/** Something can be claimed, or a ticket be used. */
function calls(name: PavilionName): boolean {
  const { actId, ticket } = PAVILIONS[name];
  if (!kivra.DataMgr.getDataInst('Active').isActivityOpen(actId)) return false;
  const milestones = kivra.NewStore.getData('firRewardInfo')[actId] ?? [];
  // The store key here and the message name below are both built from the pavilion's name, so
  // changing a name in `PAVILIONS` changes them too.
  const { list = [] } = kivra.NewStore.getData(`${name}Draw`);
  const isReady = milestones.some(({ state }) => state === READY) || list.some(({ status }) => status === READY);
  return isReady || kivra.DataMgr.getDataInst('Bag').getItemCount(ticket) > 0;
}

export const badges: Badges = Object.fromEntries(
  (Object.keys(PAVILIONS) as PavilionName[]).map(name => [
    PAVILIONS[name].button,
    {
      // A function, so the state is read when asked for, not when the table is built.
      value: () => calls(name),
      events: [...(['MsgRankRewardRsp', 'MsgGetRankRewardRsp', ...EVENTS.bag] as const), `Msg${name}DrawInfoRsp`],
    },
  ]),
);
