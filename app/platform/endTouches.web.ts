/** By this event the browser tells that a drag has taken the mouse from what was pressed. */
export const endTouches = () => {
  document.dispatchEvent(new Event('dragstart', { bubbles: true }));
};
