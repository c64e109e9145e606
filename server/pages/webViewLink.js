// Runs in every page that the app may show in a web view. In a browser that view is a frame on
// another site, which can't see where its page is: so the page tells, and asks before it moves.

const view = window.parent;

if (view !== window) {
  const tell = (message) => view.postMessage({ from: 'webViewPage', ...message }, '*');

  const show = () => {
    const { canGoBack = false, canGoForward = false } = window.navigation ?? {};
    tell({ type: 'shows', url: location.href, title: document.title, canGoBack, canGoForward });
  };
  window.addEventListener('pageshow', show);
  window.addEventListener('hashchange', show);

  // The view decides whether a link opens here, elsewhere or not at all.
  document.addEventListener('click', (event) => {
    const link = event.target.closest('a[href]');
    const isInPage = link?.hash && withoutHash(link.href) === withoutHash(location.href);
    if (!link || isInPage) return;
    event.preventDefault();
    tell({ type: 'asks', url: link.href });
  });

  window.addEventListener('message', ({ source, data }) => {
    const isOrder = source === view && data?.to === 'webViewPage' && data.type === 'open';
    if (isOrder && /^https?:/.test(data.url)) location.assign(data.url);
  });
}

function withoutHash(address) {
  return address.replace(/#.*/, '');
}
