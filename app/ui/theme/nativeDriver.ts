/** For every animation's `useNativeDriver`: moves and fades go on while the app is busy. */
export const hasNativeDriver = true;
