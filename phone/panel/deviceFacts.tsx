/*
 * Edits what the phone tells about itself and which of these questions fail. One table of labels
 * yields the rows; each row pairs a control for the value with a switch for its failure. Values
 * and failures live in two separate cells, so a fact keeps its value while it fails. Device
 * recognition has a behaviour of its own below them.
 */
import { Choice } from '../controls/Choice';
import { plainOptions } from '../controls/plainOptions';
import { Switch } from '../controls/Switch';
import { type Facts, facts, failing } from '../parts/deviceFacts';
import { behaviour } from '../parts/deviceProfiling';
import type { Section } from '../Section';
import { useCell } from '../useCell';

/**
 * Typed by the keys of Facts, so a new fact does not compile without a label. The order here is
 * the order of the rows.
 */
const labels: Record<keyof Facts, string> = {
  isDeviceContactlessCompatible: 'Can pay contactless',
  isDeviceContactlessEnabled: 'Contactless is on (Android)',
  isGooglePayInstalled: 'Google Pay is installed (Android)',
  isDeviceRooted: 'Rooted (Android)',
  isBatteryCharging: 'Battery is charging',
  batteryLevel: 'Battery, from 0 to 1',
  deviceName: 'Name of the phone',
  advertisingId: 'Advertising id',
  uniqueId: 'Id of this installation',
  versionName: 'Version of the app',
  versionCode: 'Build number',
  bundleId: 'Application id',
};
/**
 * These get no switch for failing.
 */
const alwaysTold: readonly (keyof Facts)[] = ['uniqueId', 'versionName', 'versionCode', 'bundleId'];
const names = Object.keys(labels) as (keyof Facts)[];

/**
 * The present value's type picks the control: a boolean gets a switch, a number a number field,
 * the rest a text field. The new value must therefore keep that type. Without Number() a battery
 * level would come back as the text “0.5”, and the next render would turn its field into a text
 * field. An emptied number field counts as 0.
 */
function Fact({ name }: { name: keyof Facts }) {
  const value = useCell(facts)[name];
  // Starts from the cell's latest facts, so that the other ones stay as they are.
  const set = (next: Facts[keyof Facts]) => facts.set({ ...facts.get(), [name]: next });
  if (typeof value === 'boolean') {
    return <Switch label={labels[name]} isOn={value} onChange={set} />;
  }
  const isNumber = typeof value === 'number';
  return (
    <label className="field">
      {labels[name]}
      <input
        type={isNumber ? 'number' : 'text'}
        step={name === 'batteryLevel' ? 0.01 : 1}
        value={value}
        onChange={({ target }) => set(isNumber ? Number(target.value) : target.value)}
      />
    </label>
  );
}

function Failing({ name }: { name: keyof Facts }) {
  const failed = useCell(failing);
  // Taking the name out first keeps it from standing in the list twice, whichever way the switch
  // goes.
  const others = failed.filter((other) => other !== name);
  return (
    <Switch
      label="fails"
      isOn={failed.includes(name)}
      onChange={(fails) => failing.set(fails ? [...others, name] : others)}
    />
  );
}

const behaviours = plainOptions(['answers', 'answers empty', 'never answers']);

const Content = () => (
  <>
    {names.map((name) => (
      <fieldset
        key={name}
        className="row"
        aria-label={labels[name]}
        style={{ justifyContent: 'space-between' }}
      >
        <Fact name={name} />
        {!alwaysTold.includes(name) && <Failing name={name} />}
      </fieldset>
    ))}
    <Choice
      label="Device recognition"
      options={behaviours}
      value={useCell(behaviour)}
      onChange={behaviour.set}
    />
    <p className="hint">The app asks for most of this once, when it starts.</p>
  </>
);

export const section: Section = { title: 'Device facts', tab: 'phone', place: 75, Content };
