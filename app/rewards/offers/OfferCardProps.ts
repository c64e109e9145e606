import type { StyleProp, ViewStyle } from 'react-native';
import type { LoyaltyOffer } from '../store/records';

export interface OfferCardProps {
  offer: LoyaltyOffer;
  /** In its list, from 0. */
  position: number;
  screenContext: string;
  isEnrolled: boolean;
  /** Claims left, for the offer's sheet. */
  availableOffersCurrentCycle: number;
  style?: StyleProp<ViewStyle>;
}
