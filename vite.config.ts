import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: { tsconfigPaths: true },
  build: {
    target: 'es2022',
    // Fonts come in pieces of which a page needs few: none may travel inside the style sheet.
    assetsInlineLimit: 0,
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
          ],
        },
      },
    },
  },
  test: {
    include: ['{src,server,content,tools,test}/**/*.test.{ts,tsx}'],
    // many tests start a whole world, on machines that may have other work
    testTimeout: 30_000,
    hookTimeout: 60_000,
  },
});
