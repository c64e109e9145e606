/*
 * Draws the title above the tabs and, at the right below it, the link that switches edit mode. The
 * mode itself belongs to the parent; a press only reports back.
 */
import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { EditToggle } from '../rows/EditToggle';
import type { Card } from '../store/records';

interface Props {
  cards: readonly Card[];
  editMode: boolean;
  showEdit: boolean;
  toggleEditMode: () => void;
}

/**
 * The link needs the parent's consent and at least two cards.
 */
export const PaymentListHeader = ({ cards, editMode, showEdit, toggleEditMode }: Props) => (
  <View style={atoms.mb2}>
    <TLHeader subheader={t('cards.paymentContainer.paymentTitle')} subheaderStyle={atoms.mt2}>
      {t('cards.paymentContainer.selectPaymentMethodsTab')}
    </TLHeader>
    <View style={[atoms.aife, atoms.jcc, linkRoom]}>
      {showEdit && cards.length > 1 && <EditToggle editMode={editMode} onPress={toggleEditMode} />}
    </View>
  </View>
);

// Kept without the link too: the tabs below stay where they are.
const linkRoom = { height: 24 };
