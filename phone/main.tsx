import { lazy, Suspense } from 'react';
import { createRoot } from 'react-dom/client';
import { applyAddress } from './address';
import { deliverPushMessages } from './deliverPushMessages';
import { keepFocus } from './frame/finger';
import { phone } from './phone';
import { Body } from './screen/Body';
import './phone.css';

Object.assign(window, { phone });
try {
  applyAddress(location.search);
} catch (error) {
  document.body.textContent = String(error);
  throw error;
}
history.replaceState(null, '', location.pathname); // a reload keeps what the panel has changed since

keepFocus('.phone, button, label, summary');
setInterval(deliverPushMessages, 500);

// The app learns these only when it starts.
const { chosen, languages, textSize } = phone.device;
for (const cell of [chosen, languages, textSize, phone.host.build]) {
  cell.subscribe(phone.appState.restartApp);
}

// The app goes first: it shares its line and its thread with the panel.
async function appHasDrawn() {
  const showsText = () =>
    document.querySelector('iframe')?.contentDocument?.body?.textContent.trim();
  // Not for ever: the app may be closed, or show a spinner.
  for (let waited = 0; !showsText() && waited < 1500; waited += 50) await pause(50);
  await pause(150);
}
const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
const Panel = lazy(async () => {
  await appHasDrawn();
  return { default: (await import('./Panel')).Panel };
});

createRoot(document.getElementById('phone') as HTMLElement).render(
  <>
    <Body />
    <Suspense>
      <Panel />
    </Suspense>
  </>,
);
