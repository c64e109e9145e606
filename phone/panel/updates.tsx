/*
 * Manages the list of pull request builds that the app can be offered, and the condition of each
 * build's update. Builds are added and removed through `parts/documents`, while the chosen
 * conditions live in the `conditions` cell under the build's id. Two further controls make the
 * list fail and return to the shipped build.
 */
import type { FormEvent } from 'react';
import { Select } from '../controls/Choice';
import { CellSwitch } from '../controls/Switch';
import { addBuild, builds, collections, isFailing, removeBuild } from '../parts/documents';
import { conditions, label, runShippedBuild } from '../parts/updates';
import type { Section } from '../Section';
import { useCell } from '../useCell';

const options = (['sound', 'missing', 'badly signed'] as const).map((value) => ({
  value,
  text: `Its update is ${value}`,
}));

function Content() {
  // The value is not used; the call makes this component render again when the collections change.
  // `builds()` below is a plain call, so the list would otherwise not follow an added or removed
  // build.
  useCell(collections);
  // Holds entries for builds whose condition was picked; one without an entry shows as 'sound'. A
  // pick copies the record and replaces a single id, so the other choices stay.
  const chosen = useCell(conditions);
  // While this is empty, the button back to the shipped build is disabled.
  const running = useCell(label);

  function onSubmit(event: FormEvent<HTMLFormElement>) {
    // Without this the browser would submit the form itself and load the page anew.
    event.preventDefault();
    // The inputs keep their own text, so it is read here by their `name`. The browser insists on a
    // number, but the title may be empty.
    const typed = new FormData(event.currentTarget);
    addBuild(String(typed.get('number')), String(typed.get('title')));
    event.currentTarget.reset();
  }

  return (
    <>
      {builds().map(({ id, fields }) => (
        <div className="next-reply" key={id}>
          <Select
            label={`#${id} ${fields.pullrequestTitle}`}
            options={options}
            value={chosen[id] ?? 'sound'}
            onChange={(condition) => conditions.set({ ...chosen, [id]: condition })}
          />
          <button type="button" aria-label={`Remove #${id}`} onClick={() => removeBuild(id)}>
            Remove
          </button>
        </div>
      ))}
      <form className="next-reply" onSubmit={onSubmit}>
        <label className="field">
          Number
          <input name="number" required />
        </label>
        <label className="field">
          Title
          <input name="title" />
        </label>
        <button type="submit">Add a build</button>
      </form>
      <div className="row">
        <CellSwitch label="The list fails to load" cell={isFailing} />
        <button type="button" disabled={!running} onClick={runShippedBuild}>
          Back to the shipped build
        </button>
      </div>
    </>
  );
}

export const section: Section = {
  title: 'Builds of pull requests',
  tab: 'outside',
  place: 95,
  Content,
};
