/*
 * Draws the switches for biometric and PIN login, with labels from the screen that uses them.
 * Their positions come from the store: a press dispatches the wish, and the switch moves only when
 * the stored value changes.
 */
import { useDispatch, useSelector } from 'react-redux';
import { togglePinCode, toggleTouchID } from '../../login/store/actions';
import { getPinCodeEnabledForUser, getTouchIDEnabledForUser } from '../../login/store/selectors';
import { TLSeparator } from '../../ui/layout/TLSeparator';
import { SwitchRow } from '../SwitchRow';

interface Props {
  biometricsLabel: string;
  pinLabel: string;
}

export function QuickLoginSwitches({ biometricsLabel, pinLabel }: Props) {
  const dispatch = useDispatch();
  // The selectors are called inside the props, which works because both rows are drawn on each
  // render. To make a row conditional, move its selector out first, or the order of hooks changes.
  return (
    <>
      <SwitchRow
        label={biometricsLabel}
        isOn={useSelector(getTouchIDEnabledForUser)}
        onToggle={(isWanted) => dispatch(toggleTouchID(isWanted))}
      />
      <TLSeparator />
      <SwitchRow
        label={pinLabel}
        isOn={useSelector(getPinCodeEnabledForUser)}
        onToggle={(isWanted) => dispatch(togglePinCode(isWanted))}
      />
    </>
  );
}
