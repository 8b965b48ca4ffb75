import { configDefaults, defineConfig } from 'vitest/config';

const endToEnd = 'tests/**/*.test.ts';

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          name: 'unit',
          exclude: [...configDefaults.exclude, endToEnd, 'dist/**'],
          // Some derive keys or start shells, which takes long on a busy machine.
          testTimeout: 20_000,
        },
      },
      {
        test: {
          name: 'end-to-end',
          include: [endToEnd],
          globalSetup: 'scripts/build.mjs',
          // Each file starts browsers and servers of its own.
          maxWorkers: '50%',
          testTimeout: 30_000,
          hookTimeout: 60_000,
          // A busy machine takes its time; what never comes is told soon enough.
          expect: { poll: { timeout: 10_000 } },
        },
      },
    ],
  },
});
