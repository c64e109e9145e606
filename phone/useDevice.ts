import { chosen, device, navigation } from './parts/device';
import { useCell } from './useCell';

/** The phone as it is now. */
export function useDevice() {
  useCell(chosen);
  useCell(navigation);
  return device();
}
