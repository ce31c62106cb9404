/** The colours that the parts of figures, mounts and emblems are drawn in; a recipe names its own instead. */
const DYES = {
  cloth: '#b5382e',
  lining: '#2c6e74',
  metal: '#8fa3ad',
  skin: '#f4cda5',
  hair: '#2d2838',
  plume: '#d8432f',
  hood: '#2f8a5b',
  band: '#e8b93a',
  trim: '#e2b04c',
  strap: '#7c2431',
  plate: '#f6ecd2',
  shaft: '#a8432f',
  wood: '#b97a45',
  wood2: '#8a5230',
  wood3: '#e2b27a',
  glow: '#ffb84a',
  glow2: '#fff0b4',
  coat: '#b0784a',
  sock: '#b0794b',
  muzzle: '#e9d3b0',
  mane: '#4a3340',
  mane2: '#6b4c58',
  hoof: '#5a5060',
  eye: '#5a2c1c',
};
type Dye = keyof typeof DYES;
export type Dyes = Partial<Record<Dye, string>>;

const dyeOf = new Map(Object.entries(DYES).map(([name, colour]) => [colour, name as Dye]));

/** Replaces the parts' own colours by those that a recipe names. Legs are as the rest of the coat. */
export function dye(svg: string, colours: Dyes = {}): string {
  const all: Dyes = { sock: colours.coat, ...colours };
  return svg.replace(/#[0-9a-f]{6}/g, hex => all[dyeOf.get(hex)!] ?? hex);
}
