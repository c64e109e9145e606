import { Children, type ReactNode } from 'react';

/** Whether the children are words and numbers only, with no element among them. */
export const isPlainText = (children: ReactNode) =>
  Children.toArray(children).every((child) => typeof child !== 'object');
