/** What a fingerprint or face login ends with when it simply did not work out. */
const biometricOutcomes = [
  'LAErrorUserFallback',
  'LAErrorSystemCancel',
  'LAErrorTouchIDNotEnrolled',
  'LAErrorTouchIDNotAvailable',
  'LAErrorPasscodeNotSet',
  'LAErrorAuthenticationFailed',
  'BiometricsUnknownError',
];

/** Errors that belong to the normal course of things: nobody needs a report of them. */
export function isExpectedError(thrown: unknown): boolean {
  const { name, message } =
    thrown instanceof Error ? thrown : { name: String(thrown), message: String(thrown) };
  return (
    biometricOutcomes.includes(name) || /Network request failed|User did not share/i.test(message)
  );
}
