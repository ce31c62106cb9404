import { readFileSync } from 'node:fs';
import { animation } from '../../content/art/recipes/animation';
import { mapFile } from '../../content/art/worlds';
import type { KitFile } from '../../content/schema/kit';
import { PHONE_SCALE } from '../../content/schema/phone_scale';
import { tunes } from '../../content/sound';
import type { Answer } from '../http/answer';
import { file } from '../http/files';
import type { Ask } from '../http/listener';
import { picture } from './art';

const MADE = 'content/made';
/** The versions in these addresses only keep caches apart: there is one content. */
const ARCHIVE = /^\/(?:H5COM|H5Res)\/[^/]+\/(?:web\/)?(\w+\.tif|config1?\.zip|importjson\.json)$/;
/** What clients with `LOCAL_DEBUG` call them. */
const DEBUG_NAMES: Record<string, string | undefined> = { 'config.zip': 'coma.tif', 'config1.zip': 'comb.tif' };
const TUNE = /^sound\/(\w+)\.tune$/;
const MAP = /^map\/(\w+)\.json$/;
const RESOURCE = /^\/res\/[^/]+\/((art|map|uibg|atlas|sound)\/.+|proto\/ProtoMap\.json)$/;

/** The content server: archives, atlases, sounds, animations, and pictures drawn when first asked for. */
export async function contentServer({ path, query }: Pick<Ask, 'path' | 'query'>): Promise<Answer | undefined> {
  const archive = ARCHIVE.exec(path);
  if (archive) return file(MADE, DEBUG_NAMES[archive[1]] ?? archive[1]);
  const [, resource, folder] = RESOURCE.exec(path) ?? [];
  const answer = resource && (await answerFor(resource, folder, query.scale));
  // the names of atlases change with what is on them
  return answer ? { ...answer, lasting: folder === 'atlas' || (!!query.v && query.v === version()) } : undefined;
}

async function answerFor(path: string, folder: string | undefined, asked?: string): Promise<Answer | undefined> {
  if (folder === 'atlas') return file(MADE, path);
  if (!folder) return file(MADE, 'ProtoMap.json');
  if (folder === 'sound') {
    const [, tune] = TUNE.exec(path) ?? [];
    return tune && Object.hasOwn(tunes, tune) ? json(tunes[tune]) : undefined;
  }
  const [, map] = MAP.exec(path) ?? [];
  if (map) return json(mapFile(map));
  if (path.endsWith('.json')) return json(animation(path.slice(0, -'.json'.length)));
  const scale = asked === `${PHONE_SCALE}` ? PHONE_SCALE : undefined;
  // addresses keep the endings by which the client has always asked
  return { type: 'image/webp', body: await picture(path.replace(/\.(png|jpg)$/, ''), scale) };
}

const json = (content: unknown): Answer | undefined =>
  content ? { type: 'application/json', body: JSON.stringify(content) } : undefined;

let current: string | undefined;

/** Of all that is drawn and composed, as the build found it. */
function version(): string {
  current ??= (JSON.parse(readFileSync(`${MADE}/kit.json`, 'utf8')) as KitFile).version;
  return current;
}
