/*
 * Frames the steps of the sign-up with a header, a scroll view and a snack bar, behind a spinner
 * while the profile is being posted. The step number in the store picks the title and the body.
 * The bodies dispatch their own actions and report nothing to this component, which learns of
 * progress through that number alone.
 */
import type { ComponentType } from 'react';
import { Animated, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { STANDARD_ANIMATION_DURATION } from '../../base/constants/limits';
import { useNavigation } from '../../base/navigation/useNavigation';
import { clearError } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { CLEAR_REGISTER_EMAIL } from '../../profile/store/consumerActions';
import { getIsPosting } from '../../profile/store/consumerSelectors';
import { useAnimatedTo } from '../../ui/animation/useAnimatedTo';
import { TLAnimatedHeader } from '../../ui/containers/TLAnimatedHeader';
import { TLKeyboardAwareScrollView } from '../../ui/inputs/TLKeyboardAwareScrollView';
import { useKeyboardStatus } from '../../ui/inputs/useKeyboardStatus';
import { SnackBarHost } from '../../ui/snackBar/SnackBarHost';
import { atoms } from '../../ui/theme/theme';
import { BehindSpinner } from '../BehindSpinner';
import { clearRegisterMobile, resetStep } from '../store/actions';
import { getRegistrationStep } from '../store/selectors';
import { RegisterCodeStep } from './RegisterCodeStep';
import { RegisterCredentialsStep } from './RegisterCredentialsStep';
import { RegisterDetailsStep } from './RegisterDetailsStep';

/**
 * A number without an entry, such as 4, gives `undefined`, though the type doesn't say so. The
 * `step &&` guards below then leave out title and body while the header still draws.
 */
const steps: Record<number, { title: string; Body: ComponentType }> = {
  1: { title: 'register.titles.onboarding', Body: RegisterCredentialsStep },
  2: { title: 'register.titles.verify', Body: RegisterCodeStep },
  3: { title: 'register.titles.details', Body: RegisterDetailsStep },
};

/** The redesigned sign-up. The workflows move from step to step; the fourth is the card, on a route of its own. */
export function RegistrationContainer() {
  const registrationStep = useSelector(getRegistrationStep);
  const isCreatingProfile = useSelector(getIsPosting);
  // An open keyboard shrinks the title, takes the space under it from 20 to 0 and adds 60 at the
  // end of the scroll view.
  const isKeyboardShown = useKeyboardStatus();
  const navigation = useNavigation();
  const dispatch = useDispatch();
  // The step number is also the key of the scroll view, so a new step gets a new view that starts
  // at the top.
  const step = steps[registrationStep];
  // The large title reaches below its header.
  const underTitle = useAnimatedTo(isKeyboardShown ? 0 : 20, STANDARD_ANIMATION_DURATION);

  function goBack() {
    // Comes before the branches because the steps read the same error from the store: a refused
    // code would otherwise still be shown on step 1.
    dispatch(clearError());
    if (registrationStep === 1) {
      // Step 1 fills its fields from the store, so without these two actions the e-mail and the
      // number would be back at the next visit.
      dispatch({ type: CLEAR_REGISTER_EMAIL });
      dispatch(clearRegisterMobile());
      navigation.goBack();
    } else if (registrationStep === 2) {
      // No navigation here: the steps share this route, and a changed number is enough to swap the
      // body.
      dispatch(resetStep());
    } else {
      // Reached from step 3 and any other number. Instead of stepping back it opens a sheet, with
      // the keyboard put away first so that it doesn't cover it.
      dismissKeyboard();
      navigation.navigate('registerSkipBottomSheet');
    }
  }

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <BehindSpinner isLoading={isCreatingProfile}>
        <Animated.View style={[atoms.ph3, { paddingBottom: underTitle }]}>
          <TLAnimatedHeader
            title={step && t(step.title)}
            shrinkTitle={isKeyboardShown}
            totalSteps={4}
            currentStep={registrationStep}
            onNavBack={goBack}
          />
        </Animated.View>
        <TLKeyboardAwareScrollView key={registrationStep}>
          <View style={[atoms.flx_grow, atoms.ph3, atoms.pb3]}>{step && <step.Body />}</View>
          {isKeyboardShown && <View style={{ height: 60 }} />}
        </TLKeyboardAwareScrollView>
        <SnackBarHost />
      </BehindSpinner>
    </SafeAreaView>
  );
}
