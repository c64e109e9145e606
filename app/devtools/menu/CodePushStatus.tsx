import { getBuildNumber, getVersion } from '../../services/device/deviceFacts';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { useRunningUpdate } from '../useRunningUpdate';

export function CodePushStatus() {
  const update = useRunningUpdate();
  const source = update ? `CodePush ${update.label}` : 'not CodePush';
  return (
    <>
      <TLText style={[atoms.f6, atoms.b]}>Code Push Status</TLText>
      <TLText style={atoms.f6}>
        {update === undefined ? 'No status' : `${getVersion()}.${getBuildNumber()} - ${source}`}
      </TLText>
    </>
  );
}
