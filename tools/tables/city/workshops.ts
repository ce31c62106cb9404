import { ITEM } from '../../../content/names';
import { levelText } from '../../../content/rules/terms';
import { gearValue } from '../../../content/rules/values';
import { craftChance, craftMinutes, masterExperience, STUDIES } from '../../../content/rules/workshops';
import { papersOf, placesOf, SCHOOL, STOVE } from '../papers';
import { amounts, span, worth } from '../rows';

const LEVELS = 20;
const PAPER_QUALITIES = 5;

// ---- masters

/** From these levels on each title is theirs. */
const TITLED = [1, 2, 4, 6, 9, 12, 15, 18];
const SMITHS = ['学徒', '工匠', '良匠', '巧匠', '名匠', '大匠', '宗匠', '神匠'];
const SCHOLARS = ['蒙童', '书生', '秀才', '学士', '博士', '鸿儒', '大儒', '宗师'];

const masters = (titles: string[]) =>
  span(1, LEVELS).map(level => {
    const title = titles[TITLED.findLastIndex(from => from <= level)];
    return { level, name: `${title}·${levelText(level)}`, highexp: masterExperience(level) };
  });

export const worker = masters(SMITHS);
export const student = masters(SCHOLARS);

/** Six minutes cost a gold. */
const haste = (minutes: number) => Math.max(5, Math.round(minutes / 6));

const [ONE_STUDY] = STUDIES;
export const study = STUDIES.map(({ minutes, experience }) => ({
  cost: (10_000 * experience) / ONE_STUDY.experience,
  quickcost: haste(minutes),
}));
export const studentstudy = study;

// ---- what they make

const chances = (workshop: typeof STOVE) =>
  placesOf(workshop).flatMap(({ quality }) =>
    span(1, PAPER_QUALITIES).map(paperquality => ({
      quality,
      paperquality,
      success: craftChance(quality, paperquality),
    })),
  );

export const composetool = chances(STOVE);
export const stcomposetool = chances(SCHOOL);

/** By the slot of the equipment. */
const METALS: Record<number, number[]> = {
  1: [ITEM.ironOre, ITEM.mulberry],
  2: [ITEM.ironOre, ITEM.hide],
  3: [ITEM.ironOre, ITEM.hide],
  4: [ITEM.hide, ITEM.mulberry],
};
const BLUE = 3;

/** Materials are worth half of what comes of them. Good equipment is made of a piece of the quality below. */
export const paper = papersOf(STOVE).map(({ id, quality, product, value }) => {
  const old = product.quality >= BLUE ? product.id - 100 : undefined;
  const rest = value / 2 - (old ? gearValue(product.quality - 1) : 0);
  return {
    id,
    quality,
    reward: amounts([product.id, product.count]),
    consumes: worth(rest, ...METALS[product.id % 10]),
    equipitem: old && [[old, 1]],
    quickcost: haste(craftMinutes(quality)),
  };
});

export const studentpaper = papersOf(SCHOOL).map(({ id, quality, product, value }) => ({
  id,
  quality,
  reward: amounts([product.id, product.count]),
  consumes: worth(
    value / 2,
    ...(product.id === ITEM.bamboo ? [ITEM.mulberry] : [ITEM.bamboo, product.isGear ? ITEM.brocade : ITEM.mulberry]),
  ),
  quickcost: haste(craftMinutes(quality)),
}));
