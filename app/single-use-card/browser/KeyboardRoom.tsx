import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { isIOS } from '../../base/platformHelpers';
import { device } from '../../platform/device';
import { keyboardHeight, onKeyboard } from '../../platform/keyboard';

/** Lifts the bottom bar over the keyboard while a page's field is typed into. Android's window ends there by itself. */
export function KeyboardRoom({ isActive }: { isActive: boolean }) {
  const [covered, setCovered] = useState(keyboardHeight);
  useEffect(() => onKeyboard('willShow', setCovered), []);
  useEffect(() => onKeyboard('willHide', setCovered), []);
  if (!isIOS || !isActive) return null;
  return <View style={{ height: Math.max(covered - device.insets.bottom, 0) }} />;
}
