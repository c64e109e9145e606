import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { getFormattedAddress } from '../../profile/store/consumerSelectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { dateUtils } from '../../ui/format/dateUtils';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { LabelledValue } from '../shared/LabelledValue';
import { Page } from '../shared/Page';
import type { PersonalDetails } from '../store/records';

interface Props {
  profile: PersonalDetails;
  onEdit: () => void;
  onUseDocument: () => void;
}

/** Classic, after a refused profile. */
export function ReviewView({ profile, onEdit, onUseDocument }: Props) {
  const address = useSelector(getFormattedAddress);
  return (
    <Page foot={<TLButton I18nId="idCheck.auCreditHeader.continue" onPress={onUseDocument} />}>
      <TLHeader>{t('idCheck.auCreditHeader.review')}</TLHeader>
      <Paragraph I18nId="idCheck.auCreditHeader.reviewHint" />
      <View style={[atoms.asfe, atoms.mt3]}>
        <TLBlueLink I18nId="idCheck.auCreditHeader.editButton" onPress={onEdit} />
      </View>
      <LabelledValue
        I18nId="register.nameContainer.givenNamePlaceholder"
        value={profile.givenNames}
      />
      <LabelledValue
        I18nId="register.nameContainer.otherNamesPlaceholder"
        value={profile.otherGivenNames}
      />
      <LabelledValue I18nId="register.nameContainer.surnamePlaceholder" value={profile.surname} />
      <LabelledValue
        I18nId="register.nameContainer.DOB"
        value={dateUtils.convertShortToTLFormat(profile.dob)}
      />
      <LabelledValue I18nId="idCheck.auCreditHeader.address" value={address} />
    </Page>
  );
}
