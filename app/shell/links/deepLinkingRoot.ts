import { all, call, fork, put, type SagaGenerator, take, takeLatest } from 'typed-redux-saga';
import { POST_AUTH_FINISHED, TABS_OPENED } from '../../base/launch/actions';
import { isIOS } from '../../base/platformHelpers';
import { guard, guarded } from '../../base/workflows/guarded';
import { type AttributionEvent, onAttribution } from '../../platform/attribution';
import { type DynamicLink, launchingLink, onDynamicLink } from '../../platform/dynamicLinks';
import { hostState } from '../../platform/host';
import { onHostUrl, rnReady } from '../../platform/hostUrls';
import { APP_STATE_CHANGE_FINISHED } from '../../services/device/store/actions';
import { channelOf } from '../../services/device/workflows/channelOf';
import { waitForConsumer } from '../../services/device/workflows/waitForConsumer';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import {
  OPEN_DEEP_LINK,
  OPEN_DEEP_LINK_NOTIFICATION,
  type OpenDeepLinkNotification,
  openLink,
} from '../../services/links/store/actions';
import { handleDeepLink } from './handleDeepLink';

/** Once a run, however long the phone takes to tell. */
function* launchLink(): SagaGenerator<void> {
  const { link } = yield* all({
    link: call(launchingLink),
    tabs: take([TABS_OPENED, POST_AUTH_FINISHED]),
  });
  if (link) yield* put(openLink(link.url));
}

/** One after the other. */
function* dynamicLinks(): SagaGenerator<void> {
  const links = channelOf<DynamicLink>(onDynamicLink);
  while (true) {
    const { url } = yield* take(links);
    if (!url) continue;
    yield* waitForConsumer();
    if (isIOS && hostState() !== 'active') yield* take(APP_STATE_CHANGE_FINISHED);
    yield* put(openLink(url));
  }
}

/** The host hands over an address each time the app says that it is ready. All of them are opened. */
function* hostUrls(): SagaGenerator<void> {
  const urls = channelOf<{ url: string }>(onHostUrl);
  while (true) {
    yield* call(rnReady);
    const { url } = yield* take(urls);
    yield* fork(guard(openForConsumer), url);
  }
}

/** Each event ends the wait of the one before, also when it brings no address. */
function* attributionLinks(): SagaGenerator<void> {
  const events = channelOf<AttributionEvent>(onAttribution);
  yield* takeLatest(
    events,
    guard((event: AttributionEvent) => openForConsumer(addressIn(event))),
  );
}

function addressIn({ error, params }: AttributionEvent) {
  if (error || !params) {
    console.warn(`Error from Branch: ${error}`);
    return undefined;
  }
  if (params['+non_branch_link'] || !params['+clicked_branch_link']) return undefined;
  return params.$deeplink_path || params.$canonical_url;
}

function* openForConsumer(url: unknown) {
  yield* waitForConsumer();
  if (typeof url === 'string' && url) openLinkingURL({ url });
}

const pushLinks = guarded<OpenDeepLinkNotification>(
  takeLatest,
  OPEN_DEEP_LINK_NOTIFICATION,
  function* open({ payload }) {
    const url = payload?.url;
    if (typeof url !== 'string' || !url) return;
    yield* waitForConsumer();
    yield* put(openLink(url));
  },
);

const linksToOpen = guarded(takeLatest, OPEN_DEEP_LINK, handleDeepLink);

/** Links reach the app on five ways. None is opened before the consumer sees the tabs. */
export function* deepLinkingRoot(): Generator {
  const sources = [launchLink, dynamicLinks, hostUrls, attributionLinks].map(guard);
  yield* all([linksToOpen, pushLinks, ...sources].map((workflow) => fork(workflow)));
}
