import { ALL, gain, rated } from '../pieces';

/** The further somebody has come for it, the more it gives to all heroes. */
const attrFrom = (stage: number) => rated(gain(0.0015 * stage, ALL));

/** Titles of the campaign, with the stages that bring them. */
const TITLES: [name: string, stage: number][] = [
  ['初入行伍', 34],
  ['乡里豪杰', 60],
  ['破阵先锋', 90],
  ['智勇双全', 140],
  ['常胜将军', 200],
  ['万夫莫敌', 270],
  ['威震华夏', 340],
  ['国士无双', 400],
];
const FIRST_ANIMATION = 60_001;

export const title = TITLES.map(([name, stage], place) => {
  const id = place + 1;
  return { id, name, attr: attrFrom(stage), anime: FIRST_ANIMATION + place, pic: `title-${id}`, stage };
});

/** The wardrobe opens with the first; the others are as good as what somebody earns who sees a few festivals. */
const [WARDROBE, FESTIVALS] = [34, 100];
const OUTFITS: [name: string, pic: string][] = [
  ['烟雨青衫', 'bamboo'],
  ['锦帆踏浪', 'sail'],
  ['白虎啸风', 'tiger'],
  ['玄武镇海', 'tortoise'],
  ['朱雀凌霄', 'phoenix'],
  ['青龙破云', 'dragon'],
];

export const wardrobe = Object.fromEntries(
  OUTFITS.map(([name, pic], place) => {
    const id = place + 1;
    return [id, { id, name, attr: attrFrom(place ? FESTIVALS : WARDROBE), pic }];
  }),
);
