/*
 * Offers two sets of three gifts for money, one in the first four days of a week and the other
 * from the fifth on. Both sets go through the same helpers: `ruleOf` prices the contents,
 * `giftsOf` sets up the packs and `statesOf` trims their states for the client. Each set has its
 * own messages, and both are announced every morning. Purchases that still wait in a role's old
 * part are handed over to the packs when roles are inherited.
 */
import { ACTIVITY, ITEM } from '../../../content/names';
import { gifts as rules } from '../../../content/rules/activities/gifts';
import { MATERIALS } from '../../../content/rules/materials';
import { GOLD_PER_YUAN, worth } from '../../../content/rules/values';
import { rewardsIn, rulesOf, season } from '../../world/calendar';
import { removePart } from '../../world/roles';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { multiplied } from '../goods/gains';
import { inherit } from '../legacies';
import type { Player } from '../player';
import { proto } from '../protocol';
import { packs } from './packs';

const { Activity } = proto;

/** How many times as much as the price would buy. */
const BARGAIN = 4;

interface Gift {
  /** Its rows of `recharge` and of `i18n`. */
  id: number;
  title: number;
  yuan: number;
  picture: string;
  items: readonly number[];
}

/**
 * The contents are worth four times the price, so a gift for 6 yuan holds goods for the gold of 24
 * yuan, spread over its items by `worth`.
 */
const ruleOf = ({ id, title, yuan, picture, items }: Gift) =>
  rules.pack({ recharge: id, picture, limit: 1, title }, worth(yuan * GOLD_PER_YUAN * BARGAIN, ...items));

season({
  actId: ACTIVITY.dailyGift,
  every: 'week',
  to: 4,
  rules: [
    {
      id: 1831,
      title: 1002725,
      yuan: 6,
      picture: 'gift-bronze',
      items: [ITEM.recruitOrder, ITEM.rankPill, ITEM.martialNotes],
    },
    {
      id: 1832,
      title: 1002726,
      yuan: 12,
      picture: 'gift-silver',
      items: [ITEM.refiningStone, ITEM.quenchingOil, ITEM.darkIron, ITEM.jadeSand],
    },
    {
      id: 1833,
      title: 1002727,
      yuan: 30,
      picture: 'gift-gold',
      items: [ITEM.recruitOrder, ITEM.starJade, ITEM.breakthroughPill, ITEM.rankPill, ITEM.martialNotes],
    },
  ].map(ruleOf),
});
// Starts on the day after the daily gifts end, so the two sets are not on sale together.
season({
  actId: ACTIVITY.treasureGift,
  every: 'week',
  from: 5,
  rules: [
    {
      id: 1881,
      title: 1002791,
      yuan: 6,
      picture: 'treasure-gold',
      items: [ITEM.swordStone, ITEM.halter, ITEM.goldThread],
    },
    { id: 1882, title: 1002792, yuan: 12, picture: 'treasure-jade', items: MATERIALS.souls },
    {
      id: 1883,
      title: 1002793,
      yuan: 30,
      picture: 'treasure-qilin',
      items: [ITEM.eliteOrder, ITEM.awakeningStone, ITEM.forgeFire, ITEM.horseSpirit],
    },
  ].map(ruleOf),
});

/**
 * The `tell` functions read `daily` and `treasure`, which are assigned only when this returns.
 * They must therefore not be called while the packs are being set up.
 */
const giftsOf = (actId: number, letter: string, tell: (player: Player) => void) =>
  packs({
    actId,
    letter,
    tell,
    rule: rules.pack,
    // The season lasts for days, but the limit of one is counted per day, so the same gift can be
    // bought again tomorrow.
    packOf: ({ recharge, limit }) => ({ recharge, limit, every: 'day' }),
  });
const daily = giftsOf(ACTIVITY.dailyGift, '每日礼包', tellDaily);
const treasure = giftsOf(ACTIVITY.treasureGift, '珍宝礼包', tellTreasure);

inherit((server, roles) => {
  for (const role of roles) {
    // The part is removed as it is read, so the same purchases cannot be handed over twice. A role
    // without it gets an empty record and is passed over.
    const bought = removePart<Record<number, { waiting: number }>>(role, 'gifts') ?? {};
    for (const [actId, { keep }] of [
      [ACTIVITY.dailyGift, daily],
      [ACTIVITY.treasureGift, treasure],
    ] as const) {
      // The old part is keyed by the recharge number, while `keep` wants the key of the rule.
      // Walking the rules finds one from the other.
      for (const gift of rulesOf(actId, rules.pack)) {
        const { waiting = 0 } = bought[gift.recharge] ?? {};
        // Two waiting purchases of a gift become one entry with its rewards doubled. A gift with
        // none is skipped.
        if (waiting) keep({ ...server, role }, gift.key, multiplied(rewardsIn(gift), waiting));
      }
    }
  }
});

const statesOf = (player: Player, { states }: typeof daily) =>
  states(player).map(({ recharge, count, status }) => ({ recharge, count, status }));

function tellDaily(player: Player): void {
  player.send(Activity.MsgDailyGiftInfoRsp, { awdStatus: statesOf(player, daily) });
}
function tellTreasure(player: Player): void {
  player.send(Activity.MsgTreasureGiftInfoRsp, { awdStatus: statesOf(player, treasure) });
}
answer(Activity.MsgDailyGiftInfoReq, tellDaily);
answer(Activity.MsgTreasureGiftInfoReq, tellTreasure);
eachMorning(tellDaily);
eachMorning(tellTreasure);

answer(Activity.MsgDailyGiftRwdReq, (player, { key = 0 }) => {
  // The claim comes first so that the states in the answer already include it.
  const rewardList = daily.claim(player, key);
  player.send(Activity.MsgDailyGiftRwdRsp, { awdStatus: statesOf(player, daily), rewardList });
});
answer(Activity.MsgTreasureGiftRwdReq, (player, { key = 0 }) => {
  const rewardList = treasure.claim(player, key);
  player.send(Activity.MsgTreasureGiftRwdRsp, { awdStatus: statesOf(player, treasure), rewardList });
});
