import { defineConfig } from 'vite';

/** The system that a view belongs to. What only helps to build views is not for players. */
const SYSTEM = /src\/view\/(?!dev\/)(\w+)\/(?!.*\/samples\.ts)/;

export default defineConfig({
  resolve: { tsconfigPaths: true },
  build: {
    target: 'es2022',
    // Fonts come in pieces of which a page needs few: none may travel inside the style sheet.
    assetsInlineLimit: 0,
    // the game's own code, in one file
    chunkSizeWarningLimit: 1000,
    rolldownOptions: {
      // The entry's list of all views also names those that always load.
      checks: { ineffectiveDynamicImport: false },
      output: {
        // Views, components and tables find classes by their name at run time.
        keepNames: true,
        // What always loads comes in few files. Only the entry knows all views, and nobody imports the entry: a change
        // in a view leaves the names of the other files as they are.
        codeSplitting: {
          groups: [
            { name: 'pixi', test: /node_modules\/pixi\.js/, tags: ['$initial'], priority: 2 },
            { name: 'engine', test: /src\/engine\//, tags: ['$initial'], priority: 1 },
            { name: 'game', test: /src\/(?!main\.ts|view\/prefabs\.ts)/, tags: ['$initial'] },
            // all views of a system come at once, and what they share as well
            { name: 'kit', test: /src\/(?!main\.ts|view\/(?!common\/))/ },
            { debugName: 'system', name: path => SYSTEM.exec(path)?.[1] ?? null },
          ],
        },
      },
    },
  },
});
