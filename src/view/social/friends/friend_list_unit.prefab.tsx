/*
 * Lays out one person's row: buttons to remove and to ask, accept or talk, a seal for those
 * already asked, a label for friends and a badge for unread lines. `initData` of the unit decides
 * for each entry which of them show.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Seal } from '../../../kit/offers/stamps';
import { PlayerRow } from '../../../kit/people/players';
import { ENOUGH, look } from '../../../kit/text';
import { friend_list_unit } from './friend_list_unit';

/**
 * Shared, so that both buttons stay the same size side by side.
 */
const button = { width: 122, height: 82 };

export default prefab(friend_list_unit, ui => (
  <node width={644} height={124}>
    <PlayerRow bind={ui.row} click={ui.didClickDetail}>
      <TextButton node={ui.ndRemove} text="删除" role="silk" {...button} click={ui.didClickRemove} />
      <TextButton node={ui.ndSure} label={ui.lbSure} text="" role="jade" {...button} click={ui.didClickSure} />
      <Seal node={ui.ndAsked} text="已申请" active={false} />
      <label bind={ui.lbFriend} {...look.value} color={ENOUGH} />
    </PlayerRow>
    <node node={ui.ndUnread} frame="badge" left={88} top={-2} active={false} />
  </node>
));
