/*
 * Shows the enrollment state as a toggle and sends changes to the store. While mounted, it keeps
 * asking again for as long as the last read has failed, so the switch can appear later without the
 * user doing anything.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { t } from '../../i18n/translator';
import { Toggle } from '../../ui/choice/Toggle';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import * as actions from '../store/actions';
import { getLoyaltyV2NPUFOptInEnabled, getNPUFEnrollment } from '../store/selectors';

const READ_AGAIN_AFTER = 3000;

/** The switch for paying nothing up front. It hides until its position is known. */
export function LoyaltyNPUFSwitcher() {
  const store = useStore<StoreState>();
  const isEnabled = useSelector(getLoyaltyV2NPUFOptInEnabled);
  const { isEnrolled = false, isFetching, error } = useSelector(getNPUFEnrollment);

  useEffect(() => {
    function readIfUnknown() {
      // Reads the store directly, not the rendered value, so the timer sees the current error
      // without being restarted on each change.
      if (getNPUFEnrollment(store.getState()).error) store.dispatch(actions.getNPUFEnrollment());
    }
    readIfUnknown();
    const timer = setInterval(readIfUnknown, READ_AGAIN_AFTER);
    // Without this the timer would go on dispatching after the page is closed.
    return () => clearInterval(timer);
  }, [store]);

  if (error || !isEnabled) return null;
  const label = t('loyaltyV2.benefits.npufSwitcherLabel');
  return (
    <View style={[atoms.flx_row, atoms.aic, atoms.bt, atoms.b__gray90, atoms.mt4, atoms.pt3]}>
      <TLText style={[atoms.flx_i, atoms.f5, atoms.b]}>{label}</TLText>
      <Toggle
        label={label}
        isOn={isEnrolled}
        disabled={isFetching}
        onToggle={(isWanted) => store.dispatch(actions.changeNPUFEnrollment(isWanted))}
      />
    </View>
  );
}
