import { times, WHOLE } from '../../../../content/rules/attributes';
import type { Attributes, RatedAttributes, StepAttributes } from '../../../../content/tables/forms';
import { type AttributeValue, Attrs, type GearRecord } from '../../../global/attributes';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { HeroGrowth } from './hero_growth';

/** Any list of attributes: what follows the value may be missing. */
type Listed = readonly (readonly number[])[];

/** What an ornament's score counts, by the places of its weights in `configvalue`. */
const SCORED = [Attrs.atAttack, Attrs.atPhyDef, Attrs.atMagDef, Attrs.atMaxHP];
const SCORE_WEIGHTS = 10028;

const valueIn = (list: Listed, attribute: number) => list.find(([id]) => id === attribute)?.[1];
const sumIn = (lists: readonly Listed[], attribute: number) =>
  lists.reduce((sum, list) => sum + (valueIn(list, attribute) ?? 0), 0);

/** What heroes gain by their gear. */
export abstract class HeroGear extends HeroGrowth {
  /** Everything that a piece of equipment gives, by attribute. */
  getEquipAllAttr({ id, streng = 0, refine = 0, pour = 0, lithosList = [] }: GearRecord): AttributeValue[] {
    const row = Config('equipment')?.[id];
    if (!row) return [];
    const bonus = row.refinelvattr?.findLast(([threshold]) => threshold <= refine);
    const parts: Listed = [
      ...times(row.lvattr, streng),
      ...(row.initial ?? []),
      ...times(row.refineattr, refine),
      ...times(row.irrigateattr, pour),
      ...lithosList.flatMap(firstOfGem),
      ...(bonus ? [bonus.slice(1)] : []),
    ];
    const totals = new Map<number, number>();
    for (const [attribute, value] of parts) totals.set(attribute, (totals.get(attribute) ?? 0) + value);
    return [...totals].map(([type, value]) => ({ type, value }));
  }

  /** An ornament, or with `isSilkBag` a silk bag. */
  getNowAndNextErnamentsData({ id, lv = 0 }: GearRecord, isSilkBag: number | boolean) {
    const { initial = [], lvattr = [] } = Config(isSilkBag ? 'jewely' : 'specialty')?.[id] ?? {};
    const at = (level: number): RatedAttributes =>
      initial.map(([attribute, value, percent], place) => [
        attribute,
        value + (level - 1) * (lvattr[place]?.[1] ?? 0),
        percent,
      ]);
    return { nowData: at(lv || 1), nextData: at(lv + 1) };
  }

  /** Ranks an ornament among others. */
  getErnamentScore(ornament: GearRecord): number {
    const { nowData } = this.getNowAndNextErnamentsData(ornament, false);
    const weights = setting(SCORE_WEIGHTS, []).map(Number);
    const score = SCORED.reduce((sum, id, place) => sum + (valueIn(nowData, id) ?? 0) * (weights[place] ?? 0), 0);
    return Math.floor(score / WHOLE);
  }

  /** What a silk bag gives of one attribute. */
  getSkilBagData(silkBag: GearRecord, attribute: number): number | undefined {
    return valueIn(this.getNowAndNextErnamentsData(silkBag, true).nowData, attribute);
  }

  /** Everything that a mount gives, or with `isWeapon` a divine weapon. */
  getAttrWepon(gear: GearRecord, isWeapon: number | boolean): Attributes {
    const { id, cardPos = 0, lv = 0, rank = 0, star = 0, refine = 0 } = gear;
    const row = Config(isWeapon ? 'weapon' : 'mount')?.[id];
    if (!row) return [];
    const wearer = this.getcardByPos(cardPos)?.id;
    const isLinked = wearer !== undefined && row.linkcard?.includes(wearer);
    const flat = [times(row.lvattr, rank), times(row.cultureattr, lv), times(row.starattr, star)];
    const shares = [
      times(row.refineattr, refine),
      reached(row.talent, rank),
      reached(row.char, rank),
      (isLinked && row.linkattr) || [],
    ];
    return (row.initial ?? []).map(([attribute, value]) => [
      attribute,
      Math.floor(((value + sumIn(flat, attribute)) * (WHOLE + sumIn(shares, attribute))) / WHOLE),
    ]);
  }
}

function firstOfGem({ type, level }: { type: number; level: number }): Attributes {
  const gem = Object.values(Config('gem') ?? {}).find(row => row.type === type && row.lv === level);
  return gem?.attr?.slice(0, 1) ?? [];
}

/** The last step up to a rank; it takes the place of those before it. */
function reached(steps: StepAttributes = [], rank: number): Listed {
  const next = steps.findIndex(([threshold]) => threshold > rank);
  const step = steps[(next < 0 ? steps.length : next) - 1];
  return step ? [step.slice(1)] : [];
}
