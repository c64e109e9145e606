/*
 * Gives the bundled app a JavaScript object for a native module that it asks for by name. Modules
 * in `known` answer with fixed values or from the maps of this phone; most others get a proxy that
 * answers questions with null and ignores orders. Calls through the proxy are compared with the
 * number of values in the packages' own descriptions, and a mismatch goes to `fail`. Network
 * replies take a longer way: events carry the status and a blob id, and the text is fetched by
 * that id afterwards.
 */
import { deliveredIn } from '../../phone/parts/flags';
import { argumentCounts } from './argumentCounts';
import { elementCalls } from './nativeScreen';

type Answer = (...values: unknown[]) => void;

const constants = (values: object) => ({ getConstants: () => values });
const window = { width: 390, height: 844, scale: 3, fontScale: 1 };
const nothing = () => {};

interface Phone {
  platform: 'ios' | 'android';
  /** What the phone keeps for the app from the start. */
  stored: Record<string, string>;
  /** Tells the app of something that happened. */
  emit: (event: string, value: unknown) => void;
  /** Modules that its host doesn't bring. */
  missing: readonly string[];
  /** The app gives an address to the phone. */
  open: (url: string) => void;
  /** An error that the app could not handle. */
  fail: (message: string) => void;
}

/** The native side of a phone, as far as the app waits for its answers. All else it may ask does nothing. */
export function createNativeModules({ platform, stored, emit, missing, open, fail }: Phone) {
  // A copy: what the app writes later does not change the caller's `stored`.
  const items = new Map(Object.entries(stored));
  const secrets = new Map<string, object>();
  // Reply texts by blob id, until `readAsText` asks for them. `release` does nothing, so they stay
  // as long as this phone.
  const replies = new Map<string, string>();
  let requests = 0;

  async function sendRequest(id: number, url: string, request: RequestInit) {
    if (new URL(url).hostname !== '127.0.0.1') fail(`The app asks an outside address: ${url}`);
    // The request's id comes first in each event, as React Native uses it to find the request
    // concerned.
    const tell = (event: string, ...values: unknown[]) => emit(event, [id, ...values]);
    try {
      const reply = await fetch(url, request);
      const text = await reply.text();
      const blob = { blobId: String(id), offset: 0, size: text.length };
      replies.set(blob.blobId, text);
      // The order matters: status and headers, then the body, then the end. After the last event
      // the request counts as done, and an empty error text means that it succeeded.
      tell('didReceiveNetworkResponse', reply.status, Object.fromEntries(reply.headers), url);
      tell('didReceiveNetworkData', blob);
      tell('didCompleteNetworkResponse', '', false);
    } catch (error) {
      // A failed fetch ends the request with an error text. The false after it says that this was
      // no timeout.
      tell('didCompleteNetworkResponse', String(error), false);
    }
  }
  interface Query {
    method: string;
    url: string;
    headers: Record<string, string>;
    data: { string?: string };
  }
  type AndroidQuery = [string, string, number, [string, string][], Query['data']];
  const networking = {
    ios({ method, url, headers, data }: Query, answer: Answer) {
      // On iOS the native side hands out the id, and the app must hold it before an event names
      // it. `sendRequest` emits only after its first await, so the answer comes first.
      answer(++requests);
      sendRequest(requests, url, { method, headers, body: data.string });
    },
    // On Android the app chooses the id and sends it along, so nothing is answered.
    android: (...[method, url, id, headers, data]: AndroidQuery) =>
      void sendRequest(id, url, { method, headers, body: data.string }),
  };

  /** Nothing is known of other apps about which the host has not asked. */
  const links = { canOpenURL: async () => false, openURL: async (url: string) => open(url) };

  const known: Record<string, object> = {
    // React Native's own
    PlatformConstants: constants({
      osVersion: '18',
      Version: 35,
      interfaceIdiom: 'phone',
      reactNativeVersion: { major: 0, minor: 85, patch: 3 },
    }),
    DeviceInfo: constants({ Dimensions: { window, screen: window } }),
    SourceCode: constants({ scriptURL: 'file:///app.js' }),
    I18nManager: constants({ isRTL: false, localeIdentifier: 'en_AU' }),
    StatusBarManager: constants({ HEIGHT: 47 }),
    AppState: constants({ initialAppState: 'active' }),
    BlobModule: { ...constants({ BLOB_URI_SCHEME: 'blob' }), release: nothing },
    Networking: { sendRequest: networking[platform] },
    FileReaderModule: { readAsText: async ({ blobId }: { blobId: string }) => replies.get(blobId) },
    IntentAndroid: links,
    LinkingManager: links,
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work: Answer) => setTimeout(work),
      cancelIdleCallback: clearTimeout,
    },
    NativeReactNativeFeatureFlagsCxx: {},
    NativeDOMCxx: { linkRootNode: () => ({}), ...elementCalls },
    ExceptionsManager: {
      reportException: ({ message }: { message: string }) => fail(message),
    },
    NativeAnimatedModule: {
      // No steps in between are told: after 50 ms the animation reports that it finished at its
      // target value.
      startAnimatingNode: (_: number, __: number, { toValue }: { toValue: number }, end: Answer) =>
        setTimeout(end, 50, { finished: true, value: toValue }),
    },
    // Those of the packages
    PlatformLocalStorage: {
      // The first value of an answer is the error, null here. A key that was not stored comes back
      // paired with null, so the pairs match the keys asked for.
      multiGet: (keys: string[], answer: Answer) =>
        answer(
          null,
          keys.map((key) => [key, items.get(key) ?? null]),
        ),
      multiSet(entries: [string, string][], answer: Answer) {
        for (const [key, value] of entries) items.set(key, value);
        answer(null);
      },
      multiRemove(keys: string[], answer: Answer) {
        for (const key of keys) items.delete(key);
        answer(null);
      },
    },
    RNKeychainManager: {
      async setInternetCredentialsForServer(
        server: string,
        username: string,
        password: string,
        { accessible }: { accessible?: string },
      ) {
        // The ending decides: `AccessibleWhenUnlockedThisDeviceOnly` passes, while
        // `AccessibleWhenUnlocked` or no setting at all is reported.
        if (!accessible?.endsWith('ThisDeviceOnly'))
          fail('A backup takes secrets to other phones.');
        secrets.set(server, { username, password });
      },
      // False, not null, says that nothing is kept for the server.
      getInternetCredentialsForServer: async (server: string) => secrets.get(server) ?? false,
    },
    RNCSafeAreaContext: constants({
      initialWindowMetrics: {
        insets: { top: 47, right: 0, bottom: 34, left: 0 },
        frame: { x: 0, y: 0, ...window },
      },
    }),
    RNPermissions: { check: async () => 'granted' },
    RNCGeolocation: {
      getCurrentPosition: (_: object, answer: Answer) =>
        answer({ coords: { latitude: -37.81, longitude: 144.96 } }),
    },
    CameraDevices: constants({ availableCameraDevices: [] }),
    RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true, details: {} }) },
    ImagePicker: { launchImageLibrary: (_: object, answer: Answer) => answer({ didCancel: true }) },
    RNShare: constants({}),
    RNDeviceInfo: { bundleId: 'com.example.tolvenar', deviceId: 'phone', brand: 'phone' },
    // The host's
    DeviceInfoHelper: { uniqueId: 'phone', versionCode: 1, versionName: '1.0' },
    FlagService: {
      configure: async () => {},
      identify: async () => {},
      allFlags: async () => deliveredIn('AU'),
    },
    DocumentStoreHelper: {
      // Answers with an empty collection in a later turn, when `subscribe` has returned and the
      // app can know its subscription.
      subscribe: (_: string, subscription: number) =>
        setTimeout(emit, 0, 'CollectionAnswer', { subscription, documents: [] }),
    },
    ApplePayHelper: {
      canMakePayments: (answer: Answer) => answer(true),
      canMakePaymentsUsingNetworks: (answer: Answer) => answer(false),
    },
    ErrorReporterHelper: { captureException: fail },
  };

  // Parsed once for each phone, not at each call.
  const counts = argumentCounts(platform);
  /** Android throws when it is given more or fewer values than an operation takes. */
  const exactly = (module: string, operation: string, answer: unknown) => {
    const count = counts[module]?.[operation];
    // Plain values and operations without a description pass unchecked, so a missing count is no
    // error.
    if (typeof answer !== 'function' || count === undefined) return answer;
    return (...values: unknown[]) => {
      // With a count of 2, a call with one value never reaches the answer: it is reported instead.
      // A value given as undefined still counts.
      if (values.length === count) return answer(...values);
      fail(`"${operation}" of ${module} takes ${count} values, not ${values.length}.`);
    };
  };

  /** Questions that nobody here can answer are answered with null, orders are taken in silence. */
  const answering = (name: string, module: object) =>
    new Proxy(module, {
      get(known, operation) {
        // Symbols are asked for by the language itself, as when an object is turned into text.
        // They are no operations.
        if (typeof operation === 'symbol') return undefined;
        // `in` finds inherited names too, so `toString` is not taken for an order.
        if (operation in known) {
          return exactly(name, operation, known[operation as keyof typeof known]);
        }
        // `isQuestion` would match this name and give a promise, but constants are read at once.
        // Undefined shows that the module has none.
        if (operation === 'getConstants') return undefined;
        return exactly(name, operation, isQuestion.test(operation) ? async () => null : nothing);
      },
    });

  /** Some of React Native's own must answer at once, or be absent. */
  return (name: string) => {
    if (missing.includes(name)) return undefined;
    // Names ending in `Cxx` come without the proxy: an unlisted one is undefined, and calls to a
    // listed one are not counted.
    return name.endsWith('Cxx') ? known[name] : answering(name, known[name] ?? {});
  };
}

/**
 * Goes by the start of the name alone, so `issue` would count as a question as well. It may stand
 * below its use because it is read only when the app asks for an operation.
 */
const isQuestion = /^(get|is|has)/;
