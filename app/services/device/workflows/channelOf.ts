import { buffers, eventChannel } from 'redux-saga';

/** What a listener hears, for workflows: in order, and kept until it is taken. */
export const channelOf = <T extends object | string>(
  listen: (listener: (event: T) => void) => () => void,
) => eventChannel<T>(listen, buffers.expanding());
