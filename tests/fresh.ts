import { vi } from 'vitest';

// Workers are shared between files (isolate: false): each file starts with modules and mocks of its own.
vi.resetModules();
