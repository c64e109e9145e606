import type { ViewProps } from 'react-native';

/** Spread on a view: what a screen reader's double tap with two fingers does there. */
export const useMagicTap = (onMagicTap: () => void): ViewProps => ({ onMagicTap });
