import { availableParallelism } from 'node:os';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['e2e/**/*.test.ts'],
    environment: 'node',
    // Every step has a limit of its own. A whole road may take long on a busy machine.
    testTimeout: 300_000,
    hookTimeout: 60_000,
    // Each has a browser beside it, and together they keep three cores busy.
    maxWorkers: Math.max(1, Math.round(availableParallelism() / 3)),
    // Tests that run beside each other in one file share its thread, and the time that each of them has.
    maxConcurrency: 2,
    // Real pages against real clocks: on a busy machine everything comes later, and it comes all the same.
    expect: { poll: { timeout: 15_000 } },
  },
});
