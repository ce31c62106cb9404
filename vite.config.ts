import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: { tsconfigPaths: true },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 1000,
    // Views, components and tables find classes by their name at run time.
    rolldownOptions: { output: { keepNames: true } },
  },
  test: {
    include: ['{src,server,content,tools,test}/**/*.test.{ts,tsx}'],
  },
});
