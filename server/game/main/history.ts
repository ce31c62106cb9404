import type { Common } from '../../../content/made/messages';
import { answer } from '../answers';
import { Result } from '../battle/fight';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

answer(proto.History.MsgCheckHistoryReq, (player, { hisId = 0 }) => {
  player.send(proto.History.MsgCheckHistoryRsp, { history: { ...find(player, hisId), isHistory: true } });
});

answer(proto.History.MsgBattleHisInfoReq, (player, { hisId = 0 }) => {
  const { ownGroup = [], otherGroup = [], result, exchange } = find(player, hisId);
  const [own, other] = (exchange ? [otherGroup, ownGroup] : [ownGroup, otherGroup]).map(leader);
  player.send(proto.History.MsgBattleHisInfoRsp, {
    hisId,
    head: own.imageId,
    otherHead: other.imageId,
    name: own.name,
    otherName: other.name,
    result: exchange ? Result.Lost + Result.Won - result : result,
  });
});

/** Whoever was attacked sees the battle from that side. */
function find({ realm, role }: Player, hisId: number): Common.Report {
  const battle = realm.battles.find(hisId);
  if (!battle) throw new Refusal(ErrorId.Missing);
  return { ...battle.report, exchange: battle.defender === role.roleId };
}

/** The player, or else the mightiest. */
function leader(looks: readonly Common.Look[]): Common.Look {
  const rank = ({ owner, quality }: Common.Look) => (owner ? Number.POSITIVE_INFINITY : quality);
  return looks.reduce((first, look) => (rank(look) > rank(first) ? look : first));
}
