import type { Send } from '../controlClient';
import type { IdentityCase } from './cases';
import type { ShownIdentity } from './controlRoutes';

export const identityControl = (send: Send) => ({
  /** The account's status, and the person with their documents as the records have them. */
  identity: (email: string) => send<ShownIdentity>(`identity?email=${encodeURIComponent(email)}`),
  /** Begins the account's check anew, as this case. */
  setIdentity: (email: string, name: IdentityCase) =>
    send<ShownIdentity>('identity', { email, case: name }),
  /** The verdict on a photographed document that was submitted. */
  judgeCapture: (email: string, passes: boolean) =>
    send<ShownIdentity>('identity/capture', { email, passes }),
});
