import type { Dyes } from '../dye';
import { figure, type Hero } from '../figures/figure';
import type { Weapon } from '../figures/poses';
import { type Mount, mountFigure, mountHead } from './mount';
import { at, stack } from './parts';

/** Somebody in a medallion with what he holds before its rim. */
export interface Badge extends Hero {
  /** Part of the medallion's name. */
  badge: string;
  /** A part such as wpn-fan or off-tower. */
  held: string;
  /** Where it is: x, y, lean, scale. */
  hold?: number[];
  rim?: Dyes;
  mount?: Mount;
}

const SHIELD_HOLD = [30, 34, 8, 0.26];
const HAND_HOLD = [-38, 30, -14, 0.27];

/** The middle of what is held, in the space of the parts. */
function middleOf(held: string): [number, number] {
  if (held.startsWith('off')) return [-92, 130];
  if (held === 'wpn-bow') return [90, 124];
  return /spear|glaive/.test(held) ? [98, 247] : [98, 180];
}

function item({ held, hold, dye }: Badge): string {
  const [x, y, lean, scale] = hold ?? (held.startsWith('off') ? SHIELD_HOLD : HAND_HOLD);
  const place = `translate(${x} ${y}) rotate(${lean}) scale(${scale}) translate(${middleOf(held).join(' ')})`;
  return `<g transform="${place}">${stack([`fig-${held}`], dye)}</g>`;
}

/** Down to the chest, the head above the rim; riders behind the head of their horse. */
export function badge(person: Badge): string {
  const { badge: shape, rim, mount } = person;
  const bust = figure({ ...person, weapon: undefined, off: undefined }, 'idle', 0, { shadow: false });
  const inside = mount ? at(-15, 101, 0.34, bust) : at(2, 108, 0.345, bust);
  return (
    stack([`badge-${shape}-back`], rim) +
    `<g clip-path="url(#badge-${shape}-clip)">${inside}</g>` +
    stack([`badge-${shape}-front`], rim) +
    item(person) +
    (mount ? at(9, 117, 0.24, mountHead(mount)) : '')
  );
}

/** The whole person, armed, on the mount if there is one. */
export function armed(person: Badge): string {
  const { held, mount } = person;
  const [kind, name] = held.split('-');
  const hero: Hero = { ...person, ...(kind === 'off' ? { off: name } : { weapon: name as Weapon }) };
  if (!mount) return figure(hero, 'idle', 0, { shadow: false });
  return mountFigure({ cloth: 'plain', ...mount, wear: ['saddle', ...(mount.wear ?? [])] }, hero);
}
