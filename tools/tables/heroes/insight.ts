import { ITEM } from '../../../content/names';
import { Attribute } from '../../../content/rules/attributes';
import { tidy } from '../../../content/rules/economy';
import card from '../../../content/tables/heroes/card.json';
import { gain, rated, type Share } from '../pieces';
import { amounts, span } from '../rows';

const { HitPoints, Attack, Defence, MagicDefence } = Attribute;
const FIRST_SCROLL = ITEM.militaryScroll;
const GRADES = 5;
const GOLD_QUALITY = 7;

/** A skill of a hero: the first is the ultimate one, the second the ordinary. Grades are better and better. */
const skillOf = (hero: number, place: number, grade = 0) =>
  grade ? 100 * hero + 10 * place + grade : 10 * hero + place;

/** Besides another of the same hero it takes four of his camp. */
export const cardawaken = Object.entries(card)
  .filter(([, { quality }]) => quality === GOLD_QUALITY)
  .flatMap(([id, { group }]) =>
    span(1, GRADES).map(lv => ({
      cardid: Number(id),
      lv,
      group: [group, 4],
      consumes: amounts([ITEM.awakeningStone, 30 * 2 ** (lv - 1)]),
      skill: [skillOf(Number(id), 1, lv), skillOf(Number(id), 2)],
    })),
  );

// ---- enlightenment of the lead hero

const share = (attack: number, hitPoints: number, defence: number, magicDefence: number): Share => [
  [Attack, attack],
  [HitPoints, hitPoints],
  [Defence, defence],
  [MagicDefence, magicDefence],
];

/** Each school has its strong side. */
const SCHOOLS: [name: string, share: Share][] = [
  ['兵家', share(1.4, 0.5, 1, 1)],
  ['儒家', share(1, 1, 1, 1)],
  ['道家', share(0.9, 1, 1, 2)],
  ['法家', share(1.2, 0.8, 1, 0.5)],
  ['墨家', share(0.6, 1.4, 2, 1)],
  ['纵横家', share(0.8, 1.2, 1.5, 1)],
];
const JOBS = [1, 2, 3, 4];
const LEVELS = 30;
const LEAD = 10_000;

const schools = SCHOOLS.map(([name, strengths], place) => ({ id: place + 1, name, strengths }));

export const cardsator = schools.map(({ id, name }) => ({ id, open: 1, icon: `insight-${id}`, name }));

export const cardsatorllv = schools.flatMap(({ id, strengths }) =>
  span(0, LEVELS).map(lv => ({
    itemid: id,
    lv,
    attr: rated(gain(0.3 * (lv + 1), strengths)),
    cost: lv < LEVELS ? amounts([ITEM.insightCoin, tidy((lv + 1) / 2)]) : undefined,
  })),
);

/** A scroll of the school teaches each rank, the first as well. */
export const cardsatorrank = JOBS.flatMap(job =>
  schools.flatMap(({ id }) =>
    span(0, GRADES).map(lv => ({
      job,
      itemid: id,
      lv,
      skill: [skillOf(LEAD + job, 1, lv), skillOf(LEAD + job, 2, lv)],
      cost: lv < GRADES ? amounts([FIRST_SCROLL + id - 1, 1]) : undefined,
    })),
  ),
);
