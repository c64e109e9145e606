/*
 * Changes where the phone comes from and which build of the app it runs. The country buttons leave
 * everything to buyIn, while brand and region each replace one field of the build. main.tsx
 * restarts the app whenever the build changes, so either choice starts it anew.
 */
import { Choice } from '../controls/Choice';
import { plainOptions } from '../controls/plainOptions';
import { buyIn, countryCodes, countryName } from '../countries';
import { build } from '../parts/host';
import { label } from '../parts/updates';
import type { Section } from '../Section';
import { useCell } from '../useCell';

const regions = [
  { value: 'OCEANIA', text: 'Oceania' },
  { value: 'NORTH_AMERICA', text: 'North America' },
  { value: 'EUROPE', text: 'Europe' },
] as const;
const brands = plainOptions<string>(['Tolvenar', 'Dunshale']);

function Content() {
  // Both choices spread this object into a new one. Leaving the spread out would lose the rest of
  // the build, such as the service address that other sections read from it.
  const made = useCell(build);
  return (
    <>
      <fieldset className="row">
        <legend>A new phone from</legend>
        {countryCodes.map((code) => (
          <button type="button" key={code} onClick={() => buyIn(code)}>
            {countryName(code)}
          </button>
        ))}
      </fieldset>
      <Choice
        label="Brand"
        options={brands}
        value={made.appName}
        onChange={(appName) => build.set({ ...made, appName })}
      />
      <Choice
        label="Region"
        options={regions}
        value={made.region}
        onChange={(region) => build.set({ ...made, region })}
      />
      <label className="field">
        Running update
        <input
          value={useCell(label)}
          placeholder="none: as it came from the store"
          onChange={(event) => label.set(event.target.value)}
        />
      </label>
    </>
  );
}

/**
 * The update's label goes into its cell with each letter typed, not at the end of the input.
 */
export const section: Section = {
  title: 'Country and build',
  tab: 'phone',
  place: 30,
  Content,
};
