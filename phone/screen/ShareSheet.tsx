/*
 * Shows the content that waits in the share cell and reports the user's answer through complete or
 * cancel. An empty cell draws nothing, and so does each missing part of the content. A subject
 * that equals the title is left out, so that the same words don't stand there twice.
 */
import { cancel, complete, shown } from '../parts/share';
import { useCell } from '../useCell';
import { Sheet } from './Sheet';
import './ShareSheet.css';

/** The phone's own sheet, with what would be sent. */
export function ShareSheet() {
  const content = useCell(shown);
  if (!content) return null;
  const { title, subject, message, url } = content;
  return (
    <Sheet label="Share sheet" className="share-sheet">
      {title && <h2>{title}</h2>}
      {subject && subject !== title && <p>Subject: {subject}</p>}
      {message && <p>{message}</p>}
      {url && <code>{url}</code>}
      <div>
        <button type="button" onClick={cancel}>
          Cancel
        </button>
        <button type="button" onClick={complete}>
          Send
        </button>
      </div>
    </Sheet>
  );
}
