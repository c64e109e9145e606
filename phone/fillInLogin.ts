/** Types an account's e-mail address and password into whichever of their fields the app shows. */
export function fillInLogin({ email, password }: { email: string; password: string }): boolean {
  const fields = fieldsInSight();
  const emailField = fields.find((field) => field.type === 'email');
  const passwordField = fields.find((field) => field.type === 'password');
  if (emailField) type(emailField, email);
  if (passwordField) type(passwordField, password);
  return Boolean(emailField ?? passwordField);
}

/** The same for a new consumer, with the mobile number. The redesign checks a field when it is left. */
export function fillInSignUp(typed: { email: string; password: string; mobile: string }): boolean {
  const fields = fieldsInSight();
  const mobileField = fields.find((field) => field.inputMode === 'numeric');
  if (!mobileField || !fillInLogin(typed)) return false;
  type(mobileField, typed.mobile);
  for (const field of fields) field.focus();
  return true;
}

export function fillInAddressSearch(text: string): boolean {
  const field = fieldsInSight().find((each) => each.ariaLabel === 'searchText');
  field?.focus();
  if (field) type(field, text);
  return Boolean(field);
}

export function fieldsInSight() {
  const page = document.querySelector<HTMLIFrameElement>('iframe[name=app]')?.contentDocument;
  return [...(page?.querySelectorAll<HTMLInputElement>('input, textarea') ?? [])].filter(isVisible);
}

const isVisible = (field: Element) => field.getClientRects().length > 0;

export function type(field: HTMLInputElement, text: string) {
  // The field's own `value` belongs to React, which would take the text for its own and tell nobody.
  Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), 'value')?.set?.call(field, text);
  field.dispatchEvent(new Event('input', { bubbles: true }));
}
