import { afterAll, vi } from 'vitest';

// Workers are shared between files (isolate: false): each file starts with modules, mocks, a clock and a phone of its own.
vi.resetModules();
// What a file is still loading at its end would count as loaded for the next one.
afterAll(() => vi.dynamicImportSettled());
vi.useRealTimers();
vi.unstubAllGlobals();
vi.unstubAllEnvs();
globalThis.localStorage?.clear();
