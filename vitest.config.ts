import { defineConfig } from 'vitest/config';

// What many tests need, such as the compiled game, is made ready in `beforeAll`: that takes long on a busy machine.
const project = (name: string, more = {}) => ({
  test: {
    name,
    include: [`tests/${name}/**/*.test.ts`],
    setupFiles: ['tests/setup.ts'],
    hookTimeout: 120_000,
    ...more,
  },
});

export default defineConfig({
  test: {
    projects: [
      project('unit', { testTimeout: 30_000 }),
      project('play', { testTimeout: 120_000 }),
      project('browser', { testTimeout: 60_000, maxWorkers: 2, sequence: { groupOrder: 1 } }),
    ],
  },
});
