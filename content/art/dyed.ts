import list from './dyes.json';
import { piece } from './kit';

interface Dyes {
  pieces: string[];
  /** Where only one feature has a drawing in these colours. */
  atlas?: string;
  dyes: Record<string, Record<string, string>>;
}
const all = list as unknown as Dyes[];

/** The same drawing in other colours, by name: `chest` in gold is `chest-gold`. */
export function dyed(name: string): Record<string, string> {
  const looks = all.filter(({ pieces }) => pieces.includes(name)).flatMap(({ dyes }) => Object.entries(dyes));
  return Object.fromEntries(looks.map(([dye, colours]) => [`${name}-${dye}`, recolour(piece(name), colours)]));
}

const dyeable = new Set(all.flatMap(({ pieces }) => pieces));

/** The drawing that a name in any colours stands for. */
export const undyed = (name: string): string =>
  [...dyeable].find(each => name.startsWith(`${each}-`) && name in dyed(each)) ?? name;

/** A drawing by its name, also in other colours; an empty text when there is none. */
export const drawing = (name: string): string => dyed(undyed(name))[name] ?? piece(name);

/** The atlas for a drawing in other colours, if it is not the one of the drawing. */
export function atlasOf(name: string): string | undefined {
  const plain = undyed(name);
  const isIn = ({ pieces, dyes }: Dyes) => pieces.includes(plain) && Object.hasOwn(dyes, name.slice(plain.length + 1));
  return all.find(isIn)?.atlas;
}

function recolour(svg: string, colours: Record<string, string>): string {
  return Object.entries(colours).reduce((text, [from, to]) => text.replaceAll(from, to), svg);
}
