import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useSyncExternalStore } from 'react';
import { TextInput } from 'react-native';
import { enableScreens } from 'react-native-screens';
import type { AnyScreens } from '../../../base/Feature';
import type { Navigator } from '../../../base/navigation/NavigationService';
import type { StackTable } from '../../../base/navigation/table';
import { palette } from '../../../ui/theme/theme';
import { DrawingContext } from './contexts';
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

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: palette.white } };

/** The component that draws the app's routes, and the navigator by which the rest of the app moves them. */
export function createNavigator(table: StackTable, screens: AnyScreens) {
  const course = createCourse(table);
  const drawing = { course, screens };
  const navigator: Navigator = {
    dispatch: (record) => course.dispatch(record),
    state: course.state,
    actionForPath: (path) => pathToAction(table, path),
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once, at start-up
  function Navigation({ onReady, onStateChange }: NavigationProps) {
    const state = useSyncExternalStore(course.subscribe, course.state, course.state);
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
        <DrawingContext value={drawing}>
          <NavigatorLevel table={table} level={state} />
        </DrawingContext>
      </NavigationContainer>
    );
  }
  return { Navigation, navigator };
}
