import { ITEM } from '../../../content/names';
import { Attribute } from '../../../content/rules/attributes';
import { stepPrice, tracks } from '../../../content/rules/tracks';
import { gearValue } from '../../../content/rules/values';
import { byId, experienceAt, FOUR, gain, pieces, rated, type Share, stepGain } from '../pieces';
import { amounts, QUALITIES, span } from '../rows';

const { HitPoints, Attack, Defence, MagicDefence, Crit, Toughness, DamageUp, DamageDown } = Attribute;
const { Dodge, Hit, SkillUp, SkillResist, HealedUp, CritDamage } = Attribute;
/** A tenth to a whole percent. */
const RANGE = [10, 100];

/** What luck can bring to a line. */
const lines = [HitPoints, Attack, Defence, MagicDefence, Crit, Toughness, DamageUp, SkillResist].map(attribute => ({
  type: [attribute, 1],
  range: RANGE,
  max: RANGE[1],
}));
const LINE_IDS = lines.map((_, place) => place + 1);

export const soulrefine = lines;
export const trigramrefine = lines;

// ---- war souls

const SOULS: Record<number, Share> = {
  1: [[Attack, 0.5]],
  2: [[HitPoints, 0.5]],
  3: [[Attack, 0.5]],
  4: [[HitPoints, 0.5]],
};
/** What good ones get later. */
const LATER: Record<number, Attribute> = { 1: Crit, 2: Toughness, 3: DamageUp, 4: DamageDown };
const LATER_FROM = 10;
const GOOD = 4;
const souls = pieces('CONSTELLATION');

export const soul = byId(souls, ({ quality, kind }) => ({
  type: kind,
  quality,
  initial: rated(gain(tracks.soullv.flat!(1, quality), SOULS[kind])),
  lvattr: rated(gain(stepGain(tracks.soullv.flat, quality), SOULS[kind])),
  ...(quality >= GOOD && {
    newattr: [[LATER[kind], 50 * (quality - 2), 1]],
    newattrlv: LATER_FROM,
    refineid: LINE_IDS,
    refinecost: amounts([ITEM.soulSand, 3]),
  }),
  attr_count: Math.max(0, Math.min(2, quality - GOOD + 1)),
}));

/** Experience that one essence gives. */
const ESSENCE = 100;
const { cap } = tracks.soullv;
const experience = (level: number) => experienceAt(level, tracks.soullv, ESSENCE);

/** Who is fed gives back all that it has got, and half of its own worth. */
export const soullv = QUALITIES.flatMap((quality, place) =>
  span(1, cap).map(level => ({
    id: place * cap + level,
    quality,
    level,
    lowexp: experience(level),
    highexp: level < cap ? experience(level + 1) : -1,
    exp: (ESSENCE / 2) * gearValue(quality) + experience(level),
  })),
);

export const soulsuit = [
  { count: 2, level: 5, attr: [[HitPoints, 100, 1]] },
  { count: 4, level: 5, attr: [[Attack, 100, 1]] },
  { count: 2, level: 10, attr: [[HitPoints, 150, 1]] },
  { count: 4, level: 10, attr: [[Attack, 150, 1]] },
];

/** All, then by quality from green on. */
export const soulbook = span(1, 6).map(tab => ({
  list: souls.filter(({ quality }) => tab === 1 || quality === tab).map(({ id }) => id),
}));

// ---- trigrams

/** What each set is good for, twice: for two and for four pieces of it. */
const SETS: [Attribute, number][] = [
  [Attack, 150],
  [HitPoints, 200],
  [Dodge, 80],
  [MagicDefence, 500],
  [Crit, 300],
  [DamageUp, 150],
  [Hit, 300],
  [SkillUp, 300],
  [DamageDown, 120],
  [SkillResist, 250],
  [HealedUp, 400],
  [CritDamage, 400],
];
const TOP_RANK = 3;
const STARS = tracks.trigram.cap;

/** Ids end with the rank; what follows the highest rank are its stars. */
export const trigram = byId(pieces('TRIGRAM'), ({ id, quality, kind }) => {
  const [itemtype, type] = [Math.floor(id / 100) % 100, Math.floor(id / 10) % 10];
  const rank = Math.min(kind, TOP_RANK);
  const star = kind - rank;
  const [attribute, value] = SETS[itemtype - 1];
  return {
    type,
    itemtype,
    quality,
    rank,
    star,
    initial: rated(gain(tracks.trigram.flat!(star, quality), FOUR[type])),
    suitattr: [2, 4].map(needed => [needed, attribute, Math.round(value * (1 + star / 10)), 1]),
    ...(rank > 1 && { refineid: LINE_IDS, refinecost: amounts([ITEM.diviningStone, 3]) }),
    attr_count: rank - 1,
    ...(rank === TOP_RANK &&
      star < STARS && {
        starupid: id + 1,
        starupcost: amounts([ITEM.diviningSticks, stepPrice(tracks.trigram, star + 1)]),
      }),
    show: star ? 1 : undefined,
  };
});
