/*
 * Shows an offer's logo, channels, remaining time and description. The description starts in the
 * largest of four sizes and goes down a step each time layout reports that the words need more
 * height than there is.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { TLStoreLogo } from '../../ui/screens/TLStoreLogo';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { getChannelsText, getTimeRemainingText } from '../offerTexts';
import type { LoyaltyOffer } from '../store/records';

/** The description takes the room that is left. */
export function OfferDetails({ offer, endsAt }: { offer: LoyaltyOffer; endsAt: string }) {
  const channels = getChannelsText(offer.channels);
  return (
    <>
      <TLStoreLogo imageUri={offer.merchantShopLogoUrl} storeName={offer.merchantName} size={80} />
      <View style={[atoms.flx_row, atoms.aic, atoms.mv3]}>
        {channels ? (
          <View style={[atoms.bg_gray96, atoms.br3, atoms.ph2, atoms.pv1, atoms.mr2]}>
            <TLText style={atoms.f7}>{channels}</TLText>
          </View>
        ) : null}
        <TLText style={[atoms.f7, atoms.gray40]}>{getTimeRemainingText(endsAt)}</TLText>
      </View>
      <Description>{offer.description}</Description>
    </>
  );
}

/** In the largest letters that leave room for all words. Where none do, it scrolls. */
function Description({ children }: { children: string }) {
  // Infinite room and a need of 0 keep the first size until layout has reported both heights.
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const [needed, setNeeded] = useState(0);
  const [step, setStep] = useState(0);
  // Setting state while rendering makes React render again at once. In a room of 120, a need of
  // 208 leads to the second size, 123 to the third, and 64 stays there. The bound keeps
  // `steps[step]` defined.
  if (needed > room && step < steps.length - 1) {
    setStep(step + 1);
    setNeeded(0); // until it is laid out anew
  }
  return (
    <ScrollView
      bounces={false}
      style={[atoms.flx_i, atoms.mb2]}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      onContentSizeChange={(_, height) => setNeeded(height)}
    >
      <TLText maxFontSizeMultiplier={1} style={[steps[step], atoms.b]}>
        {children}
      </TLText>
    </ScrollView>
  );
}

/**
 * Must run from largest to smallest, as the size only ever steps forward.
 */
const steps = [atoms.f1, atoms.f2, atoms.f3, atoms.f4];
