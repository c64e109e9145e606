// Runs in every page that the app may show in a web view. In a browser that view is a frame on
// another site, which can neither see where its page is nor move it: so the page tells and obeys.

const view = window.parent;

if (view !== window) {
  const tell = (message) => view.postMessage({ from: 'webViewPage', ...message }, '*');

  // The view decides whether a link opens here, elsewhere or not at all.
  document.addEventListener('click', (event) => {
    const link = event.target.closest('a[href]');
    if (!link) return;
    event.preventDefault();
    tell({ type: 'asks', url: link.href });
  });

  window.addEventListener('pageshow', () => {
    const { canGoBack = false, canGoForward = false } = window.navigation ?? {};
    tell({ type: 'shows', url: location.href, title: document.title, canGoBack, canGoForward });
  });

  window.addEventListener('message', ({ source, data }) => {
    if (source !== view || data?.to !== 'webViewPage') return;
    if (data.type === 'open' && /^https?:/.test(data.url)) location.assign(data.url);
    if (data.type === 'back' && window.navigation?.canGoBack) window.navigation.back();
    if (data.type === 'forward' && window.navigation?.canGoForward) window.navigation.forward();
    if (data.type === 'stop') window.stop();
  });
}
