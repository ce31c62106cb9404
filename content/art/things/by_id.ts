import type { ItemType } from '../../tables/forms';
import type { Layers } from './layers';

/** What a picture follows from, where a row of the table `item` names none. */
export interface Row {
  icon?: string;
  name?: string;
  type?: ItemType;
  quality?: number;
}

/** Of the main part, by quality: never the colour of the cell. Things that follow each other differ. */
const MATERIALS = [
  ['straw', 'hemp', 'indigo'],
  ['iron', 'cinnabar', 'orange'],
  ['cinnabar', 'steel', 'gold'],
  ['gold', 'teal', 'green'],
  ['azure', 'indigo', 'teal', 'silver'],
  ['jade', 'white', 'ink'],
  ['cinnabar', 'violet', 'silver'],
];

const GEAR = ['blade', 'helmet', 'armour', 'boots'];
/** By the attribute that they raise. */
const GEMS: Record<number, string> = { 1: 'ruby-hp', 2: 'amber-attack', 5: 'jade-defence', 6: 'azure-defence' };
const GEM_GRADES = 5;
const TRIGRAM_RIMS = 3;

type Form = (main: string, character: string) => Layers;

const written = (text: string, place: string) => `"${text} ink ${place}`;

/** Objects that carry the first character of their name, which tells them apart. */
const FORMS: Partial<Record<ItemType, Form>> = {
  ORNAMENT2: (main, text) => [`bag-ruffle ${main} gold`, 'patch', written(text, '@0,17,.56')],
  REWARD: (main, text) => [`parcel ${main}`, 'parcel-spots', 'tag', written(text, '@0,20,.4')],
  ORNAMENT1: (main, text) => [`coin-disc ${main} gold`, 'pill silk @0,0,1.3', written(text, '@0,0,.5')],
  WEAPON: (main, text) => [`=plain-sword ${main}`, 'tablet-round silk gold @24,24,.42', written(text, '@24,24,.36')],
  BATTLEITEM: (main, text) => [`pot ${main}`, 'pot-cover x gold', 'patch @0,0,.94', written(text, '@0,16,.52')],
};
const TOKEN: Form = (main, text) => [
  `tablet ${main} silver cinnabar`,
  'pill silk @0,-6',
  written(text, '@0,-6,.42'),
  'tablet-tassel',
];

/** The name of a recipe, or one of its own: the ids of gear, gems and trigrams tell what they are. */
export function pictureById(id: number, { name = '', type = 'PROP', quality = 1 }: Row): string | Layers {
  const number = id % 100;
  if (type === 'EQUIPMENT') return `${GEAR[(number - 1) % GEAR.length]}-${quality}`;
  if (type === 'GEM') {
    const family = GEMS[Math.floor(id / 100) % 10];
    if (family) return `${family}-${Math.min(number, GEM_GRADES)}`;
  }
  if (type === 'TRIGRAM') {
    const [suit, place, rank] = [Math.floor(id / 100) % 100, Math.floor(id / 10) % 10, id % 10];
    return `trigram-${suit}-${place}-${Math.min(rank, TRIGRAM_RIMS)}`;
  }
  const mains = MATERIALS[quality - 1] ?? MATERIALS[0];
  return (FORMS[type] ?? TOKEN)(mains[number % mains.length], [...name][0] ?? '');
}
