import { phonePart } from './phonePart';
import type { VerificationScanner } from './verificationScanner';

export const verificationScanner: VerificationScanner = {
  isSupported: async () => !phonePart('cardScanner').isVerificationUnsupported.get(),
  async scan() {
    const card = await phonePart('cardScanner').open({
      name: 'Card verification',
      guideColor: 'white',
    });
    if (!card) return { action: 'canceled' };
    const { number, month, year, holder } = card;
    return {
      action: 'scanned',
      payload: {
        number,
        expiryMonth: month,
        expiryYear: year,
        cardholderName: holder,
        isCardValid: Boolean(number),
      },
    };
  },
};
