import { vi } from 'vitest';

// Workers are shared between files (isolate: false): each file starts with modules, mocks, a clock and a phone of its own.
vi.resetModules();
vi.useRealTimers();
vi.unstubAllGlobals();
vi.unstubAllEnvs();
globalThis.localStorage?.clear();
