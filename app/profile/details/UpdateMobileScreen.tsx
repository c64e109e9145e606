/*
 * Keeps the mobile number being typed and dispatches it on submitting, and takes over the stored
 * form of the number once the update has finished.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { startUpdateConsumerMobile } from '../store/consumerActions';
import { getMobileNumber, getUpdateFinished } from '../store/consumerSelectors';
import { ContactForm } from './ContactForm';

export function UpdateMobileScreen() {
  const dispatch = useDispatch();
  const stored = useSelector(getMobileNumber);
  const isFinished = useSelector(getUpdateFinished);
  const [mobile, setMobile] = useState(stored ?? '');

  // The service writes the number in its own way.
  useEffect(() => {
    // Runs again if the stored number changes after the finish. Typing is no dependency, so it
    // isn't overwritten; until then the field equals the stored number and the button is off.
    if (isFinished) setMobile(stored ?? '');
  }, [isFinished, stored]);

  return (
    <ContactForm
      name="updateMobile"
      finishedText={t('consumer.deliveryAddress.updateMobile.updated')}
      stored={stored}
      input={{
        value: mobile,
        placeholder: t('consumer.deliveryAddress.updateMobile.mobile'),
        accessibilityLabel: 'mobileNumber',
        keyboardType: 'numeric',
        autoComplete: 'tel',
        onChangeText: setMobile,
      }}
      onSubmit={() => dispatch(startUpdateConsumerMobile(mobile))}
    />
  );
}
