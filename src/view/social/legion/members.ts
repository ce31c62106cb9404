import type { Alliance } from '../../../../content/made/messages';
import { i18n } from '../../../helpers/i18n';
import { byWeights } from '../../../helpers/things/sorting';
import { isTimeStampEffective } from '../../../helpers/time';
import { Post, role } from '../legions/legions';

/** Questions before one leaves: as the last one, as the leader of others, as anybody else. */
const LEAVE = { last: 1001236, leader: 1001216, member: 1001215 };

const members = () => kivra.NewStore.getData('allianceMemInfo').list ?? [];

/** Who is there comes first, then whoever ranks higher, has given more, is stronger. */
export const orderedMembers = (): Alliance.LegionMember[] =>
  members().toSorted(
    byWeights(
      ({ lastlogout }) => (lastlogout ? 0 : 1),
      ({ pos }) => -pos,
      ({ contribution }) => contribution,
      ({ power }) => power,
    ),
  );

/** Some want another leader, who may still come back. */
export function isImpeached(): boolean {
  const legion = role().getMyAliData();
  return !!legion && !!legion.accuse?.length && isTimeStampEffective(legion.accuse[0]);
}

/** Asks first. Whoever leads others has to hand over before. */
export function leaveLegion(): void {
  const isLast = members().length === 1;
  const isLeader = role().getRoleData()?.allipos === Post.leader;
  kivra.ViewMgr.showAlert({
    describe: i18n(isLast ? LEAVE.last : isLeader ? LEAVE.leader : LEAVE.member),
    sureCallback: () => {
      if (isLast || !isLeader) kivra.Net.request(Proto_MAP.Alliance.MsgQuitReq, { roleId: RoleId });
    },
  });
}
