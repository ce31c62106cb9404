import { animation } from '../../content/art/recipes/animation';
import { tunes } from '../../content/sound';
import type { Answer } from '../http/answer';
import { file } from '../http/files';
import type { Ask } from '../http/listener';
import { picture } from './art';

const MADE = 'content/made';
/** The versions in these addresses only keep caches apart: there is one content. */
const ARCHIVE = /^\/(?:H5COM|H5Res)\/[^/]+\/(?:web\/)?(\w+\.tif|importjson\.json)$/;
const SOUND = /^\/res\/[^/]+\/sound\/(\w+)\.tune$/;
const RESOURCE = /^\/res\/[^/]+\/((art|map|atlas)\/.+)$/;

/** The content server: archives, atlases, sounds, animations, and pictures drawn when first asked for. */
export async function contentServer({ path }: Ask): Promise<Answer | undefined> {
  const archive = ARCHIVE.exec(path);
  if (archive) return file(MADE, archive[1]);
  const [, sound] = SOUND.exec(path) ?? [];
  if (sound && Object.hasOwn(tunes, sound)) return { type: 'application/json', body: JSON.stringify(tunes[sound]) };
  const [, resource, kind] = RESOURCE.exec(path) ?? [];
  if (kind === 'atlas') return file(MADE, resource);
  if (resource?.endsWith('.json')) {
    const file = animation(resource.slice(0, -'.json'.length));
    return file && { type: 'application/json', body: JSON.stringify(file) };
  }
  if (kind) return { type: 'image/png', body: await picture(resource.replace(/\.png$/, '')) };
}
