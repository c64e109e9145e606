/*
 * Draws the two tabs that switch between the saved methods and a new card. The store knows which
 * one is in use, and a press only dispatches an action, so the tabs redraw when the store changes.
 */
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import {
  useNewPaymentMethod as toNewCard,
  useExistingPaymentMethod as toSavedMethods,
} from '../store/actions';
import { getNewCardTabSelected } from '../store/selectors';

/**
 * The two action creators are named like hooks but run in press handlers. Under their own names a
 * lint rule for hooks would take them for such.
 */
export function ChooserTabs() {
  const dispatch = useDispatch();
  const isOnNewCard = useSelector(getNewCardTabSelected);
  return (
    <View accessibilityRole="tablist" style={atoms.flx_row}>
      <Tab
        I18nId="payments.container.paymentMethodsTab"
        isInUse={!isOnNewCard}
        innerSide={[atoms.br, { borderBottomRightRadius: 5 }]}
        onPress={() => dispatch(toSavedMethods())}
      />
      <Tab
        I18nId="payments.container.newCardTab"
        isInUse={isOnNewCard}
        innerSide={[atoms.bl, { borderBottomLeftRadius: 5 }]}
        onPress={() => dispatch(toNewCard())}
      />
    </View>
  );
}

interface Props {
  I18nId: string;
  isInUse: boolean;
  /**
   * The border and rounded corner towards the other tab: right for the first, left for the second.
   * Used only while the tab is not in use.
   */
  innerSide: StyleProp<ViewStyle>;
  onPress: () => void;
}

const Tab = ({ I18nId, isInUse, innerSide, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="tab"
    aria-selected={isInUse}
    style={[atoms.w_50, atoms.jcc, atoms.pv3, atoms.ph2, !isInUse && [recessed, innerSide]]}
    onPress={onPress}
  >
    <TLText I18nId={I18nId} style={[atoms.f6, atoms.b, atoms.tc, !isInUse && atoms.darkGray]} />
  </TouchableOpacity>
);

/**
 * The tab not in use is grey with a line below; the other has neither and so runs on into the
 * content.
 */
const recessed = [atoms.bg_lightGray, atoms.bb, atoms.b__strokeGray];
