/*
 * Answers the request for the bag with one message that holds the role's heroes and its stacks of
 * items, each turned into a record.
 */
import { bag, itemRecord } from '../parts/bag';
import { heroRecord, team } from '../parts/team';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const Bag: Handlers<'Bag'> = {
  MsgBagDataReq(player) {
    const { role } = player;
    player.send(proto.Bag.MsgBagDataRsp, {
      cardBag: team(role).heroes.map(heroRecord),
      mapBag: bag(role).stacks.map(itemRecord),
    });
  },
};
