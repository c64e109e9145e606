import { useSelector } from 'react-redux';
import { showCountrySearch, showMedicareHelp } from '../../base/navigation/navigationActions';
import { useNavigation } from '../../base/navigation/useNavigation';
import { DriverLicenceFormV2 } from '../forms/DriverLicenceFormV2';
import type { NameSummaryProps } from '../forms/GovernmentIdFormProps';
import { MedicareFormV2 } from '../forms/MedicareFormV2';
import { PassportFormV2 } from '../forms/PassportFormV2';
import type { Documents } from '../forms/useDocuments';
import { getPersonalDetails } from '../shared/getPersonalDetails';
import type { DocumentKind } from '../store/records';
import { getPassportCountries } from '../store/selectors';

/** What the screen keeps for its forms, so that it outlives the spinner. */
export interface KeptForForms extends NameSummaryProps {
  documents: Documents;
}

interface Props extends KeptForForms {
  kind: DocumentKind;
  errorMessage?: string | null;
}

export function GovernmentIdForm({ kind, documents, errorMessage, ...summary }: Props) {
  const navigation = useNavigation();
  const nameFromProfile = useSelector(getPersonalDetails);
  const passportCountries = useSelector(getPassportCountries);
  const common = { nameFromProfile, errorMessage, onSubmit: () => documents.send(kind) };

  switch (kind) {
    case 'driverLicence':
      return <DriverLicenceFormV2 {...common} {...summary} {...documents.licence} />;
    case 'medicare':
      return (
        <MedicareFormV2
          {...common}
          {...documents.medicare}
          showHelp={() => navigation.dispatch(showMedicareHelp())}
        />
      );
    case 'passport':
      return (
        <PassportFormV2
          {...common}
          {...summary}
          {...documents.passport}
          passportCountries={passportCountries}
          countrySearch={() => navigation.dispatch(showCountrySearch())}
          nameFieldsEditable
        />
      );
  }
}
