import { icon, type Material } from '../icon';
import { piece } from '../kit';
import glyphs from '../skillicons.json';
import type { Folder } from './folder';

const SIZE = 30;
const BUFFS = 'UI/bufficon/';

/** The signs of buffs beside a fighter, and the arrows before them: better or worse. */
const SIGNS: Record<string, [glyph: string, material: Material]> = {
  1: ['poison-bottle', 'jade'],
  2: ['flame', 'cinnabar'],
  3: ['bleeding-wound', 'cinnabar'],
  4: ['sprout', 'jade'],
  5: ['round-shield', 'gold'],
  6: ['knocked-out-stars', 'gold'],
  7: ['snowflake-1', 'azure'],
  8: ['silenced', 'silk'],
  11: ['crossed-swords', 'steel'],
  12: ['breastplate', 'steel'],
  13: ['lightning-helix', 'gold'],
  icon_zd_buff_jt1: ['upgrade', 'jade'],
  icon_zd_buff_jt2: ['plain-arrow', 'cinnabar'],
};

/** Medals of skills: a hero's own one ends in 1, the ordinary blow in 2. */
const MEDALS = 'medal/';
/** Of a skill's first level; those of better ones go on. */
const ID_LENGTH = 6;
const MEDAL = 96;
const GLYPH = 54;

function medal(level: string): string {
  const id = level.slice(0, ID_LENGTH);
  const isOwn = id.endsWith('1');
  const known = glyphs as Record<string, string[] | undefined>;
  const [glyph, material] = known[id] ?? (isOwn ? ['winged-sword', 'gold'] : ['crossed-swords', 'steel']);
  const sign = icon(glyph, material as Material, GLYPH)?.replace('<svg', `<svg x="${(MEDAL - GLYPH) / 2}" y="20"`);
  return piece(isOwn ? 'skill-2' : 'skill-1').replace('</svg>', `${sign}</svg>`);
}

/** The pictures below art/skill/. */
export const skill: Folder = path => {
  if (path.startsWith(MEDALS)) return medal(path.slice(MEDALS.length));
  const name = path.replace(BUFFS, '');
  return path.startsWith(BUFFS) && Object.hasOwn(SIGNS, name) ? icon(...SIGNS[name], SIZE) : undefined;
};
