import dyes from './dyes.json';
import { piece } from './kit';

/** The same drawing in other colours, by name: `chest` in gold is `chest-gold`. */
export function dyed(name: string): Record<string, string> {
  const looks = dyes.filter(({ pieces }) => pieces.includes(name)).flatMap(({ dyes }) => Object.entries(dyes));
  return Object.fromEntries(looks.map(([dye, colours]) => [`${name}-${dye}`, recolour(piece(name), colours)]));
}

const dyeable = new Set(dyes.flatMap(({ pieces }) => pieces));

/** The drawing that a name in any colours stands for. */
export const undyed = (name: string): string =>
  [...dyeable].find(each => name.startsWith(`${each}-`) && name in dyed(each)) ?? name;

/** A drawing by its name, also in other colours; an empty text when there is none. */
export const drawing = (name: string): string => dyed(undyed(name))[name] ?? piece(name);

function recolour(svg: string, colours: Record<string, string>): string {
  return Object.entries(colours).reduce((text, [from, to]) => text.replaceAll(from, to), svg);
}
