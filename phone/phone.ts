import * as accessibility from './parts/accessibility';
import * as alert from './parts/alert';
import * as appState from './parts/appState';
import * as attribution from './parts/attribution';
import * as back from './parts/back';
import * as biometrics from './parts/biometrics';
import * as clipboard from './parts/clipboard';
import * as clock from './parts/clock';
import * as cookies from './parts/cookies';
import * as device from './parts/device';
import * as deviceFacts from './parts/deviceFacts';
import * as deviceProfiling from './parts/deviceProfiling';
import * as dynamicLinks from './parts/dynamicLinks';
import * as flags from './parts/flags';
import * as helpDesk from './parts/helpDesk';
import * as host from './parts/host';
import * as hostUrls from './parts/hostUrls';
import * as keyboard from './parts/keyboard';
import * as keychain from './parts/keychain';
import * as keystore from './parts/keystore';
import * as links from './parts/links';
import * as network from './parts/network';
import * as pushMessaging from './parts/pushMessaging';
import * as reports from './parts/reports';
import * as scrolling from './parts/scrolling';
import * as statusBar from './parts/statusBar';
import * as storage from './parts/storage';
import * as updates from './parts/updates';

/** The simulated phone: one module for each thing that only a phone can do. */
export const phone = {
  accessibility,
  alert,
  appState,
  attribution,
  back,
  biometrics,
  clipboard,
  clock,
  cookies,
  device,
  deviceFacts,
  deviceProfiling,
  dynamicLinks,
  flags,
  helpDesk,
  host,
  hostUrls,
  keyboard,
  keychain,
  keystore,
  links,
  network,
  pushMessaging,
  reports,
  scrolling,
  statusBar,
  storage,
  updates,
};

export type Phone = typeof phone;
