import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useSyncExternalStore } from 'react';
import { TextInput } from 'react-native';
import { enableScreens } from 'react-native-screens';
import type { AnyScreens } from '../../../base/Feature';
import type { Navigator } from '../../../base/navigation/NavigationService';
import type { StackTable } from '../../../base/navigation/table';
import { fontNames } from '../../../ui/theme/fontNames';
import { palette } from '../../../ui/theme/theme';
import { type Drawing, DrawingContext } from './contexts';
import { createCourse, type StateChange } from './createCourse';
import { NavigatorLevel } from './NavigatorLevel';
import { pathToAction } from './pathToAction';

interface NavigationProps {
  onReady?: () => void;
  /** After each record that changed the state, in the order in which they came. */
  onStateChange?: StateChange;
}

// Without this a hidden tab counts as visible in the browser.
enableScreens();
// A swipe asks for the focused text field, which the browser's version knows by an older name.
const fields = TextInput.State;
if (!fields.currentlyFocusedInput) {
  Object.assign(fields, { currentlyFocusedInput: fields.currentlyFocusedField });
}

const face = (fontFamily: string) => ({ fontFamily, fontWeight: 'normal' }) as const;
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: palette.white },
  fonts: {
    regular: face(fontNames.italianPlateNo2_Regular),
    medium: face(fontNames.italianPlateNo2_Demibold),
    bold: face(fontNames.italianPlateNo2_Bold),
    heavy: face(fontNames.italianPlateNo2_Bold),
  },
};

/** The component that draws the app's routes, and the navigator by which the rest of the app moves them. */
export function createNavigator(
  table: StackTable,
  screens: AnyScreens,
  Awaited?: Drawing['Awaited'],
) {
  const course = createCourse(table);
  let drawing: Drawing = { course, screens, Awaited };
  const listeners = new Set<() => void>();
  const getDrawing = () => drawing;
  function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  }
  /** With the screens that were not there at first. */
  function complete(others: AnyScreens) {
    drawing = { course, screens: { ...others, ...screens } };
    for (const listener of listeners) listener();
  }
  const navigator: Navigator = {
    dispatch: (record) => course.dispatch(record),
    state: course.state,
    actionForPath: (path) => pathToAction(table, path),
  };

  function Navigation({ onReady, onStateChange }: NavigationProps) {
    const state = useSyncExternalStore(course.subscribe, course.state, course.state);
    const known = useSyncExternalStore(subscribe, getDrawing, getDrawing);
    const ready = useEffectEvent(() => onReady?.());
    useLayoutEffect(() => course.reportTo(onStateChange), [onStateChange]);
    useEffect(() => ready(), []);
    // The library's container keeps no state here: its views need what else it provides.
    return (
      <NavigationContainer
        theme={theme}
        linking={{ enabled: false, prefixes: [] }}
        documentTitle={{ enabled: false }}
      >
        <DrawingContext value={known}>
          <NavigatorLevel table={table} level={state} />
        </DrawingContext>
      </NavigationContainer>
    );
  }
  return { Navigation, navigator, complete };
}
