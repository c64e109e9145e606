import type { StackHeaderLeftProps } from '@react-navigation/stack';
import { toRouteNamed } from '../../base/navigation/navigationActions';
import type { NavigationHandle, StackOptions } from '../../base/navigation/table';
import { TLBackButton } from '../iconButtons/TLBackButton';
import { TLCloseButton } from '../iconButtons/TLCloseButton';
import { atoms, palette } from '../theme/theme';

const routesWithoutBackButton = ['preApproval', 'registerAddCard'];

/** While one of these routes is in front, the status bar has the primary colour. */
export const customStatusBarSceneKeys = [
  'launchRoot',
  'pinCodePrompt',
  'registerForPushNotifications',
  'onboarding',
  'inStoreTutorialGlobalModal',
];

interface HeaderOptions {
  border?: boolean;
  /** Where the back button leads; left out: one step back. */
  navigateOnBack?: string;
}
const nothing = () => null;
const whiteHeader = { backgroundColor: palette.white };

/** The app's header: the route's parameter `title` between a back button and `headerRight`. */
export function headerConfig(
  navigation: NavigationHandle,
  { border = false, navigateOnBack }: HeaderOptions = {},
  headerRight: StackOptions['headerRight'] = nothing,
  backColor: string = palette.secondary,
): StackOptions {
  const { routeName, params } = navigation.state;
  const back = () =>
    navigateOnBack ? navigation.dispatch(toRouteNamed(navigateOnBack)) : navigation.goBack();
  const backButton = ({ label }: StackHeaderLeftProps) => (
    <TLBackButton text={label} color={backColor} style={{ flexShrink: 1 }} onPress={back} />
  );
  return {
    title: params?.title ?? '',
    headerTintColor: palette.secondary,
    headerTitleStyle: [atoms.ff_italianPlateNo2_Regular, atoms.black, atoms.tc, { fontSize: 12 }],
    headerTitleAlign: 'center',
    headerLeft: routesWithoutBackButton.includes(routeName) ? nothing : backButton,
    headerRight,
    headerShadowVisible: border,
    headerStyle: [whiteHeader, border && { elevation: 2 }],
  };
}

/** A close button for `headerRight`: back to the first screen of the stack. */
export const returnToTop = (navigation: NavigationHandle) => () => (
  <TLCloseButton
    relative
    type="thicker"
    buttonStyle={atoms.pa3}
    onPress={() => navigation.popToTop()}
  />
);

export const onboardingNavigationOptions: StackOptions = {
  headerShadowVisible: false,
  headerStyle: whiteHeader,
};
