import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { isAndroid } from '../../base/platformHelpers';
import { device } from '../../platform/device';
import { keyboardHeight, onKeyboard } from '../../platform/keyboard';

/**
 * Lifts the bottom bar over the keyboard while a page's field is typed into. An iPhone's page makes room by itself, so
 * that there the bar may stay below.
 */
export function KeyboardRoom({ isActive }: { isActive: boolean }) {
  const [covered, setCovered] = useState(keyboardHeight);
  useEffect(() => {
    const stops = (['willShow', 'didShow', 'willHide', 'didHide'] as const).map((move) =>
      onKeyboard(move, setCovered),
    );
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  if (!isAndroid && !isActive) return null;
  return <View style={{ height: Math.max(covered - device.insets.bottom, 0) }} />;
}
