/*
 * Gathers the parts into one object, through which the tests reach them as
 * `phone.<part>.<member>`. The entries are the modules themselves, so a cell reached here is the
 * same one that the screens import directly from `parts`, and a change made on either side is seen
 * on the other. `flags` is the exception: its exports are copied into a new object to add `sets`,
 * though the cells and functions in it are still the shared ones. Importing this also runs each
 * part, including the listeners that some set up on loading. A new part needs both an import and
 * an entry.
 */
import { flagSets } from './flagSets';
import * as accessibility from './parts/accessibility';
import * as alert from './parts/alert';
import * as applePay from './parts/applePay';
import * as appState from './parts/appState';
import * as attribution from './parts/attribution';
import * as back from './parts/back';
import * as bankLinking from './parts/bankLinking';
import * as biometrics from './parts/biometrics';
import * as cameraPermission from './parts/cameraPermission';
import * as cardScanner from './parts/cardScanner';
import * as cardWallet from './parts/cardWallet';
import * as clipboard from './parts/clipboard';
import * as clock from './parts/clock';
import * as cookies from './parts/cookies';
import * as device from './parts/device';
import * as deviceFacts from './parts/deviceFacts';
import * as deviceProfiling from './parts/deviceProfiling';
import * as display from './parts/display';
import * as documentCapture from './parts/documentCapture';
import * as documents from './parts/documents';
import * as dynamicLinks from './parts/dynamicLinks';
import * as flags from './parts/flags';
import * as geolocation from './parts/geolocation';
import * as helpDesk from './parts/helpDesk';
import * as host from './parts/host';
import * as hostUrls from './parts/hostUrls';
import * as keyboard from './parts/keyboard';
import * as keychain from './parts/keychain';
import * as keystore from './parts/keystore';
import * as links from './parts/links';
import * as network from './parts/network';
import * as photoLibrary from './parts/photoLibrary';
import * as presses from './parts/presses';
import * as pushMessaging from './parts/pushMessaging';
import * as qrCamera from './parts/qrCamera';
import * as reports from './parts/reports';
import * as scrolling from './parts/scrolling';
import * as share from './parts/share';
import * as statusBar from './parts/statusBar';
import * as storage from './parts/storage';
import * as updates from './parts/updates';
import * as vibration from './parts/vibration';
import * as wallet from './parts/wallet';
import * as webView from './parts/webView';

/** The simulated phone: one module for each thing that only a phone can do. */
export const phone = {
  accessibility,
  alert,
  applePay,
  appState,
  attribution,
  back,
  bankLinking,
  biometrics,
  cameraPermission,
  cardScanner,
  cardWallet,
  clipboard,
  clock,
  cookies,
  device,
  deviceFacts,
  deviceProfiling,
  documents,
  documentCapture,
  display,
  dynamicLinks,
  flags: { ...flags, sets: flagSets },
  geolocation,
  helpDesk,
  host,
  hostUrls,
  keyboard,
  keychain,
  keystore,
  links,
  network,
  photoLibrary,
  presses,
  pushMessaging,
  qrCamera,
  reports,
  scrolling,
  share,
  statusBar,
  storage,
  updates,
  vibration,
  webView,
  wallet,
};

/**
 * Derived from the object, so a part that is added, or an export whose type changes, shows up here
 * with no second list to keep in step.
 */
export type Phone = typeof phone;
