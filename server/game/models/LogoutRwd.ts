import { part } from '../../roles';
import type { Player } from '../player';
import { proto } from '../protocol';

/** Seconds offline whose reward was not taken, without the latest absence. */
const unrewarded = part('offline', () => ({ seconds: 0 }));

export function tellAbsence(player: Player): void {
  const { role, realm } = player;
  const absence = realm.clock.seconds() - Math.max(role.lastlogin, role.lastlogout);
  const earlier = unrewarded(role);
  player.send(proto.LogoutRwd.MsgLogoutInfoRsp, { allLogout: earlier.seconds, curOut: absence });
  earlier.seconds += absence;
}
