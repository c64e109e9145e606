import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { TLNextButton } from '../../ui/buttons/TLNextButton';
import { useSinglePress } from '../../ui/buttons/useSinglePress';
import { TLSecuredInput } from '../../ui/inputs/TLSecuredInput';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import { getIsFetchingAuth } from '../store/selectors';
import { passwordReset, requestEmailRecoveryPasswordReset } from './store/actions';
import { getPasswordReset } from './store/selectors';

declare global {
  interface RouteParameters {
    resetPassword: {
      emailRecovery?: boolean;
    };
  }
}

/** The new password; the login with it follows by itself. */
export function ResetPassword({ emailRecovery = false }: ScreenProps<'resetPassword'>) {
  const reset = useSelector(getPasswordReset);
  const isLoggingIn = useSelector(getIsFetchingAuth);
  const dispatch = useDispatch();
  const [{ resetEmail = '', resetToken = '' }] = useState(reset);
  const [password, setPassword] = useState('');

  // The keyboard's key and the button may be pressed together, and the code is good for one of them.
  const submit = useSinglePress(() => {
    const setNewPassword = emailRecovery ? requestEmailRecoveryPasswordReset : passwordReset;
    dispatch(setNewPassword({ resetEmail, resetToken, password }));
  });

  return (
    <TLLoadingContainer
      scroll
      scrollToEnd={Boolean(reset.errorMessage)}
      isLoading={reset.isPosting || reset.isFetching || isLoggingIn}
      header={t('passwordReset.check.title')}
    >
      <TLSecuredInput
        autoFocus
        showPasswordStrengthMeter
        placeholder={t('passwordReset.passwordPlaceholder')}
        accessibilityLabel="password"
        autoCapitalize="none"
        returnKeyType="go"
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={submit}
      />
      <TLErrorText style={atoms.mt3}>{reset.errorMessage}</TLErrorText>
      <TLNextButton
        accessibilityLabel="Reset password"
        style={[atoms.asfe, atoms.mt3]}
        onPress={submit}
      />
    </TLLoadingContainer>
  );
}
