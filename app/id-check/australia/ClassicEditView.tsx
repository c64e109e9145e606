import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { getErrorMessage } from '../../profile/store/consumerSelectors';
import { AddressForm } from '../../register/AddressForm';
import { TLButton } from '../../ui/buttons/TLButton';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLHeader } from '../../ui/text/TLHeader';
import { DetailsInputs } from '../shared/DetailsInputs';
import { Page } from '../shared/Page';
import { getIsPosting } from '../store/selectors';
import type { ProfileEdit } from './useProfileEdit';

export function ClassicEditView({ edit }: { edit: ProfileEdit }) {
  const { home, submitProfile } = edit;
  const isPosting = useSelector(getIsPosting);
  const refusal = useSelector(getErrorMessage);
  const foot = (
    <>
      {refusal ? <TLErrorText>{refusal}</TLErrorText> : null}
      <TLButton
        I18nId="idCheck.auCreditHeader.continue"
        disabled={edit.isUpdating}
        onPress={submitProfile}
      />
    </>
  );
  return (
    <Page isLoading={isPosting} scrollToEnd={Boolean(refusal)} foot={foot}>
      <TLHeader>{t('idCheck.auCreditHeader.edit')}</TLHeader>
      <Paragraph I18nId="idCheck.auCreditHeader.editHint" />
      <DetailsInputs details={edit.editedProfile} onChange={edit.setEditedProfile} />
      <AddressForm
        isScreenFocused={() => false}
        address={home.address}
        onAddressChange={(address) => edit.setHome({ ...home, address })}
        onSubmit={submitProfile}
      />
    </Page>
  );
}
