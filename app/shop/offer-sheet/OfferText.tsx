import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { device } from '../../platform/device';
import { textScale } from '../../platform/textScale';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { TLText } from '../../ui/text/TLText';
import { atoms, getLineHeightForFont } from '../../ui/theme/theme';

const usualHeight = Math.floor((3 / 7) * device.width);

interface Props {
  text?: string | null;
  /** By how much the box may grow. */
  room: number;
}

/** A text that is too long for the box scrolls in it, and the box then ends on a full line. */
export function OfferText({ text, room }: Props) {
  const [textHeight, setTextHeight] = useState(0);
  const greatestHeight = usualHeight + room;
  const isLong = textHeight > greatestHeight;
  const lineHeight = getLineHeightForFont('f6') * textScale();
  const height = isLong
    ? Math.floor(greatestHeight / lineHeight) * lineHeight
    : Math.max(usualHeight, textHeight);
  const scrolling = useScrollEvents({ scrollEnabled: isLong });
  return (
    <View style={[atoms.of_hidden, atoms.mb2, { height }]}>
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
