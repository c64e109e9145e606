import { cleanup, configure, getConfig } from '@testing-library/react';
import { unstable_LowPriority, unstable_scheduleCallback } from 'scheduler';
import { afterEach, vi } from 'vitest';
import { patience } from './patience';

afterEach(cleanup);

// A button looks ready a moment before an effect has it listen: who has waited for it presses after that.
const { asyncWrapper } = getConfig();
const effectsHaveRun = () =>
  new Promise<void>((resolve) => unstable_scheduleCallback(unstable_LowPriority, () => resolve()));
configure({
  asyncUtilTimeout: patience,
  asyncWrapper: (wait) =>
    asyncWrapper(async () => {
      const found = await wait();
      await effectsHaveRun();
      return found;
    }),
});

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
