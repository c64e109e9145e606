/** Types an account's e-mail address and password into whichever of their fields the app shows. */
export function fillInLogin({ email, password }: { email: string; password: string }): boolean {
  const page = document.querySelector<HTMLIFrameElement>('iframe[name=app]')?.contentDocument;
  const fields = [...(page?.querySelectorAll('input') ?? [])].filter(isVisible);
  const emailField = fields.find((field) => field.type === 'email');
  const passwordField = fields.find((field) => field.type === 'password');
  if (emailField) type(emailField, email);
  if (passwordField) type(passwordField, password);
  return Boolean(emailField ?? passwordField);
}

const isVisible = (field: Element) => field.getClientRects().length > 0;

function type(field: HTMLInputElement, text: string) {
  // The field's own `value` belongs to React, which would take the text for its own and tell nobody.
  const { HTMLInputElement: Input } = field.ownerDocument.defaultView as Window & typeof globalThis;
  Object.getOwnPropertyDescriptor(Input.prototype, 'value')?.set?.call(field, text);
  field.dispatchEvent(new Event('input', { bubbles: true }));
}
