import { View } from 'react-native';
import { isAndroid } from '../../base/platformHelpers';
import { device } from '../../platform/device';
import { useKeyboardHeight } from '../../ui/inputs/useKeyboardHeight';

/**
 * Lifts the bottom bar over the keyboard while a page's field is typed into. An iPhone's page makes room by itself, so
 * that there the bar may stay below.
 */
export function KeyboardRoom({ isActive }: { isActive: boolean }) {
  const covered = useKeyboardHeight();
  if (!isAndroid && !isActive) return null;
  return <View style={{ height: Math.max(covered - device.insets.bottom, 0) }} />;
}
