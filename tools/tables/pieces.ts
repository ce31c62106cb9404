import { readFileSync } from 'node:fs';
import { CURRENCY } from '../../content/names';
import { Attribute } from '../../content/rules/attributes';
import { MEASURE, tidy } from '../../content/rules/economy';
import { stepPrice, type Track } from '../../content/rules/tracks';
import { gearValue } from '../../content/rules/values';
import type { ItemRow } from '../../content/tables/common/basis.rows';
import { tableFiles } from '../../content/tables/files';
import type { Attributes, ItemType } from '../../content/tables/forms';
import { amounts, span, worth } from './rows';

const REBIRTH_PRICE = 50;

/** What every piece of gear can be turned into: it can begin anew, or be melted down for a quarter of its worth. */
export const wayBack = (quality: number, material: number) => ({
  reborncost: amounts([CURRENCY.gold, REBIRTH_PRICE]),
  resolve: worth(gearValue(quality) / 4, material),
});

interface Piece {
  id: number;
  quality: number;
  name: string;
  icon: string;
  /** The last digit of its id: its slot, or its kind. */
  kind: number;
}

export const itemRows: Record<string, ItemRow> = JSON.parse(readFileSync(tableFiles().get('item')!, 'utf8'));

const piecesThat = (isWanted: (id: number, item: ItemRow) => boolean): Piece[] =>
  Object.entries(itemRows)
    .filter(([id, item]) => isWanted(Number(id), item))
    .map(([id, { quality = 1, name = '', icon = '' }]) => ({
      id: Number(id),
      quality,
      name,
      icon,
      kind: Number(id) % 10,
    }));

export const pieces = (type: ItemType): Piece[] => piecesThat((_id, item) => item.type === type);

/** Advisers, troops and war machines have no type: the thousands of their ids tell them. */
export const piecesOf = (thousands: number): Piece[] => piecesThat(id => Math.floor(id / 1000) === thousands);

export const byId = <Row extends object>(list: readonly Piece[], rowOf: (piece: Piece) => Row): Record<number, Row> =>
  Object.fromEntries(list.map(piece => [piece.id, rowOf(piece)]));

/** What part of a measure something gives of each attribute. */
export type Share = [attribute: Attribute, part: number][];

/** So many measures, as far as something has a share in them. */
export const gain = (measures: number, share: Share): Attributes =>
  share.map(([attribute, part]) => {
    const [, whole] = MEASURE.find(([id]) => id === attribute)!;
    return [attribute, tidy(whole * part * measures)];
  });

/** What one step more is worth. */
export const stepGain = (worthAt: Track['flat'], quality: number) => worthAt!(1, quality) - worthAt!(0, quality);

/** Experience at the start of a level, where each thing that a step costs gives so much. */
export const experienceAt = (level: number, track: Track, fed: number) =>
  span(1, level - 1).reduce((sum, step) => sum + fed * stepPrice(track, step), 0);

export const rated = (attributes: Attributes, percent: 0 | 1 = 0) =>
  attributes.map(([attribute, value]) => [attribute, value, percent] as const);

const { Attack, HitPoints, Defence, MagicDefence } = Attribute;

/** Four pieces that share a measure among them: weapon, helmet, armour, boots and their likes. */
export const FOUR: Record<number, Share> = {
  1: [[Attack, 0.5]],
  2: [
    [HitPoints, 0.5],
    [MagicDefence, 1],
  ],
  3: [
    [HitPoints, 0.5],
    [Defence, 1],
  ],
  4: [[Attack, 0.5]],
};

/** One piece that gives all of it. */
export const ALL: Share = [
  [Attack, 1],
  [Defence, 1],
  [MagicDefence, 1],
  [HitPoints, 1],
];

const NAMES: Partial<Record<Attribute, string>> = {
  [Attack]: '攻击',
  [HitPoints]: '生命',
  [Defence]: '物防',
  [MagicDefence]: '法防',
  [Attribute.DamageDown]: '伤害减免',
};

/** Attributes in words. */
export const inWords = (attributes: readonly (readonly [attribute: Attribute, value: number, percent: number])[]) =>
  attributes.map(([id, value, percent]) => `${NAMES[id]}+${percent ? `${value / 100}%` : value}`).join('，');
