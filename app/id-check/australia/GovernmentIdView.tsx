import { useDispatch, useSelector } from 'react-redux';
import { clearError } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { TLPickerNew } from '../../ui/pickers/TLPickerNew';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { ChoiceFace } from '../forms/ChoiceFace';
import { getFriendlyIdNames } from '../shared/names';
import { Page } from '../shared/Page';
import { SkipLink } from '../shared/SkipLink';
import { getErrorMessage, getIsPosting } from '../store/selectors';
import { BureauHint } from './BureauHint';
import { GovernmentIdForm, type KeptForForms } from './GovernmentIdForm';

/** Redesign: the document is chosen from a list. */
export function GovernmentIdView({ onSkip, ...kept }: KeptForForms & { onSkip: () => void }) {
  const { available, selected: selectedDocument, select } = kept.documents;
  const dispatch = useDispatch();
  const countryCode = useSelector(getCountryCode);
  const isPosting = useSelector(getIsPosting);
  const errorMessage = useSelector(getErrorMessage);
  const isAboutProfile = errorMessage === t('idCheck.reducer.defaultSoftCheckError');
  const label = selectedDocument ? getFriendlyIdNames(selectedDocument, countryCode) : '';

  return (
    <Page
      isLoading={isPosting}
      scrollToEnd={Boolean(errorMessage)}
      foot={<SkipLink onPress={onSkip} />}
    >
      <TLHeader>{t('idCheck.titleV2')}</TLHeader>
      <Paragraph testID="idDescription" I18nId="idCheck.idCheckForm.verifyV2" />
      <TLPickerNew
        containerTitle={t('idCheck.idCheckForm.containerTitle')}
        items={available.map((value) => ({ label: getFriendlyIdNames(value, countryCode), value }))}
        selectedItem={{ label, value: selectedDocument }}
        onItemSelected={({ value }) => {
          dispatch(clearError());
          select(value);
        }}
        accessibilityLabel={label}
        renderInput={() => <ChoiceFace isRedesigned label={label} />}
      />
      {selectedDocument && (
        <GovernmentIdForm
          {...kept}
          kind={selectedDocument}
          errorMessage={isAboutProfile ? null : errorMessage}
        />
      )}
      {isAboutProfile && <TLErrorText style={atoms.mt3}>{errorMessage}</TLErrorText>}
      <BureauHint style={atoms.mt3} />
    </Page>
  );
}
