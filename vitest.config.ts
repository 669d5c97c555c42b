import { defineConfig } from 'vitest/config';
import { learnt } from './scripts/learnt.ts';
import { lineIcons } from './scripts/lineIcons.ts';
import { pictures } from './scripts/pictures.ts';

const plugins = [lineIcons(), pictures(), learnt()];

export default defineConfig({
  test: {
    projects: [
      {
        plugins,
        test: {
          name: 'unit',
          include: ['src/**/*.test.{ts,tsx}'],
          env: { TZ: 'Africa/Cairo' },
          restoreMocks: true,
          setupFiles: ['tests/patience.ts'],
          testTimeout: 180_000,
          hookTimeout: 180_000,
        },
      },
      {
        plugins,
        test: {
          name: 'browser',
          include: ['tests/**/*.test.ts'],
          globalSetup: ['tests/browser.setup.ts'],
          // A busy machine may miss a moment once. What is broken fails again.
          retry: 1,
          testTimeout: 180_000,
          hookTimeout: 180_000,
          expect: { poll: { timeout: 30_000 } },
        },
      },
    ],
  },
});
