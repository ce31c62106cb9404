import { piece } from '../kit';

const ROOF = '#1f6f82';
const [TEAL, CINNABAR, AZURE, COPPER, EARTH, INDIGO] = [ROOF, '#a83c2c', '#2f6fae', '#3c8a6a', '#8a5a34', '#4a4a8a'];

/** What each building of the city is drawn from, and the colour of its roof. */
const BUILDINGS: Record<string, [piece: string, roof: string]> = {
  arena: ['gate', CINNABAR],
  camp: ['camp', TEAL],
  forge: ['hall', EARTH],
  hall: ['hall', TEAL],
  library: ['tower', AZURE],
  temple: ['hall', INDIGO],
  terrace: ['palace', COPPER],
};

/** A building of the main city. */
export function cityBuilding(name: string): string | undefined {
  if (!Object.hasOwn(BUILDINGS, name)) return undefined;
  const [drawing, roof] = BUILDINGS[name];
  return piece(`city-${drawing}`).replaceAll(ROOF, roof);
}
