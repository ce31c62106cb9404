import type { RequestListener, Server } from 'node:http';
import { createServer } from 'vite';
import { buildAtlas } from './art/atlas';
import { buildContent } from './content';

/** Serves the page from its sources; what changes there shows at once. */
export async function hotPage(server: Server): Promise<RequestListener> {
  await buildContent();
  await buildAtlas();
  const vite = await createServer({ server: { middlewareMode: true, ws: { server } } });
  return vite.middlewares;
}
