/** What a person or a test may set while the service runs. */
export const settings = () => ({
  /** Seconds that an access token lasts from its login. */
  tokenLifetime: 900,
});
