/*
 * Pays gold for watched videos, up to a number a day. A client first reports that it watched one,
 * which sets a flag, and then asks for the reward, which clears the flag and counts it.
 */
import { CURRENCY } from '../../../content/names';
import { part } from '../../world/roles';
import { answer } from '../answers';
import { showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

gives(null, CURRENCY.gold);

const { Activity } = proto;

/** How many are paid a day, and what for each. */
const [TOTAL, REWARD] = [3, 10];

/** `count` were paid; one more may have been watched. */
const videos = part('videos', () => ({ day: 0, count: 0, isWatched: false }));

function today({ role, realm }: Player) {
  const own = videos(role);
  const day = realm.clock.day();
  // Only the count starts anew. A video watched before midnight can still be claimed after it, and
  // then counts for the new day.
  if (own.day !== day) Object.assign(own, { day, count: 0 });
  return own;
}

function tell(player: Player): void {
  const { count, isWatched } = today(player);
  player.send(Activity.MsgLookVideoInfoRsp, { total: TOTAL, count, reward: REWARD, status: isWatched ? 1 : 0 });
}
answer(Activity.MsgLookVideoInfoReq, tell);

answer(Activity.MsgUpdateLookVideoReq, player => {
  const own = today(player);
  // The limit is checked here and not at the claim. One flag can wait at a time, so a count of 2
  // ends at 3.
  if (own.count >= TOTAL) throw new Refusal(ErrorId.UsedUp);
  own.isWatched = true;
  tell(player);
});

answer(Activity.MsgLookVideoRewardReq, player => {
  const own = today(player);
  if (!own.isWatched) throw new Refusal(ErrorId.NoReward);
  const list = [{ id: CURRENCY.gold, count: REWARD }];
  trade(player, { give: list });
  Object.assign(own, { count: own.count + 1, isWatched: false });
  tell(player);
  showGains(player, list);
});
