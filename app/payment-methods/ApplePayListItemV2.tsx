/*
 * Draws the Apple Pay row in the outlined style, with the props of the plain row and two more. The
 * parent owns the selection, and a press anywhere on the row goes to its onPress. The preferred
 * label appears either as small text under the name or as a pill beside it, never as both.
 */
import { TouchableOpacity, View } from 'react-native';
import { ChevronIconThin } from '../icons/free/ChevronIconThin';
import { TLRadioButton } from '../ui/choice/TLRadioButton';
import { TLText } from '../ui/text/TLText';
import { atoms, palette } from '../ui/theme/theme';
import type { ApplePayListItemProps } from './ApplePayListItem';
import { ApplePayMark } from './rows/marks';
import { PreferredPill } from './rows/PreferredPill';
import { markWidth, outlined, roundBottom, row } from './rows/rowStyles';

/**
 * Both flags default to false, so a parent that passes just the plain row's props gets the text
 * label and no chevron.
 */
interface Props extends ApplePayListItemProps {
  /** The label is a pill. */
  isProfileScreensRedesignV1Enabled?: boolean;
  /** Shows the chevron. */
  profilePaymentMethods?: boolean;
}

/**
 * Shared by the text and the pill, so that both forms say the same.
 */
const LABEL = 'cards.applePayListItem.preferredLabel';

/** Closes a group of outlined rows. */
export function ApplePayListItemV2({
  selected = false,
  onPress,
  selectable = false,
  showPreferredLabel = false,
  marginVertical = true,
  isProfileScreensRedesignV1Enabled: hasPill = false,
  profilePaymentMethods = false,
}: Props) {
  // Selection is needed as well as the flag. With both true, hasPill picks the form: true gives
  // the pill, false the text. If either is false, hasPill changes nothing.
  const isLabelled = showPreferredLabel && selected;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={selected}
      style={[row, outlined, atoms.bw3, roundBottom, marginVertical && atoms.mv1]}
      onPress={onPress}
    >
      <ApplePayMark width={markWidth} />
      <View style={[atoms.flx_i, atoms.flx_row, atoms.aic, { flexWrap: 'wrap' }]}>
        <View style={atoms.mr2}>
          <TLText I18nId="cards.applePayListItem.applePay" style={atoms.f5} />
          {isLabelled && !hasPill && <TLText I18nId={LABEL} style={atoms.f7} />}
        </View>
        {isLabelled && hasPill && <PreferredPill I18nId={LABEL} />}
      </View>
      {selectable && <TLRadioButton checked selected={selected} />}
      {profilePaymentMethods && <ChevronIconThin size={18} color={palette.gray80} />}
    </TouchableOpacity>
  );
}
