/*
 * Raises worn souls by feeding them, and registers the rolling and keeping of their lines. A
 * feeding request adds up the soul's whole experience and that of its fodder, fills the gap to the
 * highest level with essences, takes the payment, and only then lets `grow` turn the total into a
 * level.
 */
import type { Common } from '../../../content/made/messages';
import { BUTTON, ITEM, SETTING } from '../../../content/names';
import { essenceExperience, soulExperience, soulStep, soulStepAt } from '../../../content/rules/souls';
import { numbersIn, table } from '../../world/tables';
import { answer } from '../answers';
import { gear } from '../goods/gear';
import { trade } from '../goods/trade';
import { chosen } from '../lists';
import { whileOpen } from '../openings';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { refining } from './gear/refining';
import { tellPieces } from './gear/worn_gear';

const { Soul } = proto;

refining('soulBag', { button: BUTTON.souls, roll: Soul.MsgClearSoulReq, keep: Soul.MsgReplaceSoulReq });

const sum = (numbers: readonly number[]) => numbers.reduce((total, each) => total + each, 0);

/** A worn soul grows by others, and by essences: of these no more than the highest level needs. */
answer(
  Soul.MsgStrengSoulLvReq,
  whileOpen(BUTTON.souls, (player, { uid, expCost, itemCost = [] }) => {
    const { soulBag } = gear(player.role);
    const soul = soulBag.find(each => each.uid === uid && each.cardPos);
    const cap = numbersIn(SETTING.soulCap)[0];
    if (!soul || soul.lv >= cap) throw new Refusal(ErrorId.AtMost);
    const fodder = chosen(soulBag, itemCost);
    // The total includes what earlier levels took, because `grow` looks up the level by experience
    // in all.
    const eaten = soulExperience(table, soul) + sum(fodder.map(each => soulStep(table, each)?.exp ?? 0));
    const essences = Math.min(expCost?.count ?? 0, needed(soul, cap, eaten));
    if (!fodder.length && !essences) throw new Refusal(ErrorId.NothingChosen);

    const meal = fodder.map(({ uid, id }) => ({ uid, id, count: 1 }));
    // Payment comes before growth, so a refusal thrown here leaves the soul as it was.
    trade(player, { take: [{ id: ITEM.soulEssence, count: essences }, ...meal] });
    grow(soul, eaten + essences * essenceExperience(table));
    tellPieces(player, 'soulBag', [soul]);
  }),
);

/** Essences up to the highest level. */
function needed(soul: Common.Item, cap: number, experience: number): number {
  const { lowexp = 0 } = soulStep(table, { ...soul, lv: cap }) ?? {};
  // Rounded up, so the last essence may exceed the need: 250 missing at 100 each takes 3. Fodder
  // that suffices alone gives 0.
  return Math.max(0, Math.ceil((lowexp - experience) / essenceExperience(table)));
}

/** Puts it on the level that so much experience in all leads to. */
export function grow(soul: Common.Item, experience: number): void {
  const [cap] = numbersIn(SETTING.soulCap);
  const { level = soul.lv, lowexp = 0 } = soulStepAt(table, soul, experience) ?? {};
  soul.lv = Math.min(level, cap);
  // Only the part above the level's start is kept: 450 in all with `lowexp` 400 leaves 50. At the
  // cap any surplus is lost.
  soul.exp = soul.lv < cap ? experience - lowexp : 0;
}
