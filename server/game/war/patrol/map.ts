/*
 * Tells a player about the patrol map: his own state there, and the people around him. Entering
 * chooses anew whom he meets and then sends the list, while MsgCruiseAllInfoReq sends it again
 * with the people chosen before, in their present state.
 */
import { BUTTON } from '../../../../content/names';
import { answer } from '../../answers';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { overlords } from './overlords';
import { everybodyAround, isAway, meetOthers, recordOf } from './travellers';

const { Cruise } = proto;

/** How far the player has come there, and until when the gate is closed to him. */
export function tellOwnState(player: Player): void {
  const { role, realm } = player;
  const list = recordOf(player, realm.people.who(role));
  player.send(Cruise.MsgCruiseInfoRsp, { bossLv: overlords(role).beaten, list });
}
answer(Cruise.MsgCruiseInfoReq, tellOwnState);

const tellOthers = (player: Player) =>
  player.send(Cruise.MsgEnterHomeRsp, { homeId: player.serverId, list: everybodyAround(player) });

answer(
  Cruise.MsgEnterHomeReq,
  whileOpen(BUTTON.patrol, player => {
    if (isAway(player, player.role.roleId)) throw new Refusal(ErrorId.Resting);
    // Has to come before tellOthers, which reads the people stored here.
    meetOthers(player);
    tellOthers(player);
  }),
);

answer(Cruise.MsgCruiseAllInfoReq, tellOthers);
