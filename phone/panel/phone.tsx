import { Choice, Select } from '../controls/Choice';
import { plainOptions } from '../controls/plainOptions';
import { CellSwitch } from '../controls/Switch';
import { isTransparencyReduced } from '../parts/accessibility';
import { openApp, restartApp, state } from '../parts/appState';
import { pressBack } from '../parts/back';
import {
  type DeviceName,
  chosen as device,
  devices,
  languages,
  navigation,
  textSize,
  textSizes,
} from '../parts/device';
import * as keyboard from '../parts/keyboard';
import { comeBack, goHome, shown as outside } from '../parts/links';
import { isAppBusy } from '../parts/presses';
import { pulled } from '../parts/scrolling';
import type { Section } from '../Section';
import { useCell } from '../useCell';

const deviceOptions = (Object.keys(devices) as DeviceName[]).map((value) => ({
  value,
  text: devices[value].name,
}));

const languageOptions = plainOptions<string>([
  'en_AU',
  'en_NZ',
  'en_US',
  'en_CA',
  'fr_CA',
  'en_GB',
  'fr_FR',
  'de_DE',
]);

const navigationOptions = [
  { value: 'buttons', text: 'three buttons' },
  { value: 'gestures', text: 'gestures' },
] as const;

function Content() {
  const name = useCell(device);
  const navigationNow = useCell(navigation);
  const isInFront = useCell(state) !== 'background';
  const isOutside = useCell(outside) !== null;
  const isTyping = useCell(keyboard.height) > 0;
  return (
    <>
      <Select label="Device" options={deviceOptions} value={name} onChange={device.set} />
      {devices[name].platform === 'android' && (
        <Choice
          label="Navigation"
          options={navigationOptions}
          value={navigationNow}
          onChange={navigation.set}
        />
      )}
      <Choice
        label="Language"
        options={languageOptions}
        value={useCell(languages)[0]}
        onChange={(language) => languages.set([language])}
      />
      <Choice
        label="Text size"
        options={plainOptions(textSizes)}
        value={useCell(textSize)}
        onChange={textSize.set}
      />
      <div className="row">
        {isInFront ? (
          <button type="button" onClick={goHome}>
            Home
          </button>
        ) : (
          <button type="button" onClick={isOutside ? comeBack : openApp}>
            Return to the app
          </button>
        )}
        {devices[name].platform === 'android' && (
          <button type="button" onClick={pressBack}>
            Back
          </button>
        )}
        <button type="button" onClick={() => pulled.send()}>
          Pull to refresh
        </button>
        <button type="button" onClick={keyboard.hide} disabled={!isTyping}>
          Hide keyboard
        </button>
        <button type="button" onClick={restartApp}>
          Restart app
        </button>
      </div>
      <div className="row">
        <CellSwitch label="On-screen keyboard" cell={keyboard.isOn} />
        <CellSwitch label="Reduced transparency" cell={isTransparencyReduced} />
        <CellSwitch label="Busy: presses wait and come together" cell={isAppBusy} />
      </div>
    </>
  );
}

export const section: Section = {
  title: 'Phone',
  tab: 'phone',
  place: 10,
  Content,
  isOpen: true,
};
