import type { ComponentType } from 'react';

export const tabs = {
  phone: 'Phone',
  service: 'Accounts and service',
  flags: 'Flags',
  outside: 'Outside world',
};

/** A part of the control panel. Each file in `panel/` exports one as `section`. */
export interface Section {
  title: string;
  /** Where a person sets it. "reports" is the column beside the tabs, which tells what happens. */
  tab: keyof typeof tabs | 'reports';
  /** The lower stands higher up. */
  place: number;
  Content: ComponentType;
  /** Folded open at the first visit. */
  isOpen?: boolean;
  /** Stands above the tabs, whichever is open; draws nothing unless the phone waits for something. */
  Waiting?: ComponentType;
}
