import { ACTIVITY, CURRENCY, ITEM } from '../../../../content/names';
import { festival as rules } from '../../../../content/rules/activities/festivals';
import type { RuleOf } from '../../../../content/rules/rule';
import { countFor } from '../../../../content/rules/values';
import { partOfSeason, rulesOf, season, seasonOf } from '../../../world/calendar';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, existing, Refusal } from '../../refusal';
import { packs } from '../packs';

const { Activity } = proto;
const { festivalPacks: actId } = ACTIVITY;

/** How many of each, the row of `recharge` that pays for it, and the gold that it is worth. */
const PACKS: readonly [limit: number, recharge: number, value: number][] = [
  [3, 1721, 300],
  [2, 1722, 1500],
  [2, 1723, 3400],
  [1, 1724, 4900],
];
/** The player chooses one thing of each slot. */
const SLOTS = [
  [ITEM.rankPill, ITEM.refiningStone, ITEM.swordStone, ITEM.halter],
  [ITEM.starJade, ITEM.quenchingOil, ITEM.soulEssence, ITEM.diviningSticks],
  [ITEM.recruitOrder, ITEM.eliteOrder, ITEM.treasureCharm],
];
/** Gold comes with every pack, and is worth as much as what is chosen of a slot. */
const SHARE = 1 / (1 + SLOTS.length);

season({
  actId,
  every: 'festival',
  rules: PACKS.map(([limit, recharge, value]) => {
    const choices = SLOTS.flatMap((ids, slot) =>
      ids.map(id => ({ slot: slot + 1, id, count: countFor(SHARE * value, id) })),
    );
    return rules.pack({ limit, recharge, choices }, [[CURRENCY.gold, SHARE * value]]);
  }),
});

/** It tells of the rewards that payments bring each day. */
season({ actId: ACTIVITY.festivalNotice, every: 'festival' });

/** What was chosen of each pack last, by places from 1. */
const chosen = partOfSeason('festivalChoices', actId, () => ({ picks: {} as Record<number, number[]> }));

/** What can be chosen of each slot. */
const slotsOf = ({ choices }: RuleOf<typeof rules.pack>) =>
  SLOTS.map((_ids, place) => choices.flatMap(({ slot, ...thing }) => (slot === place + 1 ? thing : [])));

const offers = packs({
  actId,
  rule: rules.pack,
  packOf: ({ recharge, limit }) => ({ recharge, limit }),
  contentsOf(player, number) {
    const rule = rulesOf(actId, rules.pack)[number - 1];
    const picks = chosen(player).picks[number] ?? [];
    const gold = { id: CURRENCY.gold, count: rule.reward![0][1] };
    // who paid without a choice gets the first thing of each slot
    return [gold, ...slotsOf(rule).map((things, slot) => things[(picks[slot] ?? 1) - 1])];
  },
  atOnce: true,
  letter: '连购有礼',
  tell,
});

function tell(player: Player): void {
  const list = offers.states(player).map(({ number: pos, count }) => ({ pos, count }));
  player.send(Activity.MsgRecLimitBuyInfoRsp, { list });
}
answer(Activity.MsgRecLimitBuyInfoReq, tell);
eachMorning(tell);

/** No answer: that would have the client ask for the choice again. */
answer(Activity.MsgRecLimitBuyReq, (player, { pos = 0, posList = [] }) => {
  if (!seasonOf(player.realm, actId)) throw new Refusal(ErrorId.Over);
  const slots = slotsOf(existing(rulesOf(actId, rules.pack)[pos - 1]));
  if (posList.length !== slots.length || slots.some((things, slot) => !things[posList[slot] - 1])) throw new Refusal();
  chosen(player).picks[pos] = [...posList];
});
