import { build } from 'vite';
import { buildAtlas } from './art/atlas';
import { buildContent } from './content';

await buildContent();
await buildAtlas();
await build({ logLevel: 'warn' });
