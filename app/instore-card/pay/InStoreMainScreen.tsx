/*
 * Puts the amount and the pay button in a black header, with the payment panel below it.
 * usePayScreen holds the state that the button, the frame and the panel share. A tip may float
 * over the panel, placed by the measured height of the header and dismissed through the store.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { getLacksCard } from '../../instore/getLacksCard';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { atoms, palette } from '../../ui/theme/theme';
import { TLInfoTip, TRIANGLE_HEIGHT } from '../../ui/tips/TLInfoTip';
import { shouldHideInStoreToolTip } from '../store/actions';
import { getShowInStoreToolTip } from '../store/selectors';
import { AvailableToSpend } from './AvailableToSpend';
import { InStoreDottedLine } from './InStoreDottedLine';
import { LightStatusBar } from './LightStatusBar';
import { PayInStoreButton } from './PayInStoreButton';
import { PaymentPanel } from './PaymentPanel';
import { PayScreenFrame } from './PayScreenFrame';
import { usePayScreen } from './usePayScreen';

/** What may be spent in a shop, and the button that pays with the card. */
export function InStoreMainScreen() {
  const { loading, hasError, canPress, showsWatchToast, setShowsWatchToast } = usePayScreen();
  // Without a payment card the header loses its dotted line, pay button and tip; the panel reads
  // the same selector and offers to add a card instead.
  const lacksCard = useSelector(getLacksCard);
  const showsToolTip = useSelector(getShowInStoreToolTip);
  // Is 0 until the first layout, then follows the header as it grows or shrinks. The tip starts
  // one triangle higher than the header's lower edge: with a header of 200 and a triangle of 10,
  // top is 190, so the point overlaps the header.
  const [headerHeight, setHeaderHeight] = useState(0);

  return (
    <PayScreenFrame ground={atoms.bg_black} showsWatchToast={showsWatchToast && !loading}>
      <LightStatusBar />
      <View
        style={[atoms.pa3, atoms.bg_black]}
        onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
      >
        <AvailableToSpend loading={loading} />
        {!lacksCard && (
          <>
            <InStoreDottedLine loading={loading} style={atoms.mt3} />
            <PayInStoreButton
              loading={loading}
              disabled={!canPress}
              setShowAppleWatchToast={setShowsWatchToast}
              style={atoms.mt3}
            />
          </>
        )}
      </View>
      {!lacksCard && !loading && showsToolTip && <ToolTip top={headerHeight - TRIANGLE_HEIGHT} />}
      <PaymentPanel loading={loading} hasError={hasError} />
    </PayScreenFrame>
  );
}

function ToolTip({ top }: { top: number }) {
  const dispatch = useDispatch();
  // Shared by the tip and its close button, so a press on either has the same effect. The tip goes
  // once getShowInStoreToolTip turns false.
  const dismiss = () => dispatch(shouldHideInStoreToolTip());
  return (
    <TLInfoTip
      trianglePointUp
      title={t('preApprovals.inStoreToolTip.title')}
      body={t('preApprovals.inStoreToolTip.body')}
      containerStyle={[atoms.absolute, { top, zIndex: 2 }]}
      containerBodyStyle={atoms.pr4}
      onPress={dismiss}
    >
      <TLCloseButton
        small
        type="thicker"
        color={palette.white}
        style={[atoms.top_0, atoms.right_0]}
        onPress={dismiss}
      />
    </TLInfoTip>
  );
}
