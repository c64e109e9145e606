/*
 * Lays out the checkout as one scrolling page: back button, title, payment panel and, at the
 * panel's end, the button that pays. usePayScreen supplies the state, which is handed down to the
 * frame, the panel and the button.
 */
import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { device } from '../../platform/device';
import { TLBackButton } from '../../ui/iconButtons/TLBackButton';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { InStoreDottedLine } from './InStoreDottedLine';
import { PayInStoreButton } from './PayInStoreButton';
import { PaymentPanel } from './PaymentPanel';
import { PayScreenFrame } from './PayScreenFrame';
import { usePayScreen } from './usePayScreen';

const texts = 'POS.card.inStore.checkout';

/** The paying half of the main screen, on a page of its own. */
export function InStoreCheckoutScreen({ navigation }: ScreenProps) {
  // The button raises the toast through setShowsWatchToast, and the frame draws it. While loading
  // the toast stays hidden, but its state is kept.
  const { loading, hasError, canPress, showsWatchToast, setShowsWatchToast } = usePayScreen();
  // One element used in two places, under the description and above the terms. It needs
  // alwaysDisplay, or low phones would lose both lines.
  const line = (
    <InStoreDottedLine alwaysDisplay loading={loading} dotColor={palette.black} style={atoms.mt3} />
  );
  return (
    <PayScreenFrame ground={atoms.bg_white} showsWatchToast={showsWatchToast && !loading}>
      <TLBackButton color={palette.black} style={atoms.asfs} onPress={() => navigation.goBack()} />
      <View style={atoms.ph3}>
        <TLText accessibilityRole="header" I18nId={`${texts}.title`} style={[atoms.f2, atoms.b]} />
        <TLText I18nId={`${texts}.description`} style={[atoms.f5, atoms.mt1]} />
        {line}
      </View>
      <PaymentPanel
        loading={loading}
        hasError={hasError}
        aboveTerms={line}
        atEnd={
          <PayInStoreButton
            loading={loading}
            disabled={!canPress}
            setShowAppleWatchToast={setShowsWatchToast}
            style={atoms.mtauto}
          />
        }
      />
      <View style={{ height: device.insets.bottom }} />
    </PayScreenFrame>
  );
}
