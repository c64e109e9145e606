/*
 * Shows the text the app copied last, or a hint while that text is empty.
 */
import { copied } from '../parts/clipboard';
import type { Section } from '../Section';
import { useCell } from '../useCell';

function Content() {
  const text = useCell(copied);
  return <p>{text || <span className="hint">The app copied nothing yet.</span>}</p>;
}

export const section: Section = { title: 'Clipboard', tab: 'phone', place: 82, Content };
