/*
 * Draws the marks at the left of the rows. A card's mark goes by its method, Apple Pay's own by
 * the platform, and both share the native one.
 */
import { View } from 'react-native';
import { isIOS } from '../../base/platformHelpers';
import { cardBrandImages } from '../../ui/payments/cardBrandImages';
import { TLApplePayButtonManager } from '../../ui/payments/TLApplePayButtonManager';
import { TLApplePayImage } from '../../ui/payments/TLApplePayImage';
import { atoms } from '../../ui/theme/theme';
import type { Card } from '../store/records';

export function CardMark({ card: { method, brand } }: { card: Card }) {
  // The lookup gives a component, and JSX needs a capital letter to treat it as one.
  const Brand = cardBrandImages(brand);
  return <View style={box}>{method === 'APPLE_PAY' ? <NativeMark /> : <Brand size={40} />}</View>;
}

/**
 * Callers may widen the room; the mark itself keeps its size.
 */
export const ApplePayMark = ({ width = box.width }: { width?: number }) => (
  <View style={[atoms.jcc, { width }]}>{isIOS ? <NativeMark /> : <TLApplePayImage />}</View>
);

const NativeMark = () => (
  <TLApplePayButtonManager buttonTypeStyle="plainWhiteOutline" style={nativeSize} />
);

const box = { width: 50 };
const nativeSize = { width: 40, height: 30 };
