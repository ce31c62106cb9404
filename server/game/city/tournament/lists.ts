/*
 * Sends the finalists and the results of the finals to clients, on request or to everybody playing
 * on the server when a stage has changed them. What is sent is picked field by field from the
 * stored tournament, so its other data stays on the server.
 */
import { answer } from '../../answers';
import type { Server, Where } from '../../diary';
import { tellAll } from '../../player';
import { proto } from '../../protocol';
import { type Contestant, championOf, holdFirst, lookAtTournament } from './tournament';

const { FightParty } = proto;

const shown = (list: readonly Contestant[]) => list.map(({ roleId, name, lv, head }) => ({ roleId, name, lv, head }));

/** Everybody on the server sees who has come into which group. */
export function tellFinalists(server: Server): void {
  const list = shown(lookAtTournament(server).second);
  tellAll(server.game.playersOn(server.serverId), FightParty.MsgLastListRsp, { list });
}

function finalsOf(server: Where) {
  // Groups are numbered from 1. The stored order is best first and the message wants the reverse,
  // so the winner comes last; `map` has made a copy, which keeps the stored list as it is.
  const list = lookAtTournament(server).finals.map((group, place) => ({
    group: place + 1,
    list: group.map(({ roleId, name, lv, pos, hisData }) => ({ roleId, name, lv, pos, hisData })).reverse(),
  }));
  return { list };
}

/** Nobody goes by yesterday's finals any more. */
export function tellFinals(server: Server): void {
  tellAll(server.game.playersOn(server.serverId), FightParty.MsgLastRankRsp, finalsOf(server));
}

answer(FightParty.MsgGetFirstWinReq, player => {
  // Comes before the tournament is read, so that the names sent take in what it may have changed.
  holdFirst(player);
  const { serverId } = player;
  const { former: oldName } = lookAtTournament(player);
  player.send(FightParty.MsgGetFirstWinRsp, { name: championOf(player), oldName, servList: [serverId, serverId] });
});

answer(FightParty.MsgSecListReq, player => {
  player.send(FightParty.MsgSecListRsp, { list: shown(lookAtTournament(player).second) });
});

answer(FightParty.MsgLastListReq, player => {
  const { second, isDrawn } = lookAtTournament(player);
  // Until the draw the answer is empty, although `second` may have people in it already;
  // MsgSecListReq shows them at any time.
  player.send(FightParty.MsgLastListRsp, { list: isDrawn ? shown(second) : [] });
});

answer(FightParty.MsgLastRankReq, player => player.send(FightParty.MsgLastRankRsp, finalsOf(player)));
