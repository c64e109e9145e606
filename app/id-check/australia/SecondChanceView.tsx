import { t } from '../../i18n/translator';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLListSeparator } from '../../ui/screens/TLListSeparator';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { Page } from '../shared/Page';
import { SkipLink } from '../shared/SkipLink';
import { IdCheckProfileSummary } from './IdCheckProfileSummary';
import type { ProfileEdit } from './useProfileEdit';

interface Props {
  edit: ProfileEdit;
  onEdit: () => void;
  onUseDocument: () => void;
  onSkip: () => void;
}

const text = (key: string) => t(`idCheck.auCreditHeader.${key}`);

/** Redesign, after a refused profile: a document, or a correction. */
export const SecondChanceView = ({ edit, onEdit, onUseDocument, onSkip }: Props) => (
  <Page foot={<SkipLink onPress={onSkip} />}>
    <TLHeader>{text('verifyFailed')}</TLHeader>
    <Paragraph>{text('verifyFailedHint')}</Paragraph>
    <TLButton style={atoms.mv3} onPress={onUseDocument}>
      {text('verifyGovtId')}
    </TLButton>
    <TLListSeparator text={text('or')} />
    <IdCheckProfileSummary
      profile={edit.editedProfile}
      address={edit.home.text}
      editMode={onEdit}
    />
  </Page>
);
