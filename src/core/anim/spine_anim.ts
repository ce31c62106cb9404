import type { SkeletonFile } from '../../../content/schema/animation';
import { type Picture, SpriteFrame } from '../../engine';
import { PICTURE_SCALE } from '../pictures/scale';
import { BaseAnimData, type Files } from './anim_data';

/** A skeleton with its pictures by name, shared by all who show it. */
export interface SkeletonData {
  readonly file: SkeletonFile;
  readonly pictures: ReadonlyMap<string, SpriteFrame>;
}

export class SpineAnim extends BaseAnimData<SkeletonData> {
  protected async make(path: string, files: Files): Promise<SkeletonData> {
    const base = `${RES_SERVER + path}/`;
    const page = async (name: string) => [name, await files.load<Picture>(base + name)] as const;
    const [first, file] = await Promise.all([page('skeleton.png'), files.load<SkeletonFile>(`${base}skeleton.json`)]);
    const more = Array.from({ length: (file.p ?? 1) - 1 }, (_, i) => page(`skeleton${i + 2}.png`));
    return { file, pictures: cut(file.z, new Map([first, ...(await Promise.all(more))])) };
  }
}

/** Finds the pictures on the pages, as the text beside them tells. */
function cut(text: string, pages: ReadonlyMap<string, Picture>): Map<string, SpriteFrame> {
  const pictures = new Map<string, SpriteFrame>();
  let page: Picture | undefined;
  for (const line of text.split('\n')) {
    const [name, ...numbers] = line.trim().split(' ');
    if (!numbers.length) {
      page = pages.get(name);
      continue;
    }
    const [x, y, width, height] = numbers.map(Number);
    if (page) pictures.set(name, new SpriteFrame(page, { x, y, width, height }, PICTURE_SCALE, null, name));
  }
  return pictures;
}
