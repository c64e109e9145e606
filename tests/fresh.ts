import { vi } from 'vitest';

// Workers are shared between files (isolate: false): each file starts with modules, mocks and a phone of its own.
vi.resetModules();
globalThis.localStorage?.clear();
