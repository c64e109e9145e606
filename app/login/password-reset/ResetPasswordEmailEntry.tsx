import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { TLNextButton } from '../../ui/buttons/TLNextButton';
import { TLInput } from '../../ui/inputs/TLInput';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import { fetchEmailInformation } from './store/actions';
import { getPasswordReset } from './store/selectors';

declare global {
  interface RouteParameters {
    resetPasswordEmailEntry: {
      resetEmail?: string;
    };
  }
}

/** Whose password is to be set anew. */
export function ResetPasswordEmailEntry({
  resetEmail = '',
}: RouteParameters['resetPasswordEmailEntry']) {
  const { isFetching, errorMessage } = useSelector(getPasswordReset);
  const dispatch = useDispatch();
  const [email, setEmail] = useState(resetEmail);
  const submit = () => dispatch(fetchEmailInformation(email));

  return (
    <TLLoadingContainer isLoading={isFetching} header={t('passwordReset.emailEntry.title')}>
      <TLInput
        placeholder={t('passwordReset.emailEntry.emailPlaceholder')}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        returnKeyType="next"
        value={email}
        style={atoms.f4}
        onChangeText={setEmail}
        onSubmitEditing={submit}
      />
      <TLNextButton style={[atoms.asfe, atoms.mt3]} onPress={submit} />
      <TLErrorText style={atoms.mt3}>{errorMessage}</TLErrorText>
    </TLLoadingContainer>
  );
}
