import { useState } from 'react';
import { View } from 'react-native';
import { inLines } from '../../platform/inLines';
import { TLStoreLogo } from '../../ui/screens/TLStoreLogo';
import { TLText } from '../../ui/text/TLText';
import { atoms, getLineHeightForFont } from '../../ui/theme/theme';
import { getChannelsText, getTimeRemainingText } from '../offerTexts';
import type { LoyaltyOffer } from '../store/records';

/** The description takes the room that is left. */
export function OfferDetails({ offer, endsAt }: { offer: LoyaltyOffer; endsAt: string }) {
  const [lines, setLines] = useState(0);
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
      <View
        style={[atoms.flx_i, atoms.of_hidden, atoms.mb2]}
        onLayout={({ nativeEvent }) =>
          setLines(Math.floor(nativeEvent.layout.height / getLineHeightForFont('f1')))
        }
      >
        <TLText
          {...inLines(lines, lines <= 4 ? 0.65 : 0.72)}
          // Its lines are counted by the usual size, which is large enough.
          maxFontSizeMultiplier={1}
          style={[atoms.f1, atoms.b]}
        >
          {offer.description}
        </TLText>
      </View>
    </>
  );
}
