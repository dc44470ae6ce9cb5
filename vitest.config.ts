import { defineConfig } from 'vitest/config';

const project = (name: string, more = {}) => ({
  test: { name, include: [`tests/${name}/**/*.test.ts`], setupFiles: ['tests/setup.ts'], ...more },
});

export default defineConfig({
  test: {
    projects: [
      project('unit', { testTimeout: 30_000 }),
      project('play', { testTimeout: 120_000 }),
      project('browser', { testTimeout: 60_000, hookTimeout: 120_000, maxWorkers: 2, sequence: { groupOrder: 1 } }),
    ],
  },
});
