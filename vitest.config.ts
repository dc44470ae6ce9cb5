import { defineConfig } from 'vitest/config';

// Only what hangs should reach these limits: on a busy machine everything takes many times as long. No file has its own.
const limits = { testTimeout: 300_000, hookTimeout: 300_000, expect: { poll: { timeout: 80_000 } } };

const project = (name: string, more = {}) => ({
  test: {
    name,
    include: [`tests/${name}/**/*.test.ts`],
    setupFiles: ['tests/setup.ts'],
    ...limits,
    ...more,
  },
});

export default defineConfig({
  test: {
    projects: [project('unit'), project('play'), project('browser', { maxWorkers: 2, sequence: { groupOrder: 1 } })],
  },
});
