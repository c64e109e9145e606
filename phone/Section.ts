import type { ComponentType } from 'react';

/** A part of the control panel. Each file in `panel/` exports one as `section`. */
export interface Section {
  title: string;
  /** What a person sets, or what the app and the service report. */
  column: 'settings' | 'reports';
  /** The lower stands higher up. */
  place: number;
  Content: ComponentType;
  /** Folded open at the first visit. */
  isOpen?: boolean;
}
