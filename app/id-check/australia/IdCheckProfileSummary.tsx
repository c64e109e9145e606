import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { dateUtils } from '../../ui/format/dateUtils';
import { TLValidatedTextInput } from '../../ui/inputs/TLValidatedTextInput';
import { useTextScale } from '../../ui/inputs/useTextScale';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { getFullName } from '../shared/names';
import type { PersonalDetails } from '../store/records';

interface Props {
  profile: PersonalDetails;
  /** In one line. */
  address?: string;
  editMode: () => void;
}

const text = (key: string) => t(`idCheck.auCreditHeader.${key}`);

/** What the profile check compared, so that a typing error can be spotted. */
export function IdCheckProfileSummary({
  profile: { givenNames, otherGivenNames, surname, dob },
  address = '',
  editMode,
}: Props) {
  const textScale = useTextScale();
  return (
    <>
      <Paragraph>{text('profileHint')}</Paragraph>
      <TLValidatedTextInput
        editable={false}
        testID="fullName"
        accessibilityLabel="fullName"
        placeholder={text('fullNamePlaceholder')}
        value={getFullName(givenNames, otherGivenNames, surname)}
        style={besideLink}
      >
        <View style={[atoms.absolute, atoms.right_2]}>
          <TLBlueLink onPress={editMode}>{text('editButton')}</TLBlueLink>
        </View>
      </TLValidatedTextInput>
      <TLValidatedTextInput
        editable={false}
        testID="dob"
        accessibilityLabel="dob"
        placeholder={text('dobPlaceholder')}
        value={dateUtils.convertShortToTLFormat(dob)}
      />
      <TLValidatedTextInput
        multiline
        editable={false}
        placeholder={t('register.nameContainer.addressPlaceholder')}
        value={address}
        style={{ height: TWO_LINES * textScale }}
      />
    </>
  );
}

const besideLink = { paddingRight: 110 };
/** A whole address, on small phones too. */
const TWO_LINES = 1.4 * atomSizes.h3;
