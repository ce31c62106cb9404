import type { Dyes } from '../dye';
import { turnHues } from '../hues';
import { shownBox } from '../render';
import advisers from './advisers.json';
import { armed, type Badge, badge } from './badge';
import { type Mount, mountFigure, mountHead } from './mount';
import mounts from './mounts.json';
import { at, stack, turn } from './parts';
import { trigram } from './signs';
import souls from './souls.json';
import { troops } from './troops';
import weapons from './weapons.json';

/** The markup of a thing in its cell, and of what stands on its own page. */
interface Looks {
  icon?: () => string;
  large?: () => string;
  /** As it stands in a scene. */
  upright?: () => string;
}

interface Weapon {
  /** On a shaft. */
  pole?: number;
  /** Upright as it is drawn. */
  turn?: number;
  glow?: string;
  dye?: Dyes;
}

interface Soul {
  /** Whose head it has in other hues, and what stands beside it. */
  piece?: string;
  hues?: number;
  richness?: number;
  charge?: string;
  scale?: number;
  dye: Dyes;
}

const LEAN = 45;

function weapon(name: string, { pole, turn: lean = LEAN, glow, dye }: Weapon): string {
  const parts = [glow && `weapon-glow-${glow}`, pole ? 'weapon-shaft' : undefined, `weapon-${name}`];
  return turn(lean, stack(parts, dye));
}

const soul = (name: string, { piece = name, hues = 0, richness, charge, scale = 0.9, dye }: Soul) =>
  stack(['soul-flame'], dye) +
  at(0, 10, 0.9, turnHues(stack([piece], dye), hues, richness)) +
  (charge ? at(74, 84, scale, stack([charge])) : '');

const MACHINES = {
  'repeating-crossbow': 0,
  'wooden-ox': 0,
  'thunder-cart': 1,
  'siege-tower': 0,
  'siege-ram': 0,
  'siege-ladder': 0,
  'great-crossbow': 1,
  'tower-ship': 1,
  'south-chariot': 0,
  'sky-lantern': 0,
};
/** Of machines whose cell has the colour of wood. */
const DARK_WOOD: Dyes = { wood: '#7d6a80', wood2: '#574a62', wood3: '#c9bccb', trim: '#9fe0c4' };

const machine = (name: string, isDark: number) => stack([`machine-${name}`], isDark ? DARK_WOOD : undefined);

const person = (one: Badge): Looks => ({ icon: () => badge(one), large: () => armed(one) });

/** Looks by the names of things. */
function looks<T>(list: Record<string, T>, look: (name: string, one: T) => Looks): [string, Looks][] {
  return Object.entries(list).map(([name, one]) => [name, look(name, one)]);
}

const all: Record<string, Looks> = Object.fromEntries([
  ...looks(mounts as Record<string, Mount>, (_, one) => ({
    icon: () => mountHead(one),
    large: () => mountFigure(one),
  })),
  ...looks(weapons as Record<string, Weapon>, (name, one) => ({
    large: () => weapon(name, one),
    upright: () => weapon(name, { ...one, turn: 0 }),
  })),
  ...looks(souls as Record<string, Soul>, (name, one) => ({ icon: () => soul(name, one) })),
  ...looks(MACHINES, (name, isDark) => ({ icon: () => machine(name, isDark) })),
  ...looks(advisers as Record<string, Omit<Badge, 'badge'>>, (_, one) =>
    person({ ...one, badge: 'scholar', cape: false, scarf: false }),
  ),
  ...looks(troops, (_, one) => person(one)),
]);

const TRIGRAM = /^trigram-(1[0-2]|[1-9])-([1-4])-([1-3])$/;

function markup(name: string, look: keyof Looks): string | undefined {
  const [, ...numbers] = TRIGRAM.exec(name) ?? [];
  if (numbers.length) return trigram(...(numbers.map(Number) as [number, number, number]));
  if (!Object.hasOwn(all, name)) return undefined;
  return (all[name][look] ?? all[name].icon)?.();
}

/** Free around a picture, as a part of its side. */
const AIR = 1 / 16;

const drawn = new Map<string, string>();

/** A mount, soul, trigram, troop, adviser, machine or famous weapon in a square, filling it. */
export function thing(name: string, look: keyof Looks, size: number): string | undefined {
  const key = `${name} ${look} ${size}`;
  const svg = drawn.get(key) ?? square(markup(name, look), size);
  if (svg) drawn.set(key, svg);
  return svg;
}

function square(drawing: string | undefined, size: number): string | undefined {
  if (!drawing) return undefined;
  const { x, y, width, height } = shownBox(drawing);
  const side = Math.max(width, height) / (1 - 2 * AIR);
  const window = [x - (side - width) / 2, y - (side - height) / 2, side, side];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="${window.join(' ')}">${drawing}</svg>`;
}

/** Of a troop's card: its size, its foot, and the room for who stands on it. */
const CARD = { width: 160, height: 248, foot: 50, room: { width: 150, height: 186 } };

/** A troop on its card, as large as there is room. */
export function onCard(name: string): string | undefined {
  const drawing = markup(name, 'large');
  if (!drawing) return undefined;
  const { x, y, width, height } = shownBox(drawing);
  const scale = Math.min(CARD.room.width / width, CARD.room.height / height);
  const size = [CARD.width / scale, CARD.height / scale];
  const corner = [x + (width - size[0]) / 2, y + height - (CARD.height - CARD.foot) / scale];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${CARD.width}" height="${CARD.height}" viewBox="${[...corner, ...size].join(' ')}">${drawing}</svg>`;
}

/** The names of all things that are drawn here and listed; trigrams follow from their numbers. */
export const thingNames = Object.keys(all);
