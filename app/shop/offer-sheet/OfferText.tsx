import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { device } from '../../platform/device';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { TLText } from '../../ui/text/TLText';
import { atoms, getLineHeightForFont } from '../../ui/theme/theme';

const lineHeight = getLineHeightForFont('f6');
const usualHeight = Math.floor((3 / 7) * device.width);
const wholeLines = Math.floor(usualHeight / lineHeight) * lineHeight;

/** A text that is too long for the box scrolls in it, and the box then ends on a full line. */
export function OfferText({ text }: { text?: string | null }) {
  const [textHeight, setTextHeight] = useState(0);
  const isLong = textHeight > usualHeight;
  const scrolling = useScrollEvents({ scrollEnabled: isLong });
  return (
    <View style={[atoms.of_hidden, atoms.mb2, { height: isLong ? wholeLines : usualHeight }]}>
      <ScrollView
        {...scrolling}
        testID="offerText"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
      >
        <TLText
          style={atoms.f6}
          onLayout={({ nativeEvent }) => setTextHeight(nativeEvent.layout.height)}
        >
          {text}
        </TLText>
      </ScrollView>
    </View>
  );
}
