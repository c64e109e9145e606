const isSecret = (name: string) =>
  /password|token|credential|authorization|cookie|secret|cvv|cvc|securitycode|cardnumber|(licence|version|medicare|reference|passport|^)number$|cardholder|cardexpiry|maskedpan|twofactorchallenges|^code$|^pin(code)?$|^payload$/i.test(
    name,
  );

/** The same value with a mark in place of each secret, so that one sees that it was there. */
export function hideSecrets(value: unknown, name = ''): unknown {
  if (value === null || value === undefined || value === '') return value;
  if (isSecret(name)) return '•••';
  if (Array.isArray(value)) return value.map((entry) => hideSecrets(entry, name));
  if (typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value).map(([field, entry]) => [field, hideSecrets(entry, field)]),
  );
}

/** The same for the values in an address's query. */
export const hideSecretsInQuery = (address: string) =>
  address.replace(/([?&])([^=&]+)=[^&]+/g, (pair, mark, name) =>
    isSecret(name) ? `${mark}${name}=•••` : pair,
  );
