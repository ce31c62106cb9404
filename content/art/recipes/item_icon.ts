import items from '../../tables/common/item.json';
import heroCards from '../../tables/heroes/card.json';
import { heroOf, portrait } from '../figures/heroes';
import { inside } from '../kit';
import { thing } from '../things';
import { pictureById, type Row } from '../things/by_id';
import recipes from '../things/items.json';
import { Composer, type Layers } from '../things/layers';
import { NO_GROUND } from './folder';

const SIZE = 80;
const composer = new Composer(recipes);
const rows = items as Record<string, Row>;
const cards: Record<string, { card?: string }> = heroCards;

/** The id of a hero's chips is his own with this added. */
const CHIPS = 10_000;
/** Half a tally before the shoulder that no number covers, in the space of the figure's parts. */
const CHIP = { place: 'translate(-146 -338) scale(1)', layers: ['tally gold x cinnabar', '"信 cinnabar @-11,0,.6'] };

/** The icon of an item by its name, or by the id of one that has none. */
export function itemIcon(name: string): string | undefined {
  const hero = heroOf(name);
  if (hero) return portrait(hero, SIZE, SIZE, NO_GROUND);
  if (Object.hasOwn(recipes, name)) return composer.draw((recipes as Record<string, Layers>)[name], SIZE);
  return thing(name, 'icon', SIZE) ?? iconById(name);
}

function iconById(id: string): string | undefined {
  const hero = cards[id]?.card;
  if (hero) return itemIcon(hero);
  const owner = cards[Number(id) - CHIPS]?.card;
  if (owner) return chip(owner);
  if (!Object.hasOwn(rows, id)) return undefined;
  const picture = rows[id].icon ?? pictureById(Number(id), rows[id]);
  return typeof picture === 'string' ? itemIcon(picture) : composer.draw(picture, SIZE);
}

/** A hero's head with half of the tally that calls him. */
function chip(hero: string): string | undefined {
  const mark = inside(composer.draw(CHIP.layers, SIZE));
  return itemIcon(hero)?.replace(/<\/svg>$/, `<g transform="${CHIP.place}">${mark}</g></svg>`);
}
