import { table } from '../../world/tables';
import { answer } from '../answers';
import { readRewards, showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { meetHermit } from '../offers/adventures';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { tellEarned } from '../social/appearance';
import { CAMPAIGN, challenge, moveOn } from './challenge';
import { payMarch } from './march';
import { campaign } from './progress';
import { showTasks } from './tasks';

gives(null, 'mainpassrwd.reward');

/** The source of what the idle stage pays. */
const IDLE_STAGE = -1;

answer(proto.MainPass.MsgMainPassLvReq, tellStage);

answer(proto.MainPass.MsgMainPassFightReq, player => {
  player.send(proto.History.MsgBattleRsp, challenge(player));
});

answer(proto.MainPass.MsgWinMainPassReq, (player, { passLv = 0 }) => {
  const list = moveOn(player, passLv);
  tellStage(player);
  if (!list) return;
  showGains(player, list, CAMPAIGN);
  showTasks(player);
  tellEarned(player);
  meetHermit(player);
});

/** A fight of the idle stage is over. */
answer(proto.MainPass.MsgHangRewardReq, player => {
  showGains(player, payMarch(player), IDLE_STAGE);
});

answer(proto.MainPass.MsgPassRwdInfoReq, player => {
  player.send(proto.MainPass.MsgPassRwdInfoRsp, { list: campaign(player.role).claimed });
});

/** Each milestone pays once. */
answer(proto.MainPass.MsgMainPassGetRwdReq, (player, { pos = 0 }) => {
  const { passLv, claimed } = campaign(player.role);
  const { condition = 0, reward = [] } = table('mainpassrwd')[pos] ?? {};
  if (!condition || condition > passLv || claimed.includes(pos)) throw new Refusal(ErrorId.NoReward);
  const list = readRewards(reward);
  trade(player, { give: list });
  claimed.push(pos);
  player.send(proto.MainPass.MsgPassRwdUpdate, { pos });
  showGains(player, list);
});

function tellStage(player: Player): void {
  player.send(proto.MainPass.MsgMainPassLvUpdate, { passLv: campaign(player.role).passLv });
}
