/** Our names at the two services that process Apple Pay. */
export const merchants = { first: 'merchant.example.one', second: 'merchant.example.two' };
