/** What the toolkit leaves to the browser, which presses only elements of its own. */
const pressables: Readonly<Record<string, string>> = {
  Enter: '[role=link]:not([href])',
  ' ': '[role=checkbox], [role=radio], [role=tab]',
};

export function pressByKeys() {
  const press = (event: KeyboardEvent) => {
    const { key, repeat, target } = event;
    const selector = pressables[key];
    if (!selector || repeat || !(target instanceof HTMLElement) || !target.matches(selector))
      return;
    event.preventDefault();
    target.click();
  };
  addEventListener('keydown', press, true);
}
