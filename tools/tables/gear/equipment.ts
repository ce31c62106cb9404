import { ITEM } from '../../../content/names';
import { Attribute } from '../../../content/rules/attributes';
import { stepPrice, strengthened, tracks } from '../../../content/rules/tracks';
import { byId, FOUR, gain, pieces, stepGain, wayBack } from '../pieces';
import { amounts, span } from '../rows';

const { HitPoints, Attack, Defence, MagicDefence, DamageUp, DamageDown, SkillResist, Dodge } = Attribute;

/** Every fifth refine level adds to one rate of a slot, in 1/10000. */
const RATES = { 1: [DamageUp, 50], 2: [SkillResist, 100], 3: [DamageDown, 50], 4: [Dodge, 30] } as Record<
  number,
  [Attribute, number]
>;
/** Refine levels that count once all four pieces have them. */
const REFINED = [2, 3, 5];
/** Poorer equipment belongs to no set. */
const FIRST_SUIT = 3;

const suitOf = (quality: number) => {
  if (quality < FIRST_SUIT) return {};
  const value = 50 * (quality - 2);
  const suitattr = [
    [2, HitPoints, value, 1],
    [4, Attack, value, 1],
  ];
  return { suit: quality, suitattr };
};

export const equipment = byId(pieces('EQUIPMENT'), ({ name, quality, kind }) => {
  const [rate, step] = RATES[kind];
  return {
    name,
    quality,
    type: kind,
    initial: gain(strengthened(0, quality), FOUR[kind]),
    lvattr: gain(stepGain(strengthened, quality), FOUR[kind]),
    refineattr: gain(stepGain(tracks.equiprefine.flat, quality), FOUR[kind]),
    irrigateattr: gain(stepGain(tracks.equipirri.flat, quality), FOUR[kind]),
    refinelvattr: span(1, tracks.equiprefine.cap).map(place => [place, rate, 1.2 * step * place]),
    refinechainattr: span(1, 3).flatMap(tier => [
      [REFINED[tier - 1], HitPoints, 50 * tier, 1],
      [REFINED[tier - 1], Attack, 50 * tier, 1],
    ]),
    ...suitOf(quality),
    ...wayBack(quality, ITEM.refiningStone),
  };
});

/** A gem of each type in each of the four pieces. */
const GEMS_OF_A_TYPE = 4;
const { cap, flat } = tracks.gem;
const firstGrade = (type: number) => 38_001 + 100 * type;

export const gem = [Attack, Defence, MagicDefence, HitPoints].flatMap(type =>
  span(0, cap).map(lv => ({
    type,
    lv,
    attr: lv ? gain(flat!(lv, 1) / GEMS_OF_A_TYPE, [[type, 1]]) : undefined,
    cost: lv < cap ? amounts([firstGrade(type), stepPrice(tracks.gem, lv + 1)]) : undefined,
  })),
);
