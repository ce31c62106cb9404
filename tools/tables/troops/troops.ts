import { GEAR, ITEM } from '../../../content/names';
import { Attribute } from '../../../content/rules/attributes';
import { byQuality } from '../../../content/rules/economy';
import { stepPrice, tracks } from '../../../content/rules/tracks';
import { ALL, byId, gain, inWords, piecesOf, rated } from '../pieces';
import { amounts, span } from '../rows';

const { HitPoints, Attack, Defence, MagicDefence, DamageDown } = Attribute;

// ---- advisers

export const counsellor = byId(piecesOf(41), ({ quality }) => ({
  quality,
  refinecost: amounts([ITEM.adviceSlips, 3]),
  specialitem: [ITEM.scholarCard],
}));

/** By quality from green on: for attack, for hit points, for protection, and the great ones. */
const SKILLS = [
  ['鼓舞', '固守', '谨慎'],
  ['激将', '坚壁', '明察'],
  ['奇袭', '结阵', '洞悉', '奇谋'],
  ['破竹', '磐石', '先机', '神机妙算'],
  ['摧锋', '山岳', '无隙', '经天纬地'],
];

const skillGain = (type: number, quality: number) => {
  const value = 50 * (quality - 1);
  const gains = [[Attack], [HitPoints], [DamageDown], [Attack, HitPoints]][type - 1];
  return rated(
    gains.map(attribute => [attribute, attribute === DamageDown ? value / 2 : value]),
    1,
  );
};

export const counsellorskill = SKILLS.flatMap((names, place) =>
  names.map((name, index) => {
    const [quality, type] = [place + 2, index + 1];
    const attr = skillGain(type, quality);
    return { name, quality, type, des: `所辅佐的武将${inWords(attr)}`, attr };
  }),
);

// ---- troops

const { cap } = tracks.corps;

/** Every role has the first level from the beginning: it gives nothing yet. */
const trained = (level: number, ...attributes: Attribute[]) =>
  rated(
    level > 1
      ? gain(
          tracks.corps.flat!(level, 1),
          attributes.map(attribute => [attribute, 1]),
        )
      : attributes.map(attribute => [attribute, 0]),
  );

export const corps = span(1, cap).map(level => ({
  initial: trained(level, Attack, HitPoints),
  attribute: trained(level, Defence, MagicDefence),
  cost: level < cap ? amounts([ITEM.trainingTally, stepPrice(tracks.corps, level)]) : undefined,
  nextlv: level < cap ? level + 1 : undefined,
}));

const TROOP_SKILLS: Record<number, string> = {
  [GEAR.qingzhouTroops]: '蚁附',
  [GEAR.danyangTroops]: '山行',
  [GEAR.rattanTroops]: '藤甲',
  [GEAR.jiefanTroops]: '死战',
  [GEAR.xiliangRiders]: '冲阵',
  [GEAR.whiteHorseRiders]: '骑射',
  [GEAR.flyingTroops]: '劲弩',
  [GEAR.whitePlumeGuards]: '护主',
  [GEAR.tigerLeopardRiders]: '骁锐',
  [GEAR.campBreakers]: '陷阵',
};
const STARS = 5;

export const soldier = piecesOf(42).flatMap(({ id, quality }) =>
  span(1, STARS).map(level => {
    const attr = rated(gain(0.05 * byQuality(quality) * level, ALL));
    return {
      itemid: id,
      level,
      quality,
      skill_name: TROOP_SKILLS[id],
      introduce: `编入军中，全体武将${inWords(attr)}`,
      attr,
      ...(level < STARS && {
        nextlv: level + 1,
        cost: amounts([ITEM.tigerTally, 2 ** level]),
        samename: [id, id],
      }),
    };
  }),
);
