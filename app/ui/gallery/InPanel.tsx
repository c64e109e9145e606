import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { untilRestart } from '../../platform/untilRestart';

const { document } = window.parent;
const column = document.createElement('div');
column.className = 'column';
document.querySelector('.column')?.prepend(column);
untilRestart(() => column.remove());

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
