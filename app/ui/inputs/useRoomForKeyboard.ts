import {
  type RefObject,
  useCallback,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type FocusEvent,
  type HostInstance,
  LayoutAnimation,
  type PointProp,
  type ScrollView,
  type View,
} from 'react-native';
import { isAndroid, isIOS } from '../../base/platformHelpers';
import { device } from '../../platform/device';
import { keyboardHeight, onKeyboard } from '../../platform/keyboard';

interface Options {
  /** Between the field and the keyboard. */
  gap: number;
  /** Where the content scrolls back to once the keyboard has gone. */
  home: PointProp;
  /** What follows the field is wanted in sight, too, also when the keyboard has gone. */
  showsEnd: boolean;
}

/** Below the last field of a form: its button, with what is said about the field. */
const BUTTON = 200;
/** Above a field: its name. */
const LABEL = 24;

/** While a field in the view is typed into: ends the view above the keyboard and scrolls the field into sight. */
export function useRoomForKeyboard(scroller: RefObject<ScrollView | null>, options: Options) {
  const start = useRef<View>(null);
  const end = useRef<View>(null);
  const typing = useRef<{ view: HostInstance; field: HostInstance }>(null);
  // A new record with every measurement, as the focus may have moved on.
  const [room, setRoom] = useState<{ height: number }>();
  // Where the field is in sight, and what the content lacks to be scrolled as far.
  const [target, setTarget] = useState<{ y: number; spaceAtEnd: number }>();
  // What the phone's own bar covers of the view.
  const [underBar, setUnderBar] = useState(0);
  const laidOut = useRef(0);
  useLayoutEffect(() => {
    laidOut.current = room?.height ?? 0;
  }, [room]);

  const makeRoom = useCallback(async () => {
    const keyboard = keyboardHeight();
    if (!typing.current || !keyboard) return;
    const { bottom } = await placeOf(typing.current.view);
    const covered = bottom + laidOut.current - (device.height - keyboard);
    moveWithKeyboard();
    setRoom({ height: Math.min(Math.max(covered, 0), keyboard) });
  }, []);

  async function keepClearOfBar() {
    if (!scroller.current) return;
    const { bottom } = await placeOf(scroller.current as unknown as HostInstance);
    const { height, insets } = device;
    // A screen that is still sliding in reaches below the window.
    setUnderBar(Math.min(Math.max(bottom - (height - insets.bottom), 0), insets.bottom));
  }

  const showField = useEffectEvent(async () => {
    if (!typing.current || !start.current || !end.current) return;
    const [view, field, content, rest] = await Promise.all([
      placeOf(typing.current.view),
      placeOf(typing.current.field),
      placeOf(start.current),
      placeOf(end.current),
    ]);
    const showsEnd = options.showsEnd || rest.top - field.bottom < BUTTON;
    const wanted = Math.max(field.bottom + options.gap, showsEnd ? rest.top : 0);
    const hidden = Math.min(wanted - view.bottom, field.top - LABEL - view.top);
    if (hidden <= 0) return;
    setTarget({
      y: view.top - content.top + hidden,
      spaceAtEnd: Math.max(view.bottom + hidden - rest.top, 0),
    });
  });

  const leave = useEffectEvent(() => {
    if (!room) return;
    moveWithKeyboard();
    setRoom(undefined);
    setTarget(undefined);
    if (options.showsEnd) scroller.current?.scrollToEnd();
    else scroller.current?.scrollTo(options.home);
  });

  useEffect(() => {
    const stops = [
      onKeyboard('willShow', makeRoom),
      onKeyboard('didShow', makeRoom),
      onKeyboard('willHide', leave),
      onKeyboard('didHide', leave),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [makeRoom]);

  useEffect(() => {
    // The keyboard may have gone before anybody listened to it.
    if (room && !keyboardHeight()) leave();
    else if (room) showField();
  }, [room]);

  useEffect(() => {
    if (target) scroller.current?.scrollTo({ y: target.y });
  }, [scroller, target]);

  return {
    height: room?.height ?? 0,
    spaceAtEnd: Math.max(target?.spaceAtEnd ?? 0, underBar),
    /** An element at the beginning of the content. */
    start,
    /** One after it, as high as `spaceAtEnd`. */
    end,
    onFocus({ currentTarget, target }: FocusEvent) {
      typing.current = { view: currentTarget, field: target };
      // A field that has the focus as it appears can be measured a moment later.
      queueMicrotask(makeRoom);
    },
    onBlur() {
      typing.current = null;
    },
    onLayout() {
      makeRoom(); // some phones make the window smaller by themselves
      keepClearOfBar();
    },
  };
}

/** Android tells of its keyboard only when that has arrived. */
function moveWithKeyboard() {
  if (isIOS) LayoutAnimation.configureNext({ duration: 250, update: { type: 'keyboard' } });
}

const placeOf = (element: HostInstance) =>
  new Promise<{ top: number; bottom: number }>((resolve) => {
    element.measureInWindow((_x, y, _width, height) => {
      // Android counts from below the status bar, behind which the app draws.
      const top = isAndroid ? y + device.insets.top : y;
      resolve({ top, bottom: top + height });
    });
  });
