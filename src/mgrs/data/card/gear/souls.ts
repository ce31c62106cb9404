import { randomGains, soulGains, soulLaterGains } from '../../../../../content/rules/gear';
import type { Attributes, RatedAttributes } from '../../../../../content/tables/forms';
import type { GearRecord } from '../../../../global/attributes';
import { merged } from '../../../../helpers/things/attributes';
import { Config } from '../../../../tables/config';

/** War souls, trigrams and advisers: luck gives them some of their attributes. */

type Lines = Parameters<typeof randomGains>[0]['randomAttr'];

const rated = (attributes: Attributes): RatedAttributes => attributes.map(([id, value]) => [id, value, 0]);

export const changeAttr = (randomAttr: Lines): RatedAttributes => randomGains({ randomAttr });

// ---- war souls

/** Its own attribute, the one that it gets at a later level, and those of luck. */
export function getSoulData({ id, lv, randomAttr }: GearRecord) {
  const row = Config('soul')?.[id];
  const later = row?.newattr && { newAttr: row.newattr, newLevel: row.newattrlv };
  return { base: soulGains(row, lv)[0], ...later, randomAttr: changeAttr(randomAttr) };
}

export const getSoulAttr = (souls: readonly GearRecord[]): RatedAttributes =>
  merged(
    souls.flatMap(soul => [
      ...rated(soulGains(Config('soul')?.[soul.id], soul.lv)),
      ...(Config('soul')?.[soul.id]?.newattr?.length ? randomGains(soul) : []),
    ]),
  );

export const getSoulAttrData = (soul: GearRecord, isRandomOnly: number | boolean = false): RatedAttributes => [
  ...randomGains(soul),
  ...(isRandomOnly ? [] : rated(soulGains(Config('soul')?.[soul.id], soul.lv))),
];

export const getSoulAllAttrData = (souls: readonly GearRecord[]): RatedAttributes =>
  merged(souls.flatMap(soul => getSoulAttrData(soul)));

/** All that they give, with what good ones add from a later level on. */
export const getSoulTotals = (souls: readonly GearRecord[]): RatedAttributes =>
  merged([...getSoulAllAttrData(souls), ...souls.flatMap(({ id, lv }) => soulLaterGains(Config('soul')?.[id], lv))]);

// ---- trigrams

export const getFromaData = ({ id }: GearRecord): RatedAttributes =>
  (Config('trigram')?.[id]?.initial ?? []).map(attribute => [...attribute]);

export const getFormaAttrData = (trigram: GearRecord, isRandomOnly: number | boolean = false): RatedAttributes => [
  ...randomGains(trigram),
  ...(isRandomOnly ? [] : getFromaData(trigram)),
];

export const getFormaAllAttrData = (trigrams: readonly GearRecord[]): RatedAttributes =>
  merged(trigrams.flatMap(trigram => getFormaAttrData(trigram)));

// ---- advisers

export const getCounsellorData = (adviser: GearRecord): RatedAttributes => randomGains(adviser);

/** Not added up: each line stands for itself. */
export const getCounsellorAttr = (advisers: readonly GearRecord[]): RatedAttributes => advisers.flatMap(randomGains);
