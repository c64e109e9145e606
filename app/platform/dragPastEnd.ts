import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * The browser stops a pager at its end. This follows the finger that came down at `startX` further, and tells the
 * offsets of a pager that gives way less and less, as an iPhone's does. Gives back what ends the drag.
 */
export function dragPastEnd(pager: Element, startX: number, report: (event: ScrollEvent) => void) {
  const start = pager.scrollLeft;
  let beyond = 0;

  function stretchTo(next: number) {
    if (next === beyond) return;
    beyond = next;
    const nativeEvent = {
      contentOffset: { x: pager.scrollLeft + beyond, y: 0 },
      contentSize: { width: pager.scrollWidth, height: pager.scrollHeight },
      layoutMeasurement: { width: pager.clientWidth, height: pager.clientHeight },
    };
    report({ nativeEvent } as ScrollEvent);
  }

  function follow(event: PointerEvent | TouchEvent) {
    const x = ('touches' in event ? event.touches[0] : event)?.clientX ?? startX;
    const { scrollWidth, clientWidth: width } = pager;
    const pulled = (start + startX - x - (scrollWidth - width)) / 2;
    stretchTo(pulled > 0 ? (pulled * width) / (pulled + width) : 0);
  }

  addEventListener('pointermove', follow);
  addEventListener('touchmove', follow);
  return () => {
    removeEventListener('pointermove', follow);
    removeEventListener('touchmove', follow);
    stretchTo(0);
  };
}
