import dyes from './dyes.json';
import { piece } from './kit';

/** The same drawing in other colours, by name: `chest` in gold is `chest-gold`. */
export function dyed(name: string): Record<string, string> {
  const looks = dyes.filter(({ pieces }) => pieces.includes(name)).flatMap(({ dyes }) => Object.entries(dyes));
  return Object.fromEntries(looks.map(([dye, colours]) => [`${name}-${dye}`, recolour(piece(name), colours)]));
}

const dyeable = new Set(dyes.flatMap(({ pieces }) => pieces));

/** A drawing by its name, also in other colours; an empty text when there is none. */
export function drawing(name: string): string {
  const plain = [...dyeable].find(each => name.startsWith(`${each}-`) && name in dyed(each));
  return piece(name) || (plain ? dyed(plain)[name] : '');
}

export function recolour(svg: string, colours: Record<string, string>): string {
  return Object.entries(colours).reduce((text, [from, to]) => text.replaceAll(from, to), svg);
}
