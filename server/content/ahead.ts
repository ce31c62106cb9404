// Draws what takes long before anybody asks for it: a process of its own, which only gets the time that nobody else wants.
import { constants, setPriority } from 'node:os';
import { finishDrafts } from '../../content/art/drafts';
import { largest } from '../../content/art/recipes';
import { PIXELS_PER_UNIT } from '../../content/art/render';
import { isLarge, PHONE_SCALE } from '../../content/schema/phone_scale';
import { picture } from './art';

setPriority(constants.priority.PRIORITY_LOW);
process.once('disconnect', () => process.exit());
for (const path of largest) {
  if (isLarge(path)) await picture(path, PHONE_SCALE);
  await picture(path, PIXELS_PER_UNIT);
}
await finishDrafts();
process.exit();
