/*
 * Draws the title of the list and the toggle of edit mode, whose state the caller holds.
 */
import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { EditToggle } from '../rows/EditToggle';
import type { Card } from '../store/records';

interface Props {
  /**
   * Only the number of cards matters here.
   */
  cards: readonly Card[];
  editMode: boolean;
  toggleEditMode: () => void;
}

/**
 * The toggle needs at least two cards, so an only card gets no way into edit mode here.
 */
export const PaymentListHeader = ({ cards, editMode, toggleEditMode }: Props) => (
  <View style={[atoms.flx_row, atoms.aic, atoms.jcsb, atoms.mb3]}>
    <View style={atoms.flx_i}>
      <TLHeader headerStyle={atoms.f3}>{t('payments.container.paymentMethodsTab')}</TLHeader>
    </View>
    {cards.length > 1 && <EditToggle editMode={editMode} onPress={toggleEditMode} />}
  </View>
);
