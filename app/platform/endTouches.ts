/** Lets go of all that a finger holds, once a swipe takes the screen along. Phones do it by themselves. */
export const endTouches = () => {};
