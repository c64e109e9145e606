/** What the keyboard types into. */
export const textField = (target: unknown): HTMLInputElement | HTMLTextAreaElement | null =>
  target instanceof Element
    ? target.closest('textarea, input:not([type=checkbox], [type=radio], [type=range])')
    : null;
