/*
 * Sets how the next web page in the app loads, and ends the page's process on request. The choice
 * stays in the `nextLoad` cell; the ending is a signal, sent once per press.
 */
import { Choice } from '../controls/Choice';
import { nextLoad, processEnded } from '../parts/webView';
import type { Section } from '../Section';
import { useCell } from '../useCell';

/**
 * `as const` keeps the values as literal types, so that they can match the type of `nextLoad`
 * instead of being any string.
 */
const loads = [
  { value: 'usual', text: 'Loads' },
  { value: 'slow', text: 'Is slow' },
  { value: 'fails', text: 'Fails' },
] as const;

const Content = () => (
  <>
    <Choice
      label="The next page"
      options={loads}
      value={useCell(nextLoad)}
      onChange={nextLoad.set}
    />
    <div className="row">
      <button type="button" onClick={() => processEnded.send()}>
        End the page’s process
      </button>
    </div>
  </>
);

export const section: Section = {
  title: 'Web pages in the app',
  tab: 'outside',
  place: 86,
  Content,
};
