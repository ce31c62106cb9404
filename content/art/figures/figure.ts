// Puts figures together from the fig-*.svg parts. All parts share one drawing space:
// feet at (0, 0), facing right, about 480 high. A figure is a stack of parts; a pose turns some of them about a joint.
import { type Dyes, dye } from '../dye';
import { inside, piece } from '../kit';
import { type Clip, type Pose, posesOf, WEAPONS, type Weapon } from './poses';

/** Which parts a hero wears: `face: 'calm'` stands for fig-face-calm.svg. */
export interface Hero {
  name: string;
  face?: string;
  body?: string;
  /** Sleeves, when they differ from the body's. */
  arm?: string;
  hair?: string;
  beard?: string;
  helm?: string;
  weapon?: Weapon;
  /** What the far hand holds. */
  off?: string;
  /** False for none, or the name of one that is not plain. */
  cape?: boolean | string;
  scarf?: boolean;
  flags?: boolean;
  /** Stands on four legs and has no more than `face` and `body`. */
  beast?: boolean;
  /** In place of parts: a drawing whose groups turn about these points. */
  drawing?: string;
  joints?: Record<string, number[]>;
  dye?: Dyes;
}

const JOINTS = {
  haunch: [-80, -100],
  shoulder: [55, -104],
  nape: [60, -190],
  hip: [-24, -96],
  waist: [0, -100],
  neck: [4, -224],
  near: [-52, -200],
  far: [48, -200],
  hand: [-98, -124],
};
const SHADOW = '<ellipse cx="-6" cy="2" rx="104" ry="20" fill="#192041" opacity=".28"/>';

const part = (name: string) => inside(piece(`fig-${name}`));

function turn(angle: number | undefined, joint: keyof typeof JOINTS, svg: string): string {
  return angle ? `<g transform="rotate(${angle} ${JOINTS[joint].join(' ')})">${svg}</g>` : svg;
}

function move(svg: string, x = 0, y = 0): string {
  return x || y ? `<g transform="translate(${x} ${y})">${svg}</g>` : svg;
}

/** One frame of a hero as SVG markup. */
export function figure(hero: Hero, clip: Clip = 'idle', frame = 0, { shadow = true } = {}): string {
  const pose = posesOf(clip, hero.beast || hero.drawing ? 'claws' : hero.weapon)[frame];
  if (hero.drawing) return giant(hero, pose);
  return (shadow ? SHADOW : '') + (hero.beast ? beast(hero, pose, clip === 'idle') : human(hero, pose));
}

/** A hero in the saddle, whose hip is where it would be on foot. */
export const rider = (hero: Hero): string => human(hero, {}, true);

function human(hero: Hero, pose: Pose, seated = false): string {
  const put = (...names: (string | false | undefined)[]) =>
    names
      .filter(name => !!name && !!part(name))
      .map(name => dye(part(name as string), hero.dye))
      .join('');
  const arm = hero.arm ?? hero.body;
  const face = `face-${hero.face}`;
  const worn = [
    hero.beard && `beard-${hero.beard}`,
    hero.hair && `hair-${hero.hair}`,
    hero.helm && `helm-${hero.helm}`,
  ];

  const cape = hero.cape === false ? '' : put(typeof hero.cape === 'string' ? `cape-${hero.cape}` : 'cape');
  const back =
    put(hero.flags && 'flags') +
    (cape && `<g transform="translate(0 -210) skewX(${-(pose.cape ?? 0)}) translate(0 210)">${cape}</g>`) +
    turn(pose.head, 'neck', put(...worn.map(name => name && `${name}-back`))) +
    turn(pose.far, 'far', put(hero.off && `off-${hero.off}`, `arm-far-${arm}`));
  const legs = seated
    ? put('leg-ride')
    : move(turn(pose.legFar, 'hip', put('leg')), 34, -3) + turn(pose.legNear, 'hip', put('leg'));
  const rest = hero.weapon ? WEAPONS[hero.weapon].rest : 0;
  const weapon =
    turn((pose.weapon ?? rest) - (pose.arm ?? 0), 'hand', put(hero.weapon && `wpn-${hero.weapon}`)) +
    (pose.arrow ? turn(-(pose.arm ?? 0), 'hand', put('arrow')) : '');
  const front =
    put(`body-${hero.body}`, hero.scarf !== false && 'scarf') +
    turn(pose.head, 'neck', put(face, pose.ko && 'ko', ...worn)) +
    move(turn(pose.arm, 'near', weapon + put(`arm-${arm}`)), pose.reach);

  // a standing figure keeps its feet on the ground
  const { x = 0, y = 0, lean, fall } = pose;
  const body = (svg: string) => (fall ? turn(lean, 'waist', svg) : move(turn(lean, 'waist', svg), x, y));
  const all = body(back) + move(legs, fall ? 0 : x) + body(front);
  return fall ? `<g transform="translate(${x} ${y}) rotate(${fall})">${all}</g>` : all;
}

/** How a giant's groups turn with a pose: as far as small ones would, it would come apart. */
const GIANT: Record<string, (pose: Pose) => number> = {
  head: ({ head = 0, lean = 0 }) => head / 2 - lean / 3,
  trunk: ({ lean = 0 }) => 1.5 * lean,
  ear: ({ head = 0 }) => head,
  tail: ({ legNear = 0 }) => legNear / 4,
  arm: ({ legNear = 0 }) => legNear,
  'arm-far': ({ legFar = 0 }) => legFar / 2,
};

/** Stands where it is, however hard it is hit. */
function giant({ drawing = '', joints = {} }: Hero, pose: Pose): string {
  const svg = inside(piece(drawing)).replace(/<g id="([\w-]+)">/g, (group, id: string) => {
    const angle = joints[id] && GIANT[id]?.(pose);
    return angle ? `<g transform="rotate(${angle.toFixed(1)} ${joints[id].join(' ')})">` : group;
  });
  return move(turn((pose.lean ?? 0) / 3 + (pose.ko && pose.y ? 4 : 0), 'waist', svg), pose.x);
}

/** On four legs. One that only breathes keeps its paws on the ground. */
function beast({ body, face, dye: colours }: Hero, pose: Pose, breathing: boolean): string {
  const put = (name: string) => dye(part(name), colours);
  const leg = put('leg-beast');
  const pair = (front?: number, hind?: number) =>
    move(turn(hind, 'shoulder', leg), -130) + turn(front, 'shoulder', leg);
  const head = put(`face-${face}`) + (pose.ko ? put(`ko-${face}`) : '');
  const upper = turn(pose.lean, 'haunch', put(`body-${body}`) + turn(pose.head, 'nape', head));
  const legs = breathing ? 0 : pose.y;
  return (
    move(pair(pose.legFar, pose.legNear), (pose.x ?? 0) + 26, legs) +
    move(pair(pose.legNear, pose.legFar), pose.x, legs) +
    move(upper, pose.x, pose.y) +
    (pose.claws ? put('wpn-claws') : '')
  );
}
