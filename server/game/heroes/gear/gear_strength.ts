import type { Common } from '../../../../content/made/messages';
import type { Gains } from '../../../../content/rules/attributes';
import {
  equipmentGains,
  mountGains,
  ornamentGains,
  randomGains,
  soulGains,
  soulLaterGains,
  sublimation,
} from '../../../../content/rules/gear';
import { equipmentSetGains, soulSetGains, trigramSetGains } from '../../../../content/rules/gear_sets';
import { table } from '../../../world/tables';
import type { Family } from '../../goods/gear';
import { strengthen } from '../strength';
import type { Hero } from '../team';
import { isSoulSlotOpen, wornAt } from './worn_gear';

type Pieces = readonly Common.Item[];

strengthen((role, hero) => {
  if (!hero.pos) return [];
  const worn = (family: Family) => wornAt(role, hero.pos, family);
  return [
    ...equipment(worn('equipBag')),
    ...worn('clothBag').flatMap(({ id, lv }) => ornamentGains(table('specialty')[id], lv)),
    ...worn('jewelyBag').flatMap(({ id, lv }) => ornamentGains(table('jewely')[id], lv)),
    ...mounts(worn('weaponBag'), 'weapon', hero),
    ...mounts(worn('mountBag'), 'mount', hero),
    ...souls(worn('soulBag'), hero),
    ...trigrams(worn('arrangeBag')),
    ...worn('counsellorBag').flatMap(adviser),
  ];
});

const equipment = (pieces: Pieces): Gains => [
  ...pieces.flatMap(piece => equipmentGains(table, piece)),
  ...equipmentSetGains(table, pieces),
];

const mounts = (pieces: Pieces, kind: 'mount' | 'weapon', hero: Hero): Gains =>
  pieces.flatMap(piece => [
    ...mountGains(table(kind)[piece.id], piece, hero.id),
    ...(table(`${kind}raise`)[sublimation(piece)]?.allattr ?? []),
  ]);

/** Those in slots that the hero's stars have opened. */
function souls(pieces: Pieces, hero: Hero): Gains {
  const open = pieces.filter(({ equipIndex }) => isSoulSlotOpen(hero, equipIndex));
  const own = open.flatMap(soul => {
    const row = table('soul')[soul.id];
    return [...soulGains(row, soul.lv), ...soulLaterGains(row, soul.lv), ...randomGains(soul)];
  });
  return [...own, ...soulSetGains(table, open)];
}

const trigrams = (pieces: Pieces): Gains => [
  ...pieces.flatMap(trigram => [...(table('trigram')[trigram.id]?.initial ?? []), ...randomGains(trigram)]),
  ...trigramSetGains(table, pieces),
];

const adviser = (piece: Common.Item): Gains => [
  ...randomGains(piece),
  ...(piece.randomSkill ?? []).flatMap(skill => table('counsellorskill')[skill]?.attr ?? []),
];
