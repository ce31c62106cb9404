import { TEAM_SIZE } from '../../../content/rules/economy';
import { answer } from '../answers';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import { team, tellTeam } from './team';

/** Refuses the request at hand when there is no such place in battle. */
export function checkPlace(place: number): void {
  if (place < 1 || place > TEAM_SIZE) throw new Refusal();
}

answer(proto.Card.MsgFightGroupReq, player => {
  player.send(proto.Card.MsgFightGroupRsp, { list: team(player.role).lineup });
});

/** A hero takes another place in battle; whoever stood there takes the former one. */
answer(proto.Card.MsgChangeFightPosReq, (player, { pos = 0, tarPos = 0 }) => {
  const { lineup } = team(player.role);
  const hero = lineup.find(slot => slot.pos === pos);
  checkPlace(tarPos);
  if (!hero || pos === tarPos) throw new Refusal();
  const other = lineup.find(slot => slot.pos === tarPos);
  if (other) other.pos = pos;
  hero.pos = tarPos;
  player.send(proto.Card.MsgChangeFightPosRsp, { pos, tarPos });
  player.send(proto.Card.MsgFightGroupRsp, { list: lineup });
  // the flags on these places strengthen others now
  tellTeam(player);
});
