/*
 * Builds the panel's controls from the fields of an exhibit, with a choice of ground and a log of
 * calls below them. A change goes through `enter` into the shared entries, and the control shows
 * what it then finds there. Handlers of the component can change the same entries, so a control
 * may also move without being touched.
 */
import { Choice, Select } from '../../../phone/controls/Choice';
import { Entries as Log } from '../../../phone/controls/Entries';
import { Switch } from '../../../phone/controls/Switch';
import { useCell } from '../../../phone/useCell';
import type { Exhibit } from './exhibit';
import type { Field } from './fields';
import { calls, enter, entries, ground } from './shown';

export const PropertyFields = ({ fields }: Pick<Exhibit, 'fields'>) => (
  <>
    <div style={sideBySide}>
      {Object.entries(fields).map(([name, field]) => (
        <PropertyField key={name} name={name} field={field} />
      ))}
    </div>
    <Choice label="Ground" options={grounds} value={useCell(ground)} onChange={ground.set} />
    <fieldset>
      <legend>Calls</legend>
      <Log log={calls} text={String} row={String} />
    </fieldset>
  </>
);

const grounds = [
  { value: 'white', text: 'White' },
  { value: 'black', text: 'Black' },
  { value: 'primary', text: 'Mint' },
] as const;

const sideBySide = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fill, minmax(180px, 1fr))',
  gap: '12px 20px',
  alignItems: 'end',
};

function PropertyField({ name, field }: { name: string; field: Field<unknown> }) {
  // With `||` an emptied text or a switch turned off would jump back to its sample; `??` keeps
  // both.
  const entry = useCell(entries)[name] ?? field.initial;
  const { control } = field;
  const change = (next: string | boolean) => enter({ [name]: next });
  // Fields made by `always` or `calls` have no control and show nothing. The hook stands above
  // this return, so it runs on every render.
  if (!control) return null;
  if (control === 'switch') return <Switch label={name} isOn={Boolean(entry)} onChange={change} />;
  if (typeof control === 'object') {
    const options = control.map((value) => ({ value, text: value || '(empty)' }));
    return <Select label={name} options={options} value={String(entry)} onChange={change} />;
  }
  // Only "text" and "number" are left here, and both are input types. A typed number is entered as
  // text; the field's `read` converts it for the component.
  return (
    <label className="field">
      {name}
      <input
        type={control}
        value={String(entry)}
        onChange={(event) => change(event.target.value)}
      />
    </label>
  );
}
