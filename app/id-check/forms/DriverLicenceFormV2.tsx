/*
 * Draws the Australian driver licence form, in which the state comes first and everything else
 * waits for it. The host owns the licence: edits go out through onDriverLicenceChange and come
 * back as a prop. Submitting goes through useDocumentForm, which is given the checks, the host's
 * onSubmit and what to do about a refused field.
 */
import { useSelector } from 'react-redux';
import { showLicenceHelp } from '../../base/navigation/navigationActions';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { nameAsSent } from '../../register/checks/nameAsSent';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { FormDate } from '../shared/FormDate';
import { nameFields } from '../shared/nameFields';
import type { DriverLicence, PersonalDetails } from '../store/records';
import { AgreeAndContinue } from './AgreeAndContinue';
import { checkAustralianLicence } from './checks';
import { FirstChoice } from './FirstChoice';
import { FormInput } from './FormInput';
import type { GovernmentIdFormProps, NameSummaryProps } from './GovernmentIdFormProps';
import { HelpLink } from './HelpLink';
import { NameSummary, personalFields } from './NameSummary';
import { namePlaceholders } from './namePlaceholders';
import { useClearHints } from './useClearHints';
import { useDocumentForm } from './useDocumentForm';
import { useMismatchNotes } from './useMismatchNotes';

/**
 * The chosen entry is stored as stateCode just as it is written here, and is also passed on to the
 * licence help.
 */
const states = ['NSW', 'QLD', 'SA', 'TAS', 'VIC', 'WA', 'ACT', 'NT'];

interface Props extends GovernmentIdFormProps, NameSummaryProps {
  driverLicence: DriverLicence;
  onDriverLicenceChange: (driverLicence: DriverLicence) => void;
}

export function DriverLicenceFormV2({
  driverLicence,
  onDriverLicenceChange,
  nameFromProfile,
  showName,
  setInEdit,
  errorMessage,
  onSubmit,
}: Props) {
  const navigation = useNavigation();
  const isRedesigned = useSelector(getRegistrationRedesignV1Enabled);
  // The error is included only in the redesign, the layout in which this form shows it itself.
  const clearHints = useClearHints({ withError: isRedesigned });
  // The test is true when a field agrees with the profile. Only the typed value goes through
  // nameAsSent, so the profile must already be in that form or equal names would count as
  // different.
  const noteOn = useMismatchNotes(
    (field: keyof PersonalDetails) => nameAsSent(driverLicence[field]) === nameFromProfile[field],
  );
  const form = useDocumentForm({
    document: driverLicence,
    onChange: onDriverLicenceChange,
    // Being a function, this checks the licence when it is called and not at each render.
    checks: () => checkAustralianLicence(driverLicence),
    // In the classic layout a refused name or birth date may be standing in the read-only summary,
    // where it cannot be corrected, so the host is asked for the inputs. A refused licenceNumber
    // is not among personalFields and leaves the summary as it is.
    onRefused: (field) => personalFields.includes(field) && setInEdit(true),
    onSubmit,
  });
  const { stateCode } = driverLicence;
  // Only the redesign's inputs get an id, so surname becomes surnameInput there and undefined in
  // the classic layout.
  const testID = (field: string) => (isRedesigned ? `${field}Input` : undefined);

  // These inputs take the place of the summary, so they are mounted only in the redesign or once
  // the host has turned showName off. Each entry of nameFields pairs a field with the one that
  // follows it.
  const personalInputs = (
    <>
      {nameFields.map(([field, next]) => (
        <FormInput
          key={field}
          {...form.text(field, next)}
          {...noteOn(field)}
          isRedesigned={isRedesigned}
          placeholder={namePlaceholders(isRedesigned)[field]}
          accessibilityLabel={field}
          testID={testID(field)}
          autoCapitalize={isRedesigned ? 'words' : undefined}
        />
      ))}
      <FormDate
        {...form.date('dob')}
        {...noteOn('dob')}
        isRedesigned={isRedesigned}
        caption={isRedesigned ? t('idCheck.formFields.dob') : 'Date of birth'}
        accessibilityLabel="dob"
        testID={testID('dob')}
      />
    </>
  );

  // The middle names are left out of the fields that must be filled, because the checks accept a
  // licence without them. The classic layout passes the same error message on, but
  // AgreeAndContinue does not draw it there.
  return (
    <>
      <FirstChoice
        isRedesigned={isRedesigned}
        choices={states}
        chosen={stateCode}
        placeholder={isRedesigned ? t('idCheck.formFields.state') : 'State'}
        containerTitle={t('idCheck.formFields.stateSelector')}
        onOpen={clearHints}
        onChoose={(state) => form.fieldDidChange('stateCode', state)}
      />
      {stateCode && (
        <>
          <FormInput
            {...form.text('licenceNumber')}
            isRedesigned={isRedesigned}
            placeholder={t('idCheck.formFields.licenceNumber')}
            accessibilityLabel="licenceNumber"
            testID={testID('licenceNumber')}
            maxLength={10}
            returnKeyType="done"
          />
          <HelpLink onPress={() => navigation.dispatch(showLicenceHelp(stateCode))} />
          {showName && !isRedesigned ? (
            <NameSummary details={driverLicence} onEdit={() => setInEdit(true)} />
          ) : (
            personalInputs
          )}
          <AgreeAndContinue
            isRedesigned={isRedesigned}
            allFieldsFilled={form.allFieldsFilled('givenNames', 'surname', 'dob', 'licenceNumber')}
            errorMessage={errorMessage}
            onPress={form.submit}
          />
        </>
      )}
    </>
  );
}
