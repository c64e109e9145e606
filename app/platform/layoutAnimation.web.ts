/**
 * Does nothing here: the next drawing shows its changes without easing.
 */
export function easeNextLayout() {}
