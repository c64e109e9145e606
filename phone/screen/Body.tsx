import { type CSSProperties, useSyncExternalStore } from 'react';
import { pressBack } from '../parts/back';
import { navigation } from '../parts/device';
import { height as keyboardHeight } from '../parts/keyboard';
import { goHome } from '../parts/links';
import { useCell } from '../useCell';
import { useDevice } from '../useDevice';
import { AddCardSheet } from './AddCardSheet';
import { Alerts } from './Alerts';
import { AppFrame } from './AppFrame';
import { ApplePaySheet } from './ApplePaySheet';
import { BankWindow } from './BankWindow';
import { CardScanner } from './CardScanner';
import { DocumentCapture } from './DocumentCapture';
import { HelpCentre } from './HelpCentre';
import { HomeScreen } from './HomeScreen';
import { Keyboard } from './Keyboard';
import { Outside } from './Outside';
import { PhotoPicker } from './PhotoPicker';
import { ShareSheet } from './ShareSheet';
import { StatusBar } from './StatusBar';
import { useShake } from './useShake';

/** What the body adds to the height of the screen, and the room that the page leaves round it. */
const edges = { notched: 24, button: 170, android: 24 };
const margin = 48;

/** The phone as one holds it. Where the window is too low it is drawn smaller; the app doesn't notice. */
export function Body() {
  const { platform, width, height, hasNotch, insets } = useDevice();
  const kind = platform === 'android' ? 'android' : hasNotch ? 'notched' : 'button';
  const room = useSyncExternalStore(onResize, () => innerHeight) - margin;
  const body = useShake();
  const outerHeight = height + edges[kind];
  const scale = Math.min(1, Math.max(0.5, room / outerHeight));
  const size = {
    '--scale': scale,
    '--width': `${width}px`,
    '--height': `${height}px`,
    '--outer-height': `${outerHeight}px`,
    '--top': `${insets.top}px`,
    '--bottom': `${insets.bottom}px`,
  };
  return (
    <div ref={body} className="phone-room" style={size as CSSProperties}>
      <div className={`phone ${kind}`}>
        <div className="screen">
          <AppFrame />
          <Keyboard />
          <CardScanner />
          <DocumentCapture />
          <BankWindow />
          <HelpCentre />
          <HomeScreen />
          <Outside />
          <ApplePaySheet />
          <AddCardSheet />
          <PhotoPicker />
          <ShareSheet />
          <Alerts />
          <StatusBar />
          {hasNotch && <div className="notch" />}
          {kind === 'android' && <NavigationBar />}
          {kind === 'notched' && <Key name="home-indicator" onPress={goHome} />}
        </div>
        {kind === 'button' && <Key name="home-button" onPress={goHome} />}
      </div>
    </div>
  );
}

/** The app draws behind it. Its buttons keep every press; with gestures only the line in its middle does. */
function NavigationBar() {
  const isTyping = useCell(keyboardHeight) > 0;
  if (useCell(navigation) === 'gestures') return <Key name="home-indicator" onPress={goHome} />;
  return (
    <div className="navigation-bar">
      <Key name={isTyping ? 'back down' : 'back'} onPress={pressBack} />
      <Key name="home" onPress={goHome} />
      <Key name="recent" onPress={goHome} />
    </div>
  );
}

/** For the mouse; the panel has the same as buttons with names. */
const Key = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <button type="button" tabIndex={-1} aria-hidden="true" className={name} onClick={onPress} />
);

function onResize(listener: () => void) {
  addEventListener('resize', listener);
  return () => removeEventListener('resize', listener);
}
