// Runs in every page that the app may show in a web view. In a browser that view is a frame on
// another site, which can't see where its page is: so the page tells, and asks before it moves.

if (window.parent !== window) linkTo(window.parent);

function linkTo(view) {
  const tell = (message) =>
    view.postMessage({ from: 'webViewPage', url: location.href, ...message }, '*');
  const withoutHash = (address) => address.replace(/#.*/, '');

  function show(isSamePage, isNewEntry) {
    const { canGoBack = false, canGoForward = false, currentEntry } = window.navigation ?? {};
    const entry = currentEntry?.key;
    tell({ type: 'shows', isSamePage, isNewEntry, entry, canGoBack, canGoForward });
  }
  const wasPushed = () => window.navigation?.activation?.navigationType === 'push';
  window.addEventListener('pageshow', () => show(false, wasPushed()));
  window.addEventListener('popstate', () => show(true, false));
  for (const name of ['pushState', 'replaceState']) {
    const move = history[name].bind(history);
    history[name] = (...given) => {
      move(...given);
      show(true, name === 'pushState');
    };
  }

  // The view decides whether a link opens here, elsewhere or not at all: after the page's own scripts.
  window.addEventListener('click', (event) => {
    const link = event.target.closest('a[href]');
    const isInPage = link?.hash && withoutHash(link.href) === withoutHash(location.href);
    if (!link || isInPage || event.defaultPrevented) return;
    event.preventDefault();
    tell({ type: 'asks', url: link.href });
  });

  // What a phone's web view gives its pages.
  window.ReactNativeWebView = {
    postMessage: (text) => tell({ type: 'posts', text: String(text) }),
  };

  window.addEventListener('message', ({ source, origin, data }) => {
    // A stranger's page may frame this one, too.
    const isFromApp = source === view && /^http:\/\/(127\.0\.0\.1|localhost)(:\d+)?$/.test(origin);
    if (!isFromApp || data?.to !== 'webViewPage') return;
    if (data.type === 'open' && /^https?:/.test(data.url)) location.assign(data.url);
    if (data.type === 'run') new Function(data.script)();
  });
}
