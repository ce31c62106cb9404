import type { FrameSheet } from '../../../content/schema/animation';
import { pictureOf } from '../../../content/schema/figures';
import type { Picture } from '../../engine';
import { BaseAnimData, type Files } from './anim_data';
import { type Clip, readClips } from './clip';

/** The clips of a frame sheet. */
export class JsonAnim extends BaseAnimData<Clip[]> {
  protected async make(path: string, files: Files): Promise<Clip[]> {
    const [picture, sheet] = await Promise.all([
      files.load<Picture>(`${RES_SERVER}${pictureOf(path)}.png`),
      files.load<FrameSheet>(`${RES_SERVER}${path}.json`),
    ]);
    return readClips(sheet, picture);
  }
}
