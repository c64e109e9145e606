/*
 * Turns the browser's plain scroll events into the beginning, end and rest of a drag that React
 * Native's lists tell. A list keeps one scroller across renders, which reads the latest properties
 * through a ref. Its phase goes from resting to dragged or gliding and back: pointer and wheel
 * events tell whether a person scrolls, and a timer of 100 milliseconds tells when movement has
 * ended.
 */
import { useEffect, useRef, useState } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  PointerEvent as PointerDown,
} from 'react-native';
import { dragPastEnd } from './dragPastEnd';
import { laidOutElement } from './laidOutElement';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';
import type { ScrollProps } from './useScrollEvents';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** The browser tells only that something scrolls; this finds out who scrolled it and when it rests. */
export function useScrollEvents<Props extends ScrollProps>(props: Props): Props {
  const latest = useRef<ScrollProps>(props);
  const [scroller] = useState(() => makeScroller(() => latest.current));
  useEffect(() => {
    latest.current = props;
  });
  useEffect(() => scroller.start(), [scroller]);
  return { ...props, ...scroller.handlers, ...snap(props) };
}

/** Read by the simulated phone, which moves the content as a finger would. */
const snap = ({ snapToInterval }: ScrollProps) =>
  snapToInterval ? { dataSet: { snap: snapToInterval } } : undefined;

function makeScroller(props: () => ScrollProps) {
  let node: Element | undefined;
  let isHeld = false;
  let hasWheeled = false;
  let phase: 'resting' | 'dragged' | 'gliding' = 'resting';
  let last = { x: 0, y: 0, at: 0 };
  let velocity = { x: 0, y: 0 };
  let rest: ReturnType<typeof setTimeout> | undefined;
  let event: ScrollEvent | undefined;
  let endDrag: (() => void) | undefined;

  function onScroll(next: ScrollEvent) {
    event = next;
    const { x, y } = next.nativeEvent.contentOffset;
    const at = performance.now();
    // An event without movement must neither put off the rest nor replace the last velocity with
    // zero.
    const hasMoved = x !== last.x || y !== last.y;
    if (hasMoved) {
      // At least 1 millisecond, so that two events at the same moment don't divide by zero. From
      // 20 to 50 in 10 milliseconds gives 3.
      const time = Math.max(at - last.at, 1);
      velocity = { x: (x - last.x) / time, y: (y - last.y) / time };
      last = { x, y, at };
      clearTimeout(rest);
      rest = setTimeout(onRest, 100);
      if (phase === 'resting') begin(next);
    }
    props().onScroll?.(next);
  }

  function begin(next: ScrollEvent) {
    // A wheel counts as a person too. What the app scrolls starts out as gliding, so it gets no
    // beginning or end of a drag, only its rest.
    const isByPerson = isHeld || hasWheeled;
    phase = isByPerson ? 'dragged' : 'gliding';
    if (isByPerson) props().onScrollBeginDrag?.(next);
  }

  // Runs when a touch or mouse button ends anywhere in the window, and from `onRest` for a wheel,
  // which has no release. Outside a drag it only clears the hold and ends a pull past the edge.
  function letGo() {
    isHeld = false;
    endDrag?.();
    endDrag = undefined;
    if (phase !== 'dragged' || !event) return;
    phase = 'gliding';
    // `velocity` still holds the last move, however long ago that was; a list held still for more
    // than 100 milliseconds must leave with 0.
    const isStill = performance.now() - last.at > 100;
    const nativeEvent = { ...event.nativeEvent, velocity: isStill ? { x: 0, y: 0 } : velocity };
    props().onScrollEndDrag?.({ ...event, nativeEvent });
    props().onMomentumScrollBegin?.(event);
    clearTimeout(rest);
    rest = setTimeout(onRest, 100);
  }

  function onRest() {
    if (isHeld || !event) return;
    letGo();
    // When a wheel's drag ends here, `letGo` has just started another timer; left running, it
    // would tell the rest twice.
    clearTimeout(rest);
    phase = 'resting';
    hasWheeled = false;
    props().onMomentumScrollEnd?.(event);
  }

  function refresh() {
    const { onRefresh, refreshControl } = props();
    const run = onRefresh ?? refreshControl?.props.onRefresh;
    // Before the first layout there is no node, and the list counts as shown.
    const isHidden = node?.getClientRects().length === 0;
    if (!run || isHidden) return false;
    run();
    return true;
  }

  return {
    handlers: {
      onScroll,
      scrollEventThrottle: 1,
      onLayout(layout: LayoutChangeEvent) {
        node = laidOutElement(layout);
        props().onLayout?.(layout);
      },
      onPointerDown({ nativeEvent }: PointerDown) {
        isHeld = true;
        const { horizontal, pagingEnabled, bounces = true, scrollEnabled = true } = props();
        if (node && horizontal && pagingEnabled && bounces && scrollEnabled) {
          endDrag ??= dragPastEnd(node, nativeEvent.clientX, (next) => props().onScroll?.(next));
        }
      },
      onWheel() {
        hasWheeled = true;
      },
    },
    start() {
      // A finger that scrolls has its pointer taken away: only the end of the touch tells that it left.
      const onPointerUp = ({ pointerType }: PointerEvent) => pointerType === 'mouse' && letGo();
      addEventListener('pointerup', onPointerUp);
      addEventListener('touchend', letGo);
      const stopListening = untilRestart(phonePart('scrolling').pulled.listen(refresh));
      return () => {
        removeEventListener('pointerup', onPointerUp);
        removeEventListener('touchend', letGo);
        stopListening();
        endDrag?.();
        clearTimeout(rest);
      };
    },
  };
}
