import { view } from '../kit';
import { type Mount, mountFigure } from '../things/mount';
import mounts from '../things/mounts.json';
import type { Folder } from './folder';

/** Room for any of them, also on its hind legs, in the space of the parts. */
const WINDOW: [number, number, number, number] = [-332, -525, 664, 551];
const SCALE = 0.5;
const TACK = /^(bridle|saddle|plume|bard-\w+)$/;
const NAME = /^(.+?)(-leap|-saddled)?$/;

/** A mount that nobody has tamed. "NAME-leap" rears, "NAME-saddled" is ready for a ride. */
export const horse: Folder = name => {
  const [, model, look] = NAME.exec(name) ?? [];
  if (!Object.hasOwn(mounts, model)) return undefined;
  const mount = (mounts as Record<string, Mount>)[model];
  const shown = look === '-saddled' ? mount : wild(mount);
  return view(`<svg>${mountFigure({ ...shown, pose: look === '-leap' ? 'leap' : 'trot' })}</svg>`, WINDOW, SCALE);
};

function wild({ cloth, harness, aura, wear = [], ...mount }: Mount): Mount {
  return { ...mount, wear: wear.filter(each => !TACK.test(each)) };
}
