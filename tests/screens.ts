import { cleanup, configure } from '@testing-library/react';
import { afterEach, vi } from 'vitest';
import { patience } from './patience';

afterEach(cleanup);
configure({ asyncUtilTimeout: patience });

// Touches are heard once for each window, by the copy of react-native-web that drew first: let this file's copy listen.
Reflect.deleteProperty(window, '__reactResponderSystemActive');

// What jsdom lacks: sizes never change there, and there is no canvas.
globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
vi.mock('lottie-web/build/player/lottie_light', () => ({
  default: { loadAnimation: () => ({ destroy() {} }) },
}));
