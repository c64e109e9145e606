import { useEffect, useRef } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ChevronIcon, ChevronIconThin } from '../../icons/IconIndex';
import { hidePaymentRescheduletooltip } from '../../orders/store/actions';
import { eventName } from '../../services/analytics/eventName';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import type { SheetHandle } from '../../ui/sheets/useSheet';
import { SpokenTitle } from '../../ui/text/SpokenTitle';
import { TLText } from '../../ui/text/TLText';
import { clearOfBar } from '../../ui/theme/clearOfBar';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';

export interface OrderOption {
  /** Of its text. */
  key: string;
  /** At once, while the sheet is still there. */
  prepare?: () => void;
  /** When the sheet has slid away. */
  step: () => void;
  event: string;
  /** Left out: the screen that the step opens closes the sheet's route. */
  goBack?: boolean;
}

interface Props {
  options: readonly OrderOption[];
  isRedesign?: boolean;
}

export function OptionsSheet({ options, isRedesign = false }: Props) {
  const dispatch = useDispatch();
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => {
    dispatch(hidePaymentRescheduletooltip());
    ProductAnalytics.logEvent(eventName('Order - Options', isRedesign));
  }, [dispatch, isRedesign]);

  function choose({ prepare, step, event, goBack = false }: OrderOption) {
    prepare?.();
    sheet.current?.closeBottomSheetAndDo(() => {
      step();
      ProductAnalytics.logEvent(event);
    }, goBack);
  }

  const Chevron = isRedesign ? ChevronIconThin : ChevronIcon;
  return (
    <TLBottomSheet scroll ref={sheet} hidePill={isRedesign} extraHeaderHeight={-40}>
      <View style={body}>
        <SpokenTitle I18nId="orders.optionsButton" />
        {options.map((option, place) => (
          <TouchableOpacity
            key={option.key}
            accessibilityRole="button"
            testID={`orderOptionsButton-${option.key}`}
            style={[atoms.flx_row, atoms.aic, atoms.pv3, isRedesign && place > 0 && line]}
            onPress={() => choose(option)}
          >
            <TLText I18nId={option.key} style={[atoms.flx_i, atoms.f5, !isRedesign && atoms.b]} />
            <Chevron size={18} color={palette.black} />
          </TouchableOpacity>
        ))}
      </View>
    </TLBottomSheet>
  );
}

const body = [atoms.ph4, clearOfBar(atomSizes.pb3)];
const line = [atoms.bt, atoms.b__gray90];
