/*
 * Draws a sample card in a modal wrapper and has it read out as one image under its title; without
 * a card the wrapper stays empty.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { device } from '../../platform/device';
import { TLStaticModalWrapper } from '../../ui/modals/TLStaticModalWrapper';
import { CARD_RATIO, SampleCard } from '../images/SampleCard';

export function HelpCard({ card }: { card?: ComponentProps<typeof SampleCard> }) {
  // On a screen 360 wide the card is 324 wide and 324 / 1.6 = 202.5 high.
  const width = 0.9 * device.width;
  return (
    <TLStaticModalWrapper>
      {card && (
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={card.title}
          style={{ width, height: width / CARD_RATIO }}
        >
          <SampleCard {...card} />
        </View>
      )}
    </TLStaticModalWrapper>
  );
}
