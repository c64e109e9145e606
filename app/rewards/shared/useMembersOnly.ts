import { useNavigation } from '../../base/navigation/useNavigation';

/** For what only members can do: all others are invited to join, and the events tell from where. */
export function useMembersOnly(isEnrolled: boolean, currentScreen: string) {
  const navigation = useNavigation();
  return (triggerContext: string, proceed: () => void) => {
    if (isEnrolled) proceed();
    else
      navigation.navigate('loyaltyOptInBottomSheet', {
        logParams: { currentScreen, triggerContext },
      });
  };
}
