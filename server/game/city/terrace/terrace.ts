/*
 * Answers the messages of the terrace, where a player pays gold to begin a painting, others guide
 * it for a share of its reward, and the painter collects the rest once its time is over. The state
 * is kept in `terrace(role)`: the own painting, a log, and the ids of the painters on show, by
 * whose places a guidance is asked for. Handlers that charge something check the request first and
 * change the painting last, so a refusal leaves it as it was.
 */
import { BUTTON, COUNTER, CURRENCY, SETTING } from '../../../../content/names';
import { WHOLE } from '../../../../content/rules/attributes';
import { partOf } from '../../../../content/rules/guidance';
import { numbersIn, table } from '../../../world/tables';
import { answer } from '../../answers';
import { showGains } from '../../goods/gains';
import { trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { counter, spend } from '../../main/counts';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, existing, Refusal } from '../../refusal';
import { guidanceOf, STAY } from './guidance';
import { beginGuidance, endGuidance, expectNobody, expectVisitor, isFree, log, rewardOf, shareOf } from './guides';
import { findPainters, otherPaintings, ownPainting, terrace } from './paintings';

gives(BUTTON.terrace, 'tongque.reward');

const { TongQueTan } = proto;
const [, AT_ONCE] = numbersIn(SETTING.paintingAtOncePrice);
const VISITORS_LOGGED = 30;

/** How often the player can still guide others, and when one more time is there. */
function guidancesLeft(player: Player) {
  const { today: paintNum, nextcount: expired } = counter(player, COUNTER.guidance);
  return { paintNum, expired };
}

const tellOwn = (player: Player) =>
  player.send(TongQueTan.MsgUpdateTongRsp, { list: ownPainting(player, player.role.roleId) });

answer(TongQueTan.MsgTongQueInfoReq, player => {
  const tongPaint = ownPainting(player, player.role.roleId);
  player.send(TongQueTan.MsgTongQueInfoRsp, { tongPaint, tarList: otherPaintings(player), ...guidancesLeft(player) });
});

answer(TongQueTan.MsgOnTimeTongRefreshReq, player => {
  player.send(TongQueTan.MsgOnTimeTongRefreshRsp, { list: otherPaintings(player) });
});

answer(TongQueTan.MsgRefreshTongReq, player => {
  // The ids are stored before the answer is made, so that the places the client sees are those by
  // which MsgTongGuideReq finds a painter.
  terrace(player.role).painters = findPainters(player).map(({ roleId }) => roleId);
  player.send(TongQueTan.MsgRefreshTongRsp, { list: otherPaintings(player) });
});

// ---- the own painting

answer(
  TongQueTan.MsgTongPaintReq,
  whileOpen(BUTTON.terrace, (player, { id = 0 }) => {
    const own = terrace(player.role);
    const { costgold = 0, expired = 0 } = existing(table('tongque')[id]);
    // The id stays set until the reward has been collected, so a finished painting stands in the
    // way of a new one, too.
    if (own.painting.id) throw new Refusal(ErrorId.Busy);
    spend(player, COUNTER.painting);
    trade(player, { take: [{ id: CURRENCY.gold, count: costgold }] });
    const begun = player.realm.clock.seconds();
    own.painting = { id, begun, expired: begun + expired };
    expectVisitor(player, player.role);
    tellOwn(player);
  }),
);

answer(TongQueTan.MsgTongQuickReq, player => {
  const { painting } = terrace(player.role);
  const now = player.realm.clock.seconds();
  // More than half of the time must be left. A painting of 7200 seconds can be ended after 3599,
  // as 2 * 3601 is above 7200, but not after 3600. One that is finished or collected has nothing
  // left and is refused by the same test.
  if (2 * (painting.expired - now) <= painting.expired - painting.begun) throw new Refusal();
  trade(player, { take: [{ id: CURRENCY.gold, count: AT_ONCE }] });
  // Whoever guides now is sent off and the expected visitor is called off, as nobody may come to a
  // painting that is over.
  endGuidance(player, player.role.roleId);
  expectNobody(player, player.role.roleId);
  // The reward asks for an end that is not later than now, so it can be collected within the same
  // second.
  painting.expired = now;
  tellOwn(player);
});

answer(TongQueTan.MsgDriveAwayReq, player => {
  // The result tells whether somebody was there to be driven away.
  if (!endGuidance(player, player.role.roleId)) throw new Refusal(ErrorId.Gone);
  tellOwn(player);
});

answer(TongQueTan.MsgGeTongRewardReq, player => {
  const { role, realm } = player;
  const { name: tongName } = role;
  const own = terrace(role);
  const { id, expired } = own.painting;
  const time = realm.clock.seconds();
  // An id of 0 means that there is no painting, or that its reward was collected before.
  if (!id || expired > time) throw new Refusal(ErrorId.NoReward);
  const { robList } = guidanceOf(player, realm.people.who(role));
  const rate = robList.reduce((sum, guide) => sum + shareOf(guide), 0);
  // The guides' shares are taken off the whole. With shares of 600 and 300 the painter gets WHOLE
  // - 900 of the reward; without guides the sum is 0 and all of it is paid.
  const reward = partOf(rewardOf(id), WHOLE - rate);
  trade(player, { give: reward });
  const otherName = robList.map(({ name }) => name).join('、');
  // Nothing is logged when nobody has guided the painting, as the joined names are then empty.
  if (otherName) log(role, { type: 2, id, time, rate, tongName, otherName });
  // Clearing the id prevents a second payment. `begun` has to stay, because the list of visitors
  // below is sorted by it even after the reward is collected.
  own.painting = { ...own.painting, id: 0 };
  tellOwn(player);
  showGains(player, reward);
});

// ---- those of others

answer(
  TongQueTan.MsgTongGuideReq,
  whileOpen(BUTTON.terrace, (player, { pos = 0 }) => {
    // `pos` counts from 1. With the default 0, or a place beyond the list, there is no id to look
    // up, and nobody found is refused as Gone.
    const painter = player.realm.people.byId(terrace(player.role).painters[pos - 1]);
    if (!painter || !isFree(player, painter)) throw new Refusal(ErrorId.Gone);
    spend(player, COUNTER.guidance);
    const expired = beginGuidance(player, painter, player.role, STAY);
    // The count is read after the spending, so it already leaves out this guidance.
    player.send(TongQueTan.MsgTongGuideRsp, { ...guidancesLeft(player), pos, curRob: { expired } });
  }),
);

/** Whoever has come to the terrace last, on a painting of their own. */
answer(TongQueTan.MsgCheckTongLogReq, player => {
  const { role, realm, serverId } = player;
  const painters = realm.people.on(serverId).map(({ name, painting: { begun: time } }) => ({ time, name }));
  // Who has not begun a painting yet has no time and is left out. The order is ascending, so the
  // slice from the end keeps the latest 30, with the most recent one last.
  const visitors = painters.filter(({ time }) => time).sort((one, other) => one.time - other.time);
  player.send(TongQueTan.MsgCheckTongLogRsp, { serLog: visitors.slice(-VISITORS_LOGGED), log: terrace(role).log });
});
