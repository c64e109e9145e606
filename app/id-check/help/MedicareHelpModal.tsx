/*
 * Shows the Medicare sample card in the shared help modal.
 */
import { sampleMedicareCard } from '../images/sampleCards';
import { HelpCard } from './HelpCard';

export const MedicareHelpModal = () => <HelpCard card={sampleMedicareCard} />;
