import { build } from 'vite';
import { buildContent } from './content';

await buildContent();
await build({ logLevel: 'warn' });
