import type { RequestListener, Server } from 'node:http';
import { createServer } from 'vite';
import { buildContent } from './content';
import { buildFonts } from './fonts/fonts';

/** Serves the page from its sources; what changes there shows at once. */
export async function hotPage(server: Server): Promise<RequestListener> {
  await Promise.all([buildContent(), buildFonts()]);
  const vite = await createServer({ server: { middlewareMode: true, ws: { server } } });
  return vite.middlewares;
}
