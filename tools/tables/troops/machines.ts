import { GEAR, ITEM } from '../../../content/names';
import { tracks } from '../../../content/rules/tracks';
import { ALL, byId, experienceAt, gain, inWords, piecesOf, rated } from '../pieces';
import { amounts, span } from '../rows';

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
      consume: star < STARS ? amounts([ITEM.machinePlan, 5 * (star + 1)]) : undefined,
      buffname: `${name}·${star}星`,
      des: star ? `全体武将${inWords(attr)}` : '初成之器，尚待改良',
    };
  }),
);

/** Machines that work together. */
const LINKS: [name: string, first: number, second: number][] = [
  ['万弩齐发', GEAR.repeatingCrossbow, GEAR.bedCrossbow],
  ['巧夺天工', GEAR.woodenOx, GEAR.southPointer],
  ['破城摧垣', GEAR.stoneThrower, GEAR.siegeTower],
  ['先登夺门', GEAR.ram, GEAR.ladder],
  ['江天夜火', GEAR.towerShip, GEAR.skyLantern],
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
