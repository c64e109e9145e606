import type { NavigationHandle, StackOptions } from '../../../base/navigation/table';
import { t } from '../../../i18n/translator';
import { headerConfig } from '../../../ui/header/header';
import { palette } from '../../../ui/theme/theme';
import { animated, defaultTransition } from '../transitions';

// How routes are presented. Each record lies over the defaults of the route's stack.

export const noHeader: StackOptions = { headerShown: false };
export const noSwipeBack: StackOptions = { gestureEnabled: false };
export const noBackButton: StackOptions = { headerLeft: () => null };
export const noBackTitle: StackOptions = { headerBackTitle: '' };
export const whiteCard: StackOptions = { cardStyle: { backgroundColor: palette.white } };

/** An ordinary screen of a stack. */
export const pushed: StackOptions = {
  ...animated,
  ...defaultTransition,
  ...whiteCard,
};

/** The screen beneath stays visible. */
export const fadingSheet: StackOptions = {
  presentation: 'transparentModal',
  cardStyle: { backgroundColor: 'transparent' },
};
export const sheet: StackOptions = { ...fadingSheet, animation: 'none' };
/** Moves in automated tests, too. */
export const alwaysFadingSheet: StackOptions = { ...fadingSheet, animation: 'default' };

export const blackBack = (navigation: NavigationHandle) =>
  headerConfig(navigation, undefined, undefined, palette.black);

/** A text stands beside the back arrow and not in the middle. */
export const textOnBack = (navigation: NavigationHandle, text: string): StackOptions => ({
  ...blackBack(navigation),
  headerBackTitle: text,
  // Phones would give it half the header and break it there. It breaks only where a button needs the room.
  headerLeftContainerStyle: { flexBasis: 'auto', flexShrink: 1 },
  headerTitleContainerStyle: { marginLeft: 0, marginRight: 0 },
  headerRightContainerStyle: { flexBasis: 'auto' },
});

export const backTo = (textKey: string) => (navigation: NavigationHandle) =>
  textOnBack(navigation, t(textKey));

/** The route's parameter `title` stands beside the back arrow. */
export const titleOnBack = (navigation: NavigationHandle): StackOptions => ({
  ...textOnBack(navigation, navigation.state.params?.title ?? ''),
  title: '',
});
