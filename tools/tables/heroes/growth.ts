import { ITEM } from '../../../content/names';
import { rankPrice, STUDY_STEPS, starPrice, studyPrice } from '../../../content/rules/tracks';
import type { Rewards } from '../../../content/tables/forms';
import { amounts, QUALITIES, span } from '../rows';

const [RANKS, STARS, LAYERS] = [15, 10, 10];
const LEAD_QUALITY = 5;

/** Of red and gold heroes nobody has a second one for a long time: only the last of these steps takes another. */
const RED = 6;

/** Every third step takes a hero as well, from the sixth rank and the third star on. The lead hero needs none. */
const heroes = (cap: number, firstFodder: number, fodder: string, priceOf: (step: number) => Rewards) => {
  const lastFodder = cap - (cap % 3);
  const rowsFor = (quality: number, lead: 0 | 1) => {
    const first = quality < RED ? firstFodder : lastFodder;
    return span(0, cap - 1).map(lv => {
      const step = lv + 1;
      const eats = !lead && step >= first && step % 3 === 0;
      return { quality, lv, lead, cost: priceOf(step), [fodder]: eats ? 1 : undefined };
    });
  };
  return [...QUALITIES.flatMap(quality => rowsFor(quality, 0)), ...rowsFor(LEAD_QUALITY, 1)];
};

export const cardadvance = heroes(RANKS, 6, 'samequality', step => amounts([ITEM.rankPill, rankPrice(step)]));
export const cardstar = heroes(STARS, 3, 'samename', step => amounts([ITEM.starJade, starPrice(step)]));

/** A reset gives everything back. */
export const cardstudy = span(0, LAYERS * STUDY_STEPS).map(done => ({
  layer: Math.floor(done / STUDY_STEPS),
  lv: done % STUDY_STEPS,
  cost: done < LAYERS * STUDY_STEPS ? amounts([ITEM.martialNotes, studyPrice(done + 1)]) : undefined,
  ...(done && {
    resetcost: amounts([ITEM.returnPill, 1]),
    resetrwd: amounts([ITEM.martialNotes, span(1, done).reduce((sum, step) => sum + studyPrice(step), 0)]),
  }),
}));
