/*
 * Lets the user pick one of the documents still to be verified and shows the matching form, or a
 * spinner while a request runs. `useDocuments` holds the choice and the typed values; the forms
 * get them as props and report back through `submit`. From there the document is sent directly in
 * New Zealand and after the terms elsewhere. Help, terms and the country search belong to the
 * host, which passes in functions to open them.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { TLActivityIndicator } from '../../ui/loading/TLActivityIndicator';
import { TLPicker } from '../../ui/pickers/TLPicker';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { ChoiceFace } from '../forms/ChoiceFace';
import { useDocuments } from '../forms/useDocuments';
import { getFriendlyIdNames } from '../shared/names';
import { getPassportCountries } from '../store/selectors';
import { MedicareFormV1 } from './MedicareFormV1';
import { NZLicenceFormV1 } from './NZLicenceFormV1';
import { PassportFormV1 } from './PassportFormV1';

interface Props {
  isPosting: boolean;
  errorMessage: string | null;
  showLicenceHelp: (stateCode: string) => void;
  showMedicareHelp: () => void;
  /**
   * Has to call `onContinue` once the user goes on; outside New Zealand nothing is sent without
   * that call.
   */
  showIdCheckTerms: (onContinue: () => void) => void;
  showCountrySearch: () => void;
}

/** One of the documents that are still to be verified, and its form. */
export function IdCheckFormV1({
  isPosting,
  errorMessage,
  showLicenceHelp,
  showMedicareHelp,
  showIdCheckTerms,
  showCountrySearch,
}: Props) {
  const countryCode = useSelector(getCountryCode);
  const passportCountries = useSelector(getPassportCountries);
  // The values live here and not in the forms, so they survive the spinner taking a form's place
  // and a switch to another document. Without `followsProfile` the profile fills them in only at
  // the start.
  const documents = useDocuments({ followsProfile: false });
  const { available, selected: selectedIdType } = documents;
  // Also decides whether names can be edited in New Zealand: with one document left they are
  // locked on the licence and the passport. Elsewhere the passport's names stay editable.
  const hasChoice = available.length > 1;
  const isNZ = countryCode === 'NZ';

  function submit() {
    dismissKeyboard();
    // The callback keeps the document as it was when submit was pressed, however long the terms
    // stay open. With nothing selected it does nothing.
    const send = () => selectedIdType && documents.send(selectedIdType);
    if (isNZ) send();
    else showIdCheckTerms(send);
  }

  // The order matters: posting hides any form, and Medicare and passport are settled first, so
  // what remains selected after them is a driver licence.
  function body() {
    if (isPosting) return <TLActivityIndicator style={[atoms.asc, atoms.mt5]} />;
    if (selectedIdType === 'medicare') {
      return (
        <MedicareFormV1 {...documents.medicare} showHelp={showMedicareHelp} onSubmit={submit} />
      );
    }
    if (selectedIdType === 'passport') {
      return (
        <PassportFormV1
          {...documents.passport}
          passportCountries={passportCountries}
          countrySearch={showCountrySearch}
          nameFieldsEditable={!isNZ || hasChoice}
          onSubmit={submit}
        />
      );
    }
    if (selectedIdType && isNZ) {
      return (
        <NZLicenceFormV1
          {...documents.licence}
          nameFieldsEditable={hasChoice}
          showHelp={showLicenceHelp}
          onSubmit={submit}
        />
      );
    }
    // Australian licences are taken on Australia's own screen.
    if (selectedIdType && countryCode === 'AU') return null;
    // Reached with nothing selected, as when the last document has been verified, or with a
    // licence in a country other than Australia and New Zealand.
    return <Paragraph I18nId="idCheck.passportFormFields.identificationUnavailable" />;
  }

  const items = available.map((value) => ({
    label: getFriendlyIdNames(value, countryCode),
    value,
  }));
  // Undefined when nothing is selected; the picker's face then shows an empty label.
  const selectedItem = items.find(({ value }) => value === selectedIdType);
  return (
    <View style={[atoms.ph4, atoms.pb5]}>
      <TLHeader>{t('idCheck.idCheckForm.title')}</TLHeader>
      <Paragraph I18nId="idCheck.idCheckForm.verify" />
      <TLPicker
        items={items}
        selectedItem={selectedItem}
        onItemSelected={({ value }) => documents.select(value)}
        renderInput={() => (
          <ChoiceFace
            testID="userFacingSelectedId"
            label={selectedItem?.label ?? ''}
            isGreyed={!hasChoice}
          />
        )}
      />
      {errorMessage && !isPosting ? (
        <TLErrorText style={atoms.mt3}>{errorMessage}</TLErrorText>
      ) : null}
      {body()}
    </View>
  );
}
