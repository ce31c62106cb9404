import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: { tsconfigPaths: true },
  test: {
    projects: [
      { extends: true, test: { name: 'server', include: ['server/**/*.test.ts'], setupFiles: 'test/still_time.ts' } },
      { extends: true, test: { name: 'client', include: ['{src,content,tools,test}/**/*.test.{ts,tsx}'] } },
    ],
    globalSetup: 'test/ready.ts',
    // many tests play in real time with a world of their own, on machines that may have other work
    maxWorkers: '50%',
    testTimeout: 120_000,
    hookTimeout: 120_000,
    // what a client says matters where a test fails
    silent: 'passed-only',
  },
});
