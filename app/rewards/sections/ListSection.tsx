/*
 * Draws the frame that the offer and gift card sections share: a header, then an error,
 * placeholders or the contents. The section that uses it owns the data and passes the fetch state
 * in. The row styles and list settings below keep placeholders and loaded cards in line.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { LoyaltyDefaultError } from '../shared/LoyaltyDefaultError';
import { LoyaltySectionHeader } from '../shared/LoyaltySectionHeader';

interface Props {
  title: string;
  subTitle: string;
  onShowAll: () => void;
  isBusy: boolean;
  /**
   * Wins over `isBusy`: with both set, the error shows and not the placeholders. Either one
   * disables the arrow.
   */
  hasFailed: boolean;
  onRetry: () => void;
  placeholders: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A heading with its arrow over the first entries of a list, once they have arrived. */
export const ListSection = ({ isBusy, hasFailed, ...section }: Props) => (
  <View style={[atoms.mb4, section.style]}>
    <LoyaltySectionHeader
      title={section.title}
      subTitle={section.subTitle}
      disableButton={isBusy || hasFailed}
      onPress={section.onShowAll}
    />
    {hasFailed ? (
      <View style={atoms.ph3}>
        <LoyaltyDefaultError onPress={section.onRetry} />
      </View>
    ) : isBusy ? (
      section.placeholders
    ) : (
      section.children
    )}
  </View>
);

const inRow = [atoms.ph3, { columnGap: atomSizes.mr2 }];

/**
 * Views stack downwards by default, so the row is set here; what does not fit the width is cut
 * off.
 */
export const placeholderRow = [inRow, atoms.flx_row, atoms.of_hidden];

/**
 * Spread into a FlatList. A `windowSize` of 3 keeps about one screen's width of cards drawn on
 * either side of the visible one.
 */
export const carousel = {
  horizontal: true,
  initialNumToRender: 3,
  windowSize: 3,
  showsHorizontalScrollIndicator: false,
  contentContainerStyle: inRow,
};
