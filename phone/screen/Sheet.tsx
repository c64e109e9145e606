import type { ReactNode } from 'react';
import { state } from '../parts/appState';
import { useCell } from '../useCell';
import './Sheet.css';

interface Props {
  label: string;
  className: string;
  children: ReactNode;
}

/** A window of the phone's own at the bottom of the screen, in sight as long as the app below it is. */
export function Sheet({ label, className, children }: Props) {
  if (useCell(state) === 'background') return null;
  return (
    <div className="sheet-cover">
      <div role="dialog" aria-modal="true" aria-label={label} className={`sheet ${className}`}>
        {children}
      </div>
    </div>
  );
}
