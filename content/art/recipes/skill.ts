import { icon, type Material } from '../icon';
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

/** The pictures below art/skill/. */
export const skill: Folder = path => {
  const name = path.replace(BUFFS, '');
  return path.startsWith(BUFFS) && Object.hasOwn(SIGNS, name) ? icon(...SIGNS[name], SIZE) : undefined;
};
