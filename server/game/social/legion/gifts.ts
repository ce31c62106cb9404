/*
 * Takes gifts for a legion, lets its officers change its declaration, and sells members lasting
 * bonuses. Each request first finds the player's own legion, which refuses those without one, and
 * payment goes through `trade` before any record changes. A gift raises three records: today's
 * count, what the member has given, and the legion's `gifts`, from which its level is worked out
 * whenever it is listed. Bonuses lie with the role, not the legion; the legion's level only limits
 * how far they can be raised.
 */
import type { Common } from '../../../../content/made/messages';
import { BUTTON, CURRENCY } from '../../../../content/names';
import { part } from '../../../world/roles';
import { rowsBy } from '../../../world/row_index';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { deed } from '../../deeds';
import { readRewards, tellAttributes } from '../../goods/gains';
import { trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { strengthen } from '../../heroes/strength';
import { tellTeam } from '../../heroes/team';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { speech } from '../chat';
import { ownLegion, tellLegion } from './legions';
import { tellMember } from './members';
import { giftsToday, membership, Post } from './membership';

gives(BUTTON.legion, CURRENCY.contribution);

const { Alliance } = proto;
const MOST_GIFTS = 10;

const firstGift = rowsBy('alliancedonation', 'type', 'count');

/** A gift makes the legion grow, and the giver gets as much to spend there. */
answer(Alliance.MsgContributeReq, (player, { type = 0 }) => {
  const { role } = player;
  const { id, kept } = ownLegion(player);
  const gift = firstGift(type, 1);
  const gifts = giftsToday(player);
  if (!gift) throw new Refusal();
  // With a count of 9 the tenth gift still passes and makes it 10; the eleventh is refused.
  if (gifts.count >= MOST_GIFTS) throw new Refusal(ErrorId.UsedUp);
  const { consume = [], allianceExp = 0, contribution = 0 } = gift;
  // If this throws, neither the count nor the totals have moved.
  trade(player, { take: readRewards(consume), give: [{ id: CURRENCY.contribution, count: contribution }] });
  gifts.count++;
  deed(player, 'donation');
  membership(role).given += contribution;
  kept.gifts += allianceExp;
  tellAttributes(player, { contricount: gifts.count });
  tellLegion(player, id);
  tellMember(player, id, role.roleId);
});

answer(Alliance.MsgModDeclarReq, (player, { txt }) => {
  const { id, kept } = ownLegion(player, Post.Deputy);
  kept.declar = txt ? speech(txt) : '';
  tellLegion(player, id);
});

// ---- what members raise for themselves, and keep when they leave

const bonuses = part<{ list: Common.IdLv[] }>('legionBonuses', () => ({ list: [] }));

const stepRow = rowsBy('front', 'type', 'lv');
const stepOf = ({ id, lv }: Common.IdLv) => stepRow(id, lv);

strengthen(role => bonuses(role).list.flatMap(bonus => stepOf(bonus)?.numattr ?? []));

answer(Alliance.MsgFrontReq, player => player.send(Alliance.MsgFrontRsp, bonuses(player.role)));

answer(Alliance.MsgFrontLvUpReq, (player, { id = 0 }) => {
  const { lv: legionLevel } = ownLegion(player);
  const { list } = bonuses(player.role);
  // A bonus that was not raised before starts as a loose object at level 0, so a refusal leaves no
  // empty entry in the list.
  const bonus = list.find(each => each.id === id) ?? { id, lv: 0 };
  const next = stepOf({ id, lv: bonus.lv + 1 });
  const limit = table('alliancelevelup')[legionLevel].frontlimit ?? 0;
  // With a limit of 5, a bonus at 4 can still go to 5, but not beyond. A level without a row or
  // price ends the climb too.
  if (!next?.frontconsume || bonus.lv >= limit) throw new Refusal(ErrorId.AtMost);
  trade(player, { take: readRewards(next.frontconsume) });
  // Must come before the increase: level 0 is what marks a bonus as not yet in the list.
  if (!bonus.lv) list.push(bonus);
  bonus.lv++;
  player.send(Alliance.MsgFrontLvUpRsp, { id });
  tellTeam(player);
});
