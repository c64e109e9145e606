import type { GestureResponderEvent } from 'react-native';
import { DRAG_THRESHOLD } from '../../base/constants/limits';
import { isIOS } from '../../base/platformHelpers';

/** On an iPhone a stroke that begins so near to the left edge leaves the screen. */
const EDGE = isIOS ? 50 : 0;

/** For the view that is swiped. One stroke is one call, however long it gets; one that scrolls the page is none. */
export const swipeHandlers = (onSwipe: (direction: 'leftToRight' | 'rightToLeft') => void) => ({
  onMoveShouldSetResponder(event: GestureResponderEvent) {
    const { start, x, y } = travelOf(event);
    return start >= EDGE && Math.abs(x) > Math.max(DRAG_THRESHOLD, Math.abs(y));
  },
  onResponderGrant: (event: GestureResponderEvent) =>
    onSwipe(travelOf(event).x > 0 ? 'leftToRight' : 'rightToLeft'),
});

/** Comes with each event, though the types leave it out. */
interface TouchHistory {
  indexOfSingleActiveTouch: number;
  touchBank: Record<'startPageX' | 'startPageY' | 'currentPageX' | 'currentPageY', number>[];
}

/** How far the finger is from where it came down, be that inside or outside the view. */
function travelOf(event: GestureResponderEvent) {
  const { touchHistory } = event as unknown as { touchHistory: TouchHistory };
  const touch = touchHistory.touchBank[touchHistory.indexOfSingleActiveTouch];
  if (!touch) return { start: 0, x: 0, y: 0 };
  return {
    start: touch.startPageX,
    x: touch.currentPageX - touch.startPageX,
    y: touch.currentPageY - touch.startPageY,
  };
}
