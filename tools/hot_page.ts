import type { RequestListener, Server } from 'node:http';
import { createServer } from 'vite';
import { buildParts } from './build';

/** The page comes from the project's folder, and so would what the world remembers of accounts. */
const SECRET = ['**/.data/**', '**/.git/**', '.env', '.env.*'];

/** Serves the page from its sources; what changes there shows at once. */
export async function hotPage(server: Server): Promise<RequestListener> {
  await buildParts();
  const vite = await createServer({ server: { middlewareMode: true, ws: { server }, fs: { deny: SECRET } } });
  return vite.middlewares;
}
