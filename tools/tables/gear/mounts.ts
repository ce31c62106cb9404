import { GEAR, HERO, ITEM } from '../../../content/names';
import { Attribute } from '../../../content/rules/attributes';
import { byQuality } from '../../../content/rules/economy';
import { stepPrice, type Track, tracks } from '../../../content/rules/tracks';
import { ALL, byId, gain, pieces, rated, stepGain, wayBack } from '../pieces';
import { amounts, QUALITIES, span } from '../rows';

const { HitPoints, Attack } = Attribute;
const MOUNTS = { type: 1, rank: ITEM.halter, refine: ITEM.horseshoe, culture: ITEM.clover, raise: ITEM.horseSpirit };
const WEAPONS = {
  type: 2,
  rank: ITEM.swordStone,
  refine: ITEM.whettingSand,
  culture: ITEM.swordSpirit,
  raise: ITEM.forgeFire,
};

/** Materials for each level of culture, by quality. */
const CULTURE: Record<number, number> = { 2: 50, 3: 100, 4: 250, 5: 500, 6: 1000 };
/** A rank opens so many levels of culture. */
const LEVELS_A_RANK = 1;
const RANKS = 10;

/** Heroes whom a piece was made for. */
const WIELDERS: Record<number, number[]> = {
  [GEAR.ironSpear]: [HERO.gongsunZan],
  [GEAR.gudingBlade]: [HERO.sunCe],
  [GEAR.threePointedBlade]: [HERO.xiahouDun, HERO.zhangHe],
  [GEAR.twinSwords]: [HERO.liuBei],
  [GEAR.sevenStarSword]: [HERO.dongZhuo, HERO.caoCao],
  [GEAR.qinggangSword]: [HERO.zhaoYun],
  [GEAR.serpentSpear]: [HERO.zhangFei],
  [GEAR.silverSpear]: [HERO.zhaoYun, HERO.maChao],
  [GEAR.yitianSword]: [HERO.caoCao, HERO.simaYi],
  [GEAR.greenDragonBlade]: [HERO.guanYu, HERO.huangZhong],
  [GEAR.skyHalberd]: [HERO.lvBu, HERO.dianWei],
  [GEAR.featherFan]: [HERO.zhugeLiang, HERO.zhouYu, HERO.luXun],
};
const RIDERS: Record<number, number[]> = {
  [GEAR.yellowHorse]: [HERO.taishiCi],
  [GEAR.xiliangHorse]: [HERO.maChao, HERO.pangDe],
  [GEAR.jingfan]: [HERO.zhangLiao],
  [GEAR.ferghanaHorse]: [HERO.ganNing],
  [GEAR.yellowLightning]: [HERO.caoCao],
  [GEAR.whiteSwan]: [HERO.xiahouDun, HERO.caoRen],
  [GEAR.jueying]: [HERO.caoCao, HERO.dianWei],
  [GEAR.dilu]: [HERO.liuBei, HERO.pangTong],
  [GEAR.whiteLion]: [HERO.zhaoYun, HERO.gongsunZan],
  [GEAR.redHare]: [HERO.lvBu, HERO.guanYu],
  [GEAR.wuzhui]: [HERO.zhangFei, HERO.sunCe],
};

/** Both give the same. */
const { flat: rank } = tracks.weaponadvance;
const { flat: culture } = tracks.weaponculture;

const rows = (type: 'MOUNT' | 'WEAPON', material: typeof MOUNTS, friends: Record<number, number[]>) =>
  byId(pieces(type), ({ id, name, quality }) => {
    const give = (measures: number) => rated(gain(measures, ALL));
    const percent = (value: number) => ALL.map(([attribute]) => [attribute, value, 1]);
    return {
      name,
      quality,
      initial: give(rank!(0, quality)),
      lvattr: give(stepGain(rank, quality)),
      refineattr: percent(400),
      starattr: give(0.2 * byQuality(quality)),
      cultureattr: give(stepGain(culture, quality)),
      staritem: [[id, 1]],
      talent: span(1, 5).map(step => [2 * step, Attack, 100 * step, 1]),
      char: span(1, 5).map(step => [2 * step - 1, HitPoints, 100 * step, 1]),
      linkcard: friends[id],
      linkattr: friends[id] && percent(500),
      upranklimit: span(0, RANKS - 1).map(rank => [rank, LEVELS_A_RANK * (rank + 1)]),
      cultureitem: amounts([material.culture, CULTURE[quality]]),
      ...wayBack(quality, material.rank),
    };
  });

export const mount = rows('MOUNT', MOUNTS, RIDERS);
export const weapon = rows('WEAPON', WEAPONS, WIELDERS);

/** Prices are the same for all qualities. */
const priced = (track: Track, { type }: typeof MOUNTS, material: number) =>
  QUALITIES.flatMap(quality =>
    span(0, track.cap - 1).map(level => ({
      type,
      quality,
      level,
      cost: amounts([material, stepPrice(track, level + 1)]),
    })),
  );

export const mountadvance = priced(tracks.mountadvance, MOUNTS, MOUNTS.rank);
export const weaponadvance = priced(tracks.weaponadvance, WEAPONS, WEAPONS.rank);
export const mountrefine = priced(tracks.mountrefine, MOUNTS, MOUNTS.refine);
export const weaponrefine = priced(tracks.weaponrefine, WEAPONS, WEAPONS.refine);

/** Each step of sublimation adds to one attribute; four of them are a round. */
const raised = (track: Track, material: number) => {
  const round = track.flat!(1, 1) * ALL.length;
  const stepOf = (level: number) => rated(gain(round, [ALL[(level - 1) % ALL.length]]))[0];
  const sum = (level: number) =>
    ALL.slice(0, level).map(([attribute], place) => {
      const steps = Math.ceil((level - place) / ALL.length);
      return [attribute, steps * stepOf(place + 1)[1], 0];
    });
  return span(1, track.cap).map(level => ({
    cost: amounts([material, stepPrice(track, level)]),
    attr: [stepOf(level)],
    allattr: sum(level),
  }));
};

export const mountraise = raised(tracks.mountraise, MOUNTS.raise);
export const weaponraise = raised(tracks.weaponraise, WEAPONS.raise);
