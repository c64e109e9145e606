/** A card in the phone's wallet. Its payment token tells the service the same. */
export interface WalletCard {
  type: 'DEBIT' | 'PREPAID' | 'TOLVENAR';
  name: string;
  brand: 'VISA' | 'MASTERCARD';
  ending: string;
  /** Of an in-store card that the app put there. */
  referenceId?: string;
}

export const walletCards = {
  debit: { type: 'DEBIT', name: 'Harbourlight Debit', brand: 'VISA', ending: '4821' },
  prepaid: { type: 'PREPAID', name: 'Sundry Prepaid', brand: 'VISA', ending: '7310' },
  tolvenar: { type: 'TOLVENAR', name: 'Tolvenar Card', brand: 'MASTERCARD', ending: '2055' },
} as const satisfies Record<string, WalletCard>;
