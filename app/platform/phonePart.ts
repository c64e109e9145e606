import type { Phone } from '../../phone/phone';

const host = globalThis as { phone?: Phone; parent?: { phone?: Phone } };

/** The simulated phone around this frame; tests put one beside the app. */
export function phonePart<Name extends keyof Phone>(name: Name): Phone[Name] {
  const phone = host.phone ?? host.parent?.phone;
  if (!phone) throw new Error('The app in the browser needs the simulated phone around it.');
  return phone[name];
}
