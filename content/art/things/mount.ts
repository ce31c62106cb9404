import type { Dyes } from '../dye';
import { type Hero, rider } from '../figures/figure';
import { at, stack, turn } from './parts';

/** Which parts a mount has: `mane: 'flow'` stands for mount-mane-flow.svg. */
export interface Mount {
  name?: string;
  pose?: 'trot' | 'leap';
  mane: string;
  tail?: string;
  marks?: string[];
  cloth?: string;
  harness?: string;
  /** Bridle, saddle, armour and what grows on its head. */
  wear?: string[];
  aura?: string;
  dye?: Dyes;
}

/** Marks that lie on the face. */
const FACIAL = ['tear', 'blaze'];
/** Of the hip of whoever rides it. */
const SADDLE = [-44, -176] as const;
/** A leaping mount rises about its hind legs. */
const LEAP = -10;
const HAUNCH = [-100, 0] as const;

const mark = (name: string) => `mount-mark-${name}`;

function head({ mane, wear = [] }: Mount) {
  const worn = (name: string) => wear.includes(name) && `mount-${name}`;
  return [
    'mount-ear-back',
    worn('bard-face'),
    'mount-face',
    ...['bard-neck', 'beard', 'whiskers', 'bridle', 'horns'].map(worn),
    `mount-mane-${mane}`,
    'mount-ear',
    `mount-mane-${mane}-front`,
    wear.includes('bard-face') && 'mount-bard-face-front',
  ];
}

/** Head and neck. */
export function mountHead(mount: Mount): string {
  const marks = (mount.marks ?? []).filter(name => FACIAL.includes(name)).map(mark);
  return stack(['mount-bust', ...marks, 'mount-collar', ...head(mount)], mount.dye);
}

/** The whole mount with its hooves at (0, 0), alone or with somebody in the saddle. */
export function mountFigure(mount: Mount, hero?: Hero): string {
  const { pose = 'trot', tail = 'flow', marks = [], cloth, harness, wear = [], aura, dye } = mount;
  const parts = [
    `mount-tail-${tail}`,
    `mount-${pose}`,
    ...marks.map(mark),
    cloth && `mount-cloth-${cloth}`,
    ...['bard-body', 'plume'].map(name => wear.includes(name) && `mount-${name}`),
    harness && `mount-harness-${harness}`,
    wear.includes('saddle') && 'mount-saddle',
    ...head(mount),
  ];
  const body = stack(parts, dye) + (hero ? at(...SADDLE, 1, rider(hero)) : '');
  return stack([aura && `aura-${aura}`], dye) + (pose === 'leap' ? turn(LEAP, body, ...HAUNCH) : body);
}
