/** The in-store card as the service sends it and the cache keeps it. */
export interface TolvenarCardDetails {
  /** The issuer's token; who has one has a card. */
  token: string;
  lastFour: string;
  pinSet: boolean;
  walletTokens?: readonly { serviceProvider: string; referenceId: string }[];
}

export interface TolvenarCardError {
  key?: string;
  message: string;
}

/** What the service makes of the card for Google Pay. */
export interface GooglePayProvisioning {
  opaquePaymentCard: string;
  pushTokenizeRequestData: {
    network: string;
    tokenServiceProvider: string;
    displayName: string;
    lastDigits: string;
    userAddress: Record<
      'name' | 'address1' | 'address2' | 'city' | 'state' | 'postalCode' | 'country' | 'phone',
      string
    >;
  };
}
