/*
 * Keeps the e-mail address being typed and dispatches it on submitting; ContactForm draws the
 * rest.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { startUpdateConsumerEmail } from '../store/consumerActions';
import { getEmail } from '../store/consumerSelectors';
import { ContactForm } from './ContactForm';

export function UpdateEmailScreen() {
  const dispatch = useDispatch();
  const stored = useSelector(getEmail);
  // The stored address is read for the first render alone, so a later change in the store leaves
  // the typed text as it is. Null becomes an empty string.
  const [email, setEmail] = useState(stored ?? '');
  return (
    <ContactForm
      name="updateEmail"
      finishedText={t('consumer.deliveryAddress.updateEmail.finished')}
      stored={stored}
      input={{
        value: email,
        placeholder: t('consumer.deliveryAddress.updateEmail.header'),
        accessibilityLabel: 'email',
        keyboardType: 'email-address',
        autoComplete: 'email',
        autoCapitalize: 'none',
        onChangeText: setEmail,
      }}
      onSubmit={() => dispatch(startUpdateConsumerEmail(email))}
    />
  );
}
