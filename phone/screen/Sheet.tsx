import type { ReactNode } from 'react';
import './Sheet.css';

interface Props {
  label: string;
  className: string;
  children: ReactNode;
}

/** A window of the phone's own at the bottom of the screen, over the app. */
export const Sheet = ({ label, className, children }: Props) => (
  <div className="sheet-cover">
    <div role="dialog" aria-modal="true" aria-label={label} className={`sheet ${className}`}>
      {children}
    </div>
  </div>
);
