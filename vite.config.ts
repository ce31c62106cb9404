import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: { tsconfigPaths: true },
  build: {
    target: 'es2022',
    // Fonts come in pieces of which a page needs few: none may travel inside the style sheet.
    assetsInlineLimit: 0,
    // Engine and PixiJS in one; tools/bench/first_paint.ts watches the size that counts.
    chunkSizeWarningLimit: 700,
    // Views, components and tables find classes by their name at run time.
    rolldownOptions: { output: { keepNames: true } },
  },
  test: {
    include: ['{src,server,content,tools,test}/**/*.test.{ts,tsx}'],
    // many tests start a whole world, on machines that may have other work
    testTimeout: 30_000,
    hookTimeout: 60_000,
  },
});
