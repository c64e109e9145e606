// Texts, since on phones a function can't give its own source.

/** Android's web view says nothing when a single-page site moves on. */
export const LOCATION_SCRIPT = `
  if (window.tolvenarFollowsLocation) return;
  window.tolvenarFollowsLocation = true;
  ['pushState', 'replaceState'].forEach(function (name) {
    var move = history[name];
    history[name] = function () {
      var result = move.apply(this, arguments);
      window.dispatchEvent(new Event(name.toLowerCase()));
      window.dispatchEvent(new Event('locationchange'));
      return result;
    };
  });
  window.addEventListener('popstate', function () {
    window.dispatchEvent(new Event('locationchange'));
  });
  window.addEventListener('locationchange', function () {
    var message = { type: 'locationChange', payload: window.location.href };
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  });
`;

export const CAPTURE_SCRIPT = `
  if (!window.ReactNativeWebView) return;
  var message = { type: 'innerHTML', payload: document.documentElement.innerHTML };
  window.ReactNativeWebView.postMessage(JSON.stringify(message));
`;
