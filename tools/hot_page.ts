import type { RequestListener, Server } from 'node:http';
import { createServer } from 'vite';
import { buildContent } from './content';

/** Serves the page from its sources; what changes there shows at once. */
export async function hotPage(server: Server): Promise<RequestListener> {
  await buildContent();
  const vite = await createServer({ server: { middlewareMode: true, ws: { server } } });
  return vite.middlewares;
}
