/*
 * Draws the link that switches edit mode, labelled with what a tap will do.
 */
import { TLBlueLink } from '../../ui/text/TLBlueLink';

export const EditToggle = ({ editMode, onPress }: { editMode: boolean; onPress: () => void }) => (
  <TLBlueLink
    testID="editModeToggleBtn"
    I18nId={editMode ? 'payments.list.done' : 'payments.list.edit'}
    onPress={onPress}
  />
);
