/*
 * Shows the tags that go with error reports, then the log of traces with name, duration and
 * values.
 */
import { Details } from '../controls/Details';
import { Entries } from '../controls/Entries';
import { tags, traces } from '../parts/reports';
import type { Section } from '../Section';
import { useCell } from '../useCell';

/**
 * In a row, `tags` means the trace's own and hides the imported cell. Counters are spread last, so
 * one with a tag's name replaces that tag.
 */
const Content = () => (
  <>
    <Details title="Whom reports of errors name" value={useCell(tags)} />
    <Entries
      log={traces}
      text={({ name }) => name}
      row={({ name, milliseconds, tags, counters }) => (
        <Details
          title={
            <>
              {name} <span className="hint">{milliseconds} ms</span>
            </>
          }
          value={{ ...tags, ...counters }}
        />
      )}
    />
  </>
);

export const section: Section = { title: 'Traces', tab: 'reports', place: 60, Content };
