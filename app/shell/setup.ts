import { LogBox } from 'react-native';
import { errorReporterDsn, isDev, isTest } from '../base/buildSwitches';
import { withStoryBook } from '../devtools/withStoryBook';
import { errorReporter } from '../platform/errorReporter';
import { withUpdates } from '../platform/updates';
import { startTrace, TraceNames, traceFetch } from '../services/reporting/traces';
import { themeSetup } from '../ui/theme/theme';
import { AppRoot } from './AppRoot';
import { isExpectedError } from './launch/isExpectedError';

/** Runs when the host asks for the app, and gives it the root component. */
export function setup() {
  startTrace({ name: TraceNames.APP_LOADING }); // ends when a consumer is signed in
  errorReporter.init({
    dsn: errorReporterDsn,
    enableAutoSessionTracking: true,
    environment: isDev ? 'testing' : 'production',
    tracesSampleRate: isDev ? 1 : 0.001,
    isExpected: isExpectedError,
  });
  traceFetch();

  const trace = startTrace({ name: 'setup' });
  if (isDev) LogBox.ignoreLogs(['Battery state']);
  if (isTest) LogBox.ignoreAllLogs();
  themeSetup();
  trace.stop();
  return withStoryBook(withUpdates(AppRoot));
}
