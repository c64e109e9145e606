/*
 * Imitates Google Pay and Apple Wallet over two parts of the simulated phone: `cardWallet` holds
 * the cards and the offers to add one, `wallet` is the screen that opens. Adding a card waits for
 * the answer to an offer.
 */
import type * as Native from './cardWallet';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const cardWallet = phonePart('cardWallet');
const wallet = phonePart('wallet');

function needWallet() {
  if (!cardWallet.isSetUp.get()) throw new Error('No wallet is set up on this phone.');
}

/**
 * Being async, it turns a missing wallet into a rejection, not a throw at the caller.
 */
async function openWallet() {
  needWallet();
  wallet.open();
}

/**
 * A missing card, or one without a reference id, matches nothing.
 */
const isAmong = (referenceIds: string[], card: { referenceId?: string } | null | undefined) =>
  referenceIds.some((id) => id === card?.referenceId);

export const TolvenarCardHelper: Native.TolvenarCardHelper = {
  async getActiveWalletId() {
    needWallet();
    return 'wallet-of-this-phone';
  },
  getStableHardwareId: async () => phonePart('deviceFacts').facts.get().uniqueId,
  async startTokenization(...values) {
    // The eight values before these are name, address and phone, so the card's own begin at index
    // 8.
    const [opaquePaymentCard, displayName, lastDigits] = values.slice(8);
    // The opaque card is read as base64 around JSON that carries the reference id, which becomes
    // the token's id.
    const { referenceId } = JSON.parse(atob(opaquePaymentCard ?? ''));
    await cardWallet.offer({ name: displayName ?? '', ending: lastDigits ?? '', referenceId });
    return referenceId;
  },
  async getTokenStatus(_serviceProvider, referenceId) {
    needWallet();
    return isAmong([referenceId], cardWallet.onPhone());
  },
  showBuyWithGooglePay: openWallet,

  async startAddingCard(name, ending) {
    needWallet();
    const place = await cardWallet.offer({ name, ending });
    // An empty answer to the offer is passed on as it is; "watch" gives true, another place false.
    return place && { isCardAddedToWatch: place === 'watch' };
  },
  finishAddingCard: cardWallet.finish,
  cancelAddingCard: cardWallet.withdraw,
  presentCard: openWallet,
  // This and the watch's answer skip `needWallet`, unlike `getTokenStatus`.
  isCardInWallet: async (referenceIds) => isAmong(referenceIds, cardWallet.onPhone()),
  isCardOnWatch: async (referenceIds) => isAmong(referenceIds, cardWallet.onWatch.get()),
  hasDeactivatedCard: async () => cardWallet.hasOldCard.get(),
  findDeactivatedCard: openWallet,
};

export const onApplePayCardData: typeof Native.onApplePayCardData = (listener) =>
  untilRestart(cardWallet.cardData.listen((event) => void listener(event)));
