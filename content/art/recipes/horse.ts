import { view } from '../kit';
import { type Mount, mountFigure } from '../things/mount';
import mounts from '../things/mounts.json';
import type { Folder } from './folder';

/** Room for any of them, also on its hind legs, in the space of the parts. */
const WINDOW: [number, number, number, number] = [-332, -525, 664, 551];
const SCALE = 0.5;
const TACK = /^(bridle|saddle|plume|bard-\w+)$/;
const LEAPING = /-leap$/;

/** A mount that nobody has tamed; "NAME-leap" rears. */
export const horse: Folder = name => {
  const own = (mounts as Record<string, Mount | undefined>)[name.replace(LEAPING, '')];
  if (!own) return undefined;
  const { cloth, harness, aura, wear = [], ...wild } = own;
  const pose = LEAPING.test(name) ? 'leap' : 'trot';
  return view(
    `<svg>${mountFigure({ ...wild, pose, wear: wear.filter(each => !TACK.test(each)) })}</svg>`,
    WINDOW,
    SCALE,
  );
};
