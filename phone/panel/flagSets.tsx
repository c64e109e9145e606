/*
 * Gives the app one of three ready sets of flags and restarts it. No choice is remembered: a
 * button looks pressed when its set equals the delivered flags.
 */
import { flagSets } from '../flagSets';
import { restartApp } from '../parts/appState';
import { ofCountry, values } from '../parts/flags';
import type { Section } from '../Section';
import { useCell } from '../useCell';

const choices = [
  ['As shipped', flagSets.shipped],
  ['Newest designs', flagSets.newest],
  ['Everything on', flagSets.everything],
] as const;

function Content() {
  // Compared as text, so the order of the names counts as well as the values. One flag changed
  // elsewhere is enough to release the button.
  const delivered = JSON.stringify(useCell(values));
  return (
    <>
      <div className="row">
        {choices.map(([name, flags]) => (
          <button
            type="button"
            key={name}
            aria-pressed={delivered === JSON.stringify(flags())}
            onClick={() => {
              // Flags left over for the country would mix with the chosen set, so they go first.
              // The restart comes last, for the app to start with the new values.
              ofCountry.set({});
              values.set(flags());
              restartApp();
            }}
          >
            {name}
          </button>
        ))}
      </div>
      <p className="hint">
        Most features wait behind flags. A press starts the app anew with them.
      </p>
    </>
  );
}

export const section: Section = {
  title: 'Which app',
  tab: 'service',
  place: 5,
  Content,
  isOpen: true,
};
