import type { Common } from '../../../content/made/messages';
import { part } from '../../world/roles';
import { answer } from '../answers';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { checkPlace } from './lineup';

/** War flags, each on a place of the line-up or put away. */
export const flags = part<{ list: Common.Flag[] }>('flags', () => ({ list: [] }));

function tellFlags(player: Player): void {
  player.send(proto.Flag.MsgFlagInfoRsp, flags(player.role));
}
answer(proto.Flag.MsgFlagInfoReq, tellFlags);

/** A flag takes a place, whose own flag goes to where it came from; without a place it is put away. */
answer(proto.Flag.MsgEquipFlagReq, (player, { id, groupPos = 0 }) => {
  const { list } = flags(player.role);
  const flag = list.find(each => each.id === id);
  if (!flag) throw new Refusal(ErrorId.Unavailable);
  if (groupPos) checkPlace(groupPos);
  const other = groupPos && list.find(each => each.groupPos === groupPos);
  if (other) other.groupPos = flag.groupPos;
  flag.groupPos = groupPos;
  tellFlags(player);
});
