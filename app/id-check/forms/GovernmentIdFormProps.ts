import type { PersonalDetails } from '../store/records';

/** What each of the three Australian document forms takes. */
export interface GovernmentIdFormProps {
  nameFromProfile: PersonalDetails;
  /** Once all checks have passed. */
  onSubmit: () => void;
  /** The service's answer. In the classic layout the host shows it. */
  errorMessage?: string | null;
}

/** Classic layout: names and birth date stand there read-only until the host is asked for the fields. */
export interface NameSummaryProps {
  showName: boolean;
  setInEdit: (inEdit: boolean) => void;
}
