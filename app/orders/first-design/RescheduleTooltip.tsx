/*
 * Shows a hint bubble for as long as the store says so. Pressing the bubble or its close button
 * dispatches the same action, and the changed store value then takes the bubble away; no local
 * state is involved.
 */
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { atoms, palette } from '../../ui/theme/theme';
import { TooltipBubble } from '../../ui/tips/TooltipBubble';
import { hidePaymentRescheduletooltip } from '../store/actions';
import { getShowPaymentRescheduleTooltip } from '../store/selectors';

/** Points at the order's options. It lies over the whole page: a press anywhere only hides it. */
export function RescheduleTooltip() {
  const dispatch = useDispatch();
  const isShown = useSelector(getShowPaymentRescheduleTooltip);
  // This return has to stay below both hooks, since React needs the same hooks in the same order
  // at each drawing.
  if (!isShown) return null;
  const hide = () => dispatch(hidePaymentRescheduletooltip());
  return (
    <TooltipBubble
      title={t('orders.orderContainer.tooltip.title')}
      body={t('orders.orderContainer.tooltip.body')}
      onPress={hide}
      style={[atoms.absolute_fill, atoms.ph2, atoms.pt1]}
      triangleStyle={{ right: 12 }}
    >
      <TLCloseButton relative small color={palette.white} onPress={hide} />
    </TooltipBubble>
  );
}
