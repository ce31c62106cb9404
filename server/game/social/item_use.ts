/*
 * Opens packs, sets off the effects of other items and turns pieces into a whole. A request names
 * stacks by uid, which are split into items with an effect and plain packs. The packs are settled
 * in one trade, and the effects run after it. `usable` guards both packs and composing by checking
 * the way of use and the level.
 */
import type { Common, Bag as Messages } from '../../../content/made/messages';
import type { ItemRow } from '../../../content/tables/common/basis.rows';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { effectOf } from '../goods/effects';
import { multiplied, rewardsOf, showGains } from '../goods/gains';
import { bag } from '../goods/stacks';
import { trade } from '../goods/trade';
import { ownHero } from '../heroes/team';
import { chosen } from '../lists';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

/** `isuse` of an item. */
const [USE, COMPOSE] = [1, 3];
/** `choicebox` of a pack: one of its things can be chosen. */
const CHOICE = 1;
/** Kinds of items that wait for a level of the player's own hero. */
const BY_LEVEL = ['CARDSTART', 'STUSEPAPER', 'STUSEPAPERPART'];

// The three requests share one handler, and all get the same kind of answer.
answer(proto.Bag.MsgUseMapBagItemReq, openPacks);
answer(proto.Bag.MsgUseRewardBagItemReq, openPacks);
answer(proto.Bag.MsgUseFightBagItemReq, openPacks);

function openPacks(player: Player, { list = [] }: { list?: Partial<Messages.UseItem>[] }): void {
  const uids = list.map(({ id: uid = 0 }) => uid);
  const uses = chosen(bag(player.role).stacks, uids).map(({ id }, place) => {
    // Count and arguments are matched by place, so `chosen` has to give the stacks in the order of
    // the uids.
    const { count = 1, args = [] } = list[place];
    return { item: { id, count }, args, effect: effectOf(id) };
  });
  const packs = uses.filter(({ effect }) => !effect);
  // All contents are worked out before the trade, so one pack that is refused stops the request
  // before anything is taken.
  const gains = packs.flatMap(({ item, args }) => contentsOf(player, item, args));
  trade(player, { take: packs.map(({ item }) => item), give: gains });
  // What an effect brings is not in the answer, which lists the contents of packs alone.
  for (const { item, args, effect } of uses) effect?.(player, item, args);
  player.send(proto.Bag.MsgUseMapBagItemRsp, { list: gains });
}

function contentsOf(player: Player, { id, count }: Common.Reward, args: readonly string[]): Common.Reward[] {
  const pack = usable(player, id, USE);
  // A count of zero or less would turn the taking and giving round.
  if (!pack.reward || count < 1) throw new Refusal();
  const things = rewardsOf(pack.reward);
  // The choice counts from one: '2' keeps the second thing. A missing or unreadable argument
  // becomes NaN, which equals no place, and the empty result is refused below.
  const inside = pack.choicebox === CHOICE ? things.filter((_, place) => place + 1 === Number(args[0])) : things;
  if (!inside.length) throw new Refusal();
  return multiplied(inside, count);
}

/** So many pieces make one whole. */
answer(proto.Bag.MsgComposeReq, (player, { itemId = 0 }) => {
  // The row holds the number of pieces and then the whole: [10, 55] takes ten and gives one of
  // item 55.
  const { effectvalue: [count, whole] = [] } = usable(player, itemId, COMPOSE);
  const list = [{ id: whole, count: 1 }];
  trade(player, { take: [{ id: itemId, count }], give: list });
  showGains(player, list);
});

/** The row of an item that can be used in that way, and by this player. */
function usable({ role }: Player, id: number, way: number): ItemRow {
  const item = table('item')[id];
  // An unknown item has no row and fails here too, as undefined is never equal to a way of use.
  if (item?.isuse !== way) throw new Refusal();
  const { effecttype = '', effectcondition = 0 } = item;
  if (BY_LEVEL.includes(effecttype) && ownHero(role).lv < effectcondition) throw new Refusal(ErrorId.LowLevel);
  return item;
}
