import { ITEM } from '../../../content/names';
import { Attribute } from '../../../content/rules/attributes';
import { tidy } from '../../../content/rules/economy';
import { stepPrice, tracks } from '../../../content/rules/tracks';
import { ALL, gain, rated } from '../pieces';
import { amounts, span } from '../rows';

/** Experience that a drumstick gives. */
const FEED = 10;

/** Texts of a flag's skill stand in twos, and after them those of feeding. */
const TEXTS = { skill: 1009011, feeding: [1009019, 1009020] };

const FLAGS = [
  { id: 1, name: '青龙旗', picture: 'qinglong', rate: Attribute.DamageUp },
  { id: 2, name: '白虎旗', picture: 'baihu', rate: Attribute.Crit },
  { id: 3, name: '朱雀旗', picture: 'zhuque', rate: Attribute.SkillUp },
  { id: 4, name: '玄武旗', picture: 'xuanwu', rate: Attribute.DamageDown },
];
const track = tracks.flag;
/** Its levels, its feeding and its skill share what the flags give; an active flag has its first part at once. */
const strengthAt = (level: number) => gain(track.flat!(level + 1, 1) / 3 / FLAGS.length, ALL);
/** In 1/10000, for the hero who stands at the flag. */
const bonusAt = (level: number) => 25 * level;

export const flagshow = FLAGS.map(({ name, picture }) => ({ name, quality: 5, text: picture, bg: picture }));

/** A row has the price that led to it, the first one that of the flag itself. */
export const flag = FLAGS.flatMap(({ id }) =>
  span(0, track.cap).map(lv => ({
    flagid: id,
    lv,
    consumes: amounts([ITEM.flagCloth, lv ? stepPrice(track, lv) : 2 * track.daily]),
    numattr: rated(strengthAt(lv)),
    numattrshow: strengthAt(lv),
    rateattrshow: bonusAt(lv),
  })),
);

const drumsticks = (level: number) => (20 * stepPrice(track, level)) / FEED;
const experience = (level: number) => span(1, level).reduce((sum, step) => sum + FEED * drumsticks(step), 0);

export const flagexp = FLAGS.flatMap(({ id }) =>
  span(0, track.cap).map(lv => ({
    flagid: id,
    lv,
    consumes: lv < track.cap ? amounts([ITEM.drumstick, drumsticks(lv + 1)]) : undefined,
    lowexp: experience(lv),
    highexp: lv < track.cap ? experience(lv + 1) : -1,
    numattr: lv ? rated(strengthAt(lv - 1)) : [],
    rateattrshow: bonusAt(lv),
    title: TEXTS.feeding[0],
    describe: TEXTS.feeding[1],
  })),
);

/** Sure at first, then a little less so with every level. */
const chanceAt = (level: number) => 10_000 - 1000 * (level - 1);

export const flagskill = FLAGS.flatMap(({ id, rate }) =>
  span(1, track.cap).map(lv => ({
    flagid: id,
    lv,
    consumes: lv < track.cap ? amounts([ITEM.flagSoul, tidy(stepPrice(track, lv) / 3)]) : undefined,
    rate: chanceAt(lv),
    attr: [[rate, 50 * lv, 1]],
    title: TEXTS.skill + 2 * (id - 1),
    describe: TEXTS.skill + 2 * (id - 1) + 1,
  })),
);
