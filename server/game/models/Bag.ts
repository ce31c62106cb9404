import type { Common, Bag as Messages } from '../../../content/made/messages';
import { table } from '../../tables';
import { bag, type Stack } from '../parts/bag';
import { type Hero, team } from '../parts/team';
import { proto } from '../protocol';
import type { Handlers } from '.';

/** What gear has and an ordinary item lacks. */
const PLAIN = {
  cardPos: 0,
  equipIndex: 0,
  lv: 1,
  exp: 0,
  rank: 0,
  refine: 0,
  star: 0,
  streng: 0,
  pour: 0,
  suit: 0,
  upCount: 0,
  clCount: 0,
};
const IN_TEAM = 1;

export const Bag: Handlers<'Bag'> = {
  MsgBagDataReq(player) {
    const { role } = player;
    player.send(proto.Bag.MsgBagDataRsp, {
      cardBag: team(role).heroes.map(heroRecord),
      mapBag: bag(role).stacks.map(itemRecord),
    });
  },
};

function heroRecord({ pos, ...hero }: Hero): Messages.BagHero {
  return { ...hero, count: 1, enter: pos > 0, etype: pos > 0 ? IN_TEAM : 0, cardPos: pos };
}

function itemRecord(stack: Stack): Common.Item {
  return { ...PLAIN, ...stack, type: table('item')[stack.id].type ?? '' };
}
