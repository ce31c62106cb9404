import { piece } from '../kit';

/** As the pieces are drawn. */
const ROOF = '#1f6f82';
const [TEAL, CINNABAR, AZURE, COPPER, EARTH, INDIGO] = [ROOF, '#a83c2c', '#2f6fae', '#3c8a6a', '#8a5a34', '#4a4a8a'];

/** The colour of each building's roof. */
const ROOFS: Record<string, string> = {
  arena: AZURE,
  banquet: CINNABAR,
  brewery: EARTH,
  camp: TEAL,
  'country-war': CINNABAR,
  drill: INDIGO,
  duel: CINNABAR,
  farm: EARTH,
  forest: EARTH,
  forge: CINNABAR,
  gallery: TEAL,
  granary: COPPER,
  hall: CINNABAR,
  homes: EARTH,
  library: AZURE,
  loom: INDIGO,
  market: AZURE,
  mine: TEAL,
  pass: TEAL,
  pasture: EARTH,
  recruit: COPPER,
  school: AZURE,
  smithy: EARTH,
  temple: INDIGO,
  terrace: TEAL,
  warhorse: COPPER,
  watchtower: COPPER,
  world: TEAL,
};

/** A building of the main city. */
export function cityBuilding(name: string): string | undefined {
  return Object.hasOwn(ROOFS, name) ? piece(`city-${name}`).replaceAll(ROOF, ROOFS[name]) : undefined;
}
