/*
 * Gives advisers their lines and skills, and answers the requests to wear, refine and join them. A
 * new adviser gets his values by `bless`. Refining draws others into `cacheAttr` and `cacheSkill`,
 * where they have no effect until a second request moves them over the old ones. Synthesis takes
 * unworn advisers and gives a better one or a refund in a single `trade`. Luck comes from the
 * realm's `random` or the one handed to `bless`, so it can be set from outside.
 */
import type { Common } from '../../../content/made/messages';
import { BUTTON, SETTING } from '../../../content/names';
import {
  adviserLines,
  BEST_JOINED,
  CHANCE_EACH,
  GREAT,
  GREAT_QUALITY,
  LINES,
  REFININGS,
} from '../../../content/rules/advisers';
import { yieldOf } from '../../../content/rules/refunds';
import { oneOf } from '../../world/random';
import { numbersIn, table } from '../../world/tables';
import { answer } from '../answers';
import { readRewards } from '../goods/gains';
import { bless, gear, unworn } from '../goods/gear';
import { totals, trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { chosen } from '../lists';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { existing, Refusal } from '../refusal';
import { wearing } from './gear/wear';
import { tellPieces } from './gear/worn_gear';
import { ownHero } from './team';

// who is joined comes back as somebody better, or as what he was worth
gives(null);

const { Counsellor } = proto;

const SLOTS = 2;
/** Lowest quality of skills. */
const COMMON = 2;

type Random = () => number;

wearing('counsellorBag', Counsellor.MsgCounsellorCardReq, {
  button: BUTTON.advisers,
  slots: SLOTS,
  // Slots count from 1 and the levels in the setting from 0, so slot 2 needs the second level.
  fits: ({ role }, _piece, { slot }) => ownHero(role).lv >= numbersIn(SETTING.adviserLevels)[slot - 1],
});

// ---- what luck gives

/** 0 for all other gear. */
const qualityOf = ({ id }: Pick<Common.Item, 'id'>) => table('counsellor')[id]?.quality ?? 0;

/**
 * Each line drawn is taken out of `choices`, so no entry comes twice. That uses up the list in
 * place, so `adviserLines` has to return a new one at each call, with at least `LINES` entries.
 */
function newLines(quality: number, random: Random): Common.RandAttr[] {
  const choices = adviserLines(quality);
  return Array.from({ length: LINES }, (_, place) => {
    const [{ type, from, to }] = choices.splice(Math.floor(random() * choices.length), 1);
    // The 1 lets `to` itself come up: from 10 to 20 there are 11 values, and a draw of 0.5 gives
    // 10 + 5 = 15.
    return { id: place + 1, type, value: from + Math.floor(random() * (to - from + 1)), percent: 0 };
  });
}

/** One or two, of the adviser's own quality or the one below. */
function newSkills(quality: number, random: Random, isGreat = false): number[] {
  const skills = Object.entries(table('counsellorskill')).map(([id, row]) => ({ ...row, id: Number(id) }));
  // An adviser below `GREAT_QUALITY` draws from the great skills of that quality, as there would
  // be no choice for his own.
  const great = skills.filter(each => each.type === GREAT && each.quality === Math.max(quality, GREAT_QUALITY));
  // The lower bound keeps quality 2 at 2, while 5 draws from 5 and 4. The type is not asked, so a
  // great skill of a fitting quality can also come by luck.
  const usual = skills.filter(each => each.quality === quality || each.quality === Math.max(COMMON, quality - 1));
  const first = oneOf(isGreat ? great : usual, random).id;
  // The second skill comes from the usual ones even after a great one, and differs from the first.
  const others = usual.filter(({ id }) => id !== first);
  return random() < 0.5 ? [first] : [first, oneOf(others, random).id];
}

bless('counsellorBag', (adviser, random) => {
  adviser.randomAttr = newLines(qualityOf(adviser), random);
  adviser.randomSkill = newSkills(qualityOf(adviser), random);
});

// ---- refining

function workingOne({ role }: Player, uid?: number): Common.Item {
  // A `cardPos` of 0 means he is not worn, and then he is not found, just as with an unknown
  // `uid`.
  return existing(gear(role).counsellorBag.find(each => each.uid === uid && each.cardPos));
}

answer(
  Counsellor.MsgClearCounsellorReq,
  whileOpen(BUTTON.advisers, (player, { uid, superConsume }) => {
    const adviser = workingOne(player, uid);
    const { refinecost = [], specialitem = [] } = table('counsellor')[adviser.id];
    // Read before the counter changes: with `REFININGS` behind him this refining is the sure one.
    const isSure = adviser.upCount >= REFININGS;
    const card = superConsume?.id;
    // A card is refused where it would be wasted, as a great skill is sure already, or where the
    // adviser's row does not list it. One is taken, whatever count the request names.
    if (card && (isSure || !specialitem.includes(card))) throw new Refusal();
    // The price comes first: `trade` throws when something is missing, and the adviser is still as
    // he was.
    trade(player, { take: [...readRewards(refinecost), ...(card ? [{ id: card, count: 1 }] : [])] });
    const { random } = player.realm;
    adviser.cacheAttr = newLines(qualityOf(adviser), random);
    adviser.cacheSkill = newSkills(qualityOf(adviser), random, isSure || !!card);
    // A refining with a card counts towards the sure one too; only the sure one itself starts the
    // count anew.
    adviser.upCount = isSure ? 0 : adviser.upCount + 1;
    adviser.clCount++;
    tellPieces(player, 'counsellorBag', [adviser]);
  }),
);

answer(
  Counsellor.MsgReplaceCounsellorReq,
  whileOpen(BUTTON.advisers, (player, { uid }) => {
    const adviser = workingOne(player, uid);
    if (!adviser.cacheAttr?.length) throw new Refusal();
    adviser.randomAttr = adviser.cacheAttr;
    adviser.randomSkill = adviser.cacheSkill;
    // The cache gets new arrays. Emptying the old ones would empty the worn values, which are now
    // the same arrays.
    adviser.cacheAttr = [];
    adviser.cacheSkill = [];
    tellPieces(player, 'counsellorBag', [adviser]);
  }),
);

// ---- synthesis

/** Some of one quality make a better one, or leave what they are worth. */
answer(
  Counsellor.MsgCounsellorSynthesisReq,
  whileOpen(BUTTON.advisers, (player, { uidList }) => {
    const joined = chosen(unworn(player.role), uidList);
    const quality = joined.length ? qualityOf(joined[0]) : 0;
    // `unworn` holds gear of all kinds; what is no adviser has quality 0 and is refused here, as
    // is an empty list.
    const isOneKind = quality > 0 && quality <= BEST_JOINED && joined.every(each => qualityOf(each) === quality);
    // No more than a full chance can be offered: at 20 for each, five make 100.
    const isCounted = joined.length >= 2 && joined.length <= 100 / CHANCE_EACH;
    if (!isOneKind || !isCounted) throw new Refusal();
    const { random } = player.realm;
    // Three at 20 each make 60, so a draw of 0.59 succeeds and 0.6 does not.
    const result = random() * 100 < CHANCE_EACH * joined.length;
    const better = Object.keys(table('counsellor')).filter(id => table('counsellor')[id].quality === quality + 1);
    const reward = result
      ? [{ id: Number(oneOf(better, random)), count: 1 }]
      : totals(joined.flatMap(each => readRewards(yieldOf(table, each))));
    // The `uid` names these very advisers, so `trade` does not pick others with the same id.
    trade(player, { take: joined.map(({ uid, id }) => ({ uid, id, count: 1 })), give: reward });
    player.send(Counsellor.MsgCounsellorSynthesisRsp, { result, reward });
  }),
);
