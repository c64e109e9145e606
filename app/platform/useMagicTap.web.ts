/*
 * Calls the handler on the simulated phone's magic tap. The effect has no dependency list, so each
 * render swaps in the newest handler.
 */
import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

export function useMagicTap(onMagicTap: () => void): ViewProps {
  useEffect(() => untilRestart(phonePart('accessibility').magicTap.listen(onMagicTap)));
  return {};
}
