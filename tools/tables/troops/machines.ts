import { tracks } from '../../../content/rules/tracks';
import { ALL, byId, experienceAt, gain, inWords, piecesOf, rated } from '../pieces';
import { amounts, span } from '../rows';

const PLAN = 1084;
const STARS = 5;
/** Experience of the smallest gear. */
const FEED = 100;
const machines = piecesOf(70);
const track = tracks.jiguanshulv;

export const jiguanshu = byId(machines, ({ name, icon }) => ({ name, icon }));

const experience = (level: number) => experienceAt(level, track, FEED);

export const jiguanshulv = machines.flatMap(({ id }) =>
  span(1, track.cap).map(level => ({
    itemid: id,
    level,
    attr: rated(gain(track.flat!(level, 1) / track.pieces, ALL)),
    lowexp: experience(level),
    highexp: level < track.cap ? experience(level + 1) : -1,
  })),
);

export const jiguanshustar = machines.flatMap(({ id, name }) =>
  span(0, STARS).map(star => {
    const attr = star ? rated(gain(0.02 * star, ALL)) : [];
    return {
      itemid: id,
      star,
      attr,
      consume: star < STARS ? amounts([PLAN, 5 * (star + 1)]) : undefined,
      buffname: `${name}·${star}星`,
      des: star ? `全体武将${inWords(attr)}` : '初成之器，尚待改良',
    };
  }),
);

/** Machines that work together. */
const LINKS: [name: string, first: number, second: number][] = [
  ['万弩齐发', 70001, 70007],
  ['巧夺天工', 70002, 70009],
  ['破城摧垣', 70003, 70004],
  ['先登夺门', 70005, 70006],
  ['江天夜火', 70008, 70010],
];

export const jiguanshulink = LINKS.flatMap(([name, ...itemid], place) =>
  span(0, STARS - 1).map(star => ({
    type: place + 1,
    star,
    name,
    itemid,
    attr: rated(gain(0.05 * (star + 1), ALL)),
  })),
);
