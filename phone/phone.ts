import * as alert from './parts/alert';
import * as appState from './parts/appState';
import * as back from './parts/back';
import * as clock from './parts/clock';
import * as device from './parts/device';
import * as host from './parts/host';
import * as links from './parts/links';
import * as network from './parts/network';
import * as reports from './parts/reports';
import * as storage from './parts/storage';

/** The simulated phone: one module for each thing that only a phone can do. */
export const phone = {
  alert,
  appState,
  back,
  clock,
  device,
  host,
  links,
  network,
  reports,
  storage,
};

export type Phone = typeof phone;
