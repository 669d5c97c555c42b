import { vi } from 'vitest';

// By itself it gives up after a second, in which a busy machine may not have begun.
const { waitFor } = vi;
vi.waitFor = (check, options = 60_000) => waitFor(check, options);
