import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { device } from '../../../platform/device';

interface Pages {
  /** Where the pager opens. */
  page: number;
  numPages: number;
}

/** Which page of a pager as wide as the screen shows most. */
export function useScroll({ page: firstPage, numPages }: Pages) {
  const [page, setPage] = useState(firstPage);
  return {
    page,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const nearest = Math.round((nativeEvent.contentOffset.x + 1) / device.width);
      setPage(Math.min(Math.max(nearest, 0), numPages - 1));
    },
  };
}
