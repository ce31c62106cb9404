/*
 * Thanks a player for cheering with a fixed gift of coins and a ticket for the guesses. The count
 * is spent before the gift is traded, so a cheer too many is refused before anything is given.
 */
import { BUTTON, COUNTER, CURRENCY, ITEM } from '../../../../content/names';
import { answer } from '../../answers';
import { showGains } from '../../goods/gains';
import { trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { spend } from '../../main/counts';
import { whileOpen } from '../../openings';
import { proto } from '../../protocol';

gives(BUTTON.tournament, CURRENCY.ladderCoin, ITEM.guessTicket);

const THANKS = [
  { id: CURRENCY.ladderCoin, count: 15 },
  { id: ITEM.guessTicket, count: 1 },
];

answer(
  proto.FightParty.MsgSupportFightReq,
  whileOpen(BUTTON.tournament, player => {
    spend(player, COUNTER.cheer);
    trade(player, { give: THANKS });
    showGains(player, THANKS);
    player.send(proto.FightParty.MsgTourInfoRsp, {});
  }),
);
