/*
 * Sets the app's settings and starts the services for tracking, help, fraud profiling and error
 * reports with them. The settings are stored first, so whatever starts later can read them.
 * Development builds use their own analytics key and tag manager environment, and a test build
 * gets prepared values before product analytics starts.
 */
import { isDev, isTest } from '../../base/buildSwitches';
import { isIOS } from '../../base/platformHelpers';
import { type AppSettings, setSettings } from '../../base/settings';
import { asyncValuesToSetBeforeRunningTest } from '../../devtools/asyncValuesToSetBeforeRunningTest';
import { FraudProfilingNative } from '../../platform/deviceProfiling';
import { errorReporter } from '../../platform/errorReporter';
import { setItem } from '../../platform/storage';
import { tagManager } from '../../platform/tagManager';
import { EventTracker } from '../../services/analytics/EventTracker';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { HelpCenterNative } from '../../services/helpdesk/HelpCenterNative';

/** Once, before anything is drawn. */
export function startServices(settings: AppSettings) {
  setSettings(settings);
  EventTracker.init();
  tealiumInit();
  HelpCenterNative.init(settings.zendesk);
  FraudProfilingNative.configure(settings.threatmetrix);
  errorReporter.setTag('app.region', settings.defaultRegion);
  // Has to follow `EventTracker.init` and precede `ProductAnalytics.init`, so that the fixed
  // device id is in place between the two.
  if (isTest) prepareForTest();
  ProductAnalytics.init(isDev ? settings.amplitudeDevelopmentKey : settings.amplitudeProductionKey);
}

/**
 * The data source differs by platform, the environment and the log level by build.
 */
function tealiumInit() {
  tagManager.initialize({
    account: 'tolvenar',
    profile: 'main',
    environment: isDev ? 'dev' : 'prod',
    dataSource: isIOS ? 'h4kvy9' : 'q8wmt3',
    dispatchers: ['Collect'],
    collectors: ['AppData', 'DeviceData', 'Lifecycle', 'Connectivity'],
    visitorServiceEnabled: true,
    logLevel: isDev ? 'dev' : 'prod',
  });
}

function prepareForTest() {
  for (const [key, value] of asyncValuesToSetBeforeRunningTest) setItem(key, value);
  // A fixed id makes every test run look like the same device.
  EventTracker.setDeviceId('1CC0ADEB-873E-42EB-9E5B-71083162948A');
}
