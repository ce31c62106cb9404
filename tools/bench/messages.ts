import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';

// the client finds its reducers with Vite's help
await runnerImport(fileURLToPath(new URL('page/messages.ts', import.meta.url)));
