/*
 * Shows the sample licence for the state passed as a route parameter.
 */
import type { ScreenProps } from '../../base/navigation/table';
import { sampleLicences } from '../images/sampleCards';
import { HelpCard } from './HelpCard';

declare global {
  interface RouteParameters {
    /** An Australian state, or "NZ". */
    licenceHelpModal: { stateCode?: string };
  }
}

export function LicenceHelpModal({ navigation }: ScreenProps<'licenceHelpModal'>) {
  // A missing state falls back to NSW; a code without a sample leaves the modal empty.
  const stateCode = navigation.state.params?.stateCode ?? 'NSW';
  return <HelpCard card={sampleLicences[stateCode]} />;
}
