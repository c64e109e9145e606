import { useDispatch, useSelector } from 'react-redux';
import { SwitchRow } from '../../profile/SwitchRow';
import { logReduxToCrashReporterChanged } from '../../services/device/store/actions';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { MenuButton } from './MenuButton';

const getIsLogging = ({ device }: StoreState) => device.logReduxToCrashReporter;

function crash() {
  throw new Error('Test Crash');
}

export function CrashReporting() {
  const dispatch = useDispatch();
  return (
    <>
      <SwitchRow
        label="Log the app state to the crash reporter for this run"
        isOn={useSelector(getIsLogging)}
        onToggle={(isWanted) => dispatch(logReduxToCrashReporterChanged(isWanted))}
      />
      <TLText style={[atoms.f6, atoms.b]}>Force Crash</TLText>
      <TLText style={atoms.f6}>Force a crash to send all logs to the crash reporter</TLText>
      <MenuButton onPress={crash}>Crash Now</MenuButton>
    </>
  );
}
