import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { untilRestart } from '../../platform/untilRestart';

const { document } = window.parent;
const column = document.createElement('div');
column.className = 'column';

/** The panel comes after what the phone shows. */
const arrival = new MutationObserver(enterPanel);
arrival.observe(document.body, { childList: true, subtree: true });
enterPanel();
untilRestart(() => {
  arrival.disconnect();
  column.remove();
});

function enterPanel() {
  const panel = document.querySelector('.column');
  if (!panel) return;
  arrival.disconnect();
  panel.prepend(column);
}

interface Props {
  title: string;
  /** The lower stands higher up. */
  order?: number;
  children: ReactNode;
}

/** A section at the top of the control panel, which is a page outside this one. */
export const InPanel = ({ title, order, children }: Props) =>
  createPortal(
    <details className="section" style={{ order }} open>
      <summary>
        <h2>{title}</h2>
      </summary>
      <div>{children}</div>
    </details>,
    column,
  );
