import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLValidatedInput } from '../../ui/inputs/TLValidatedInput';
import { TLSeparator } from '../../ui/layout/TLSeparator';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import { SwitchRow } from '../SwitchRow';
import { getErrorMessage, getIsPosting } from '../store/consumerSelectors';
import { useFocusOnOpening } from '../useFocusOnOpening';
import type { NewAddress } from './useNewAddress';

interface Props {
  typed: NewAddress;
  /** Where the address itself is entered. */
  children: ReactNode;
  link?: ReactNode;
  extraScrollHeight?: number;
  /** Without it there is nothing to save yet. */
  onSave?: () => void;
}

const text = (name: string) => t(`consumer.deliveryAddress.addDeliveryAddress.${name}`);

/** What both ways of adding a delivery address ask for. */
export function NewAddressFrame({ typed, children, link, extraScrollHeight, onSave }: Props) {
  const errorMessage = useSelector(getErrorMessage);
  const isPosting = useSelector(getIsPosting);
  const nameField = useFocusOnOpening();
  return (
    <TLLoadingContainer scroll extraScrollHeight={extraScrollHeight} header={text('header')}>
      <TLValidatedInput
        ref={nameField}
        placeholder={text('name')}
        accessibilityLabel="delivery name"
        autoComplete="name"
        value={typed.name}
        returnKeyType="next"
        onChangeText={(name) => typed.change({ name })}
      />
      <TLValidatedInput
        placeholder={text('phoneNumber')}
        accessibilityLabel="phone number"
        value={typed.phoneNumber}
        error={typed.phoneError}
        autoComplete="tel"
        keyboardType="numeric"
        returnKeyType="next"
        onChangeText={typed.changePhone}
      />
      {children}
      {errorMessage ? <TLErrorText style={atoms.mt2}>{errorMessage}</TLErrorText> : null}
      {link}
      <TLSeparator style={atoms.mt3} />
      <SwitchRow
        label={text('setAsPreferred')}
        isOn={typed.preferred}
        onToggle={(preferred) => typed.change({ preferred })}
      />
      {onSave && (
        <TLButton disabled={isPosting} onPress={onSave}>
          {isPosting ? t('consumer.cta.submitting') : text('cta.save')}
        </TLButton>
      )}
    </TLLoadingContainer>
  );
}
