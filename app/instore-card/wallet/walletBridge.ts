import { isIOS } from '../../base/platformHelpers';
import { onApplePayCardData, TolvenarCardHelper } from '../../platform/cardWallet';
import { recordError } from '../../services/reporting/errors';
import {
  addedToWallet,
  getTolvenarCardEncryptedGooglePayData,
  notAddedToWallet,
} from '../store/actions';
import type { GooglePayProvisioning, TolvenarCardDetails } from '../store/records';

// The two steps of adding give back the action that follows. A workflow that a sign-out ended never sends it.

type Card = Pick<TolvenarCardDetails, 'walletTokens'> | undefined;

export const applePayCardDataEmitter = { addListener: onApplePayCardData };

/** Android: reads what the service must know of the wallet. iOS: runs the wallet's sheet to its end. */
export async function GetTolvenarCardPlatformData(cardholder: {
  cardholderName: string;
  primaryAccountSuffix: string;
}) {
  try {
    if (isIOS) {
      const { cardholderName, primaryAccountSuffix } = cardholder;
      const added = await TolvenarCardHelper.startAddingCard(cardholderName, primaryAccountSuffix);
      return added ? addedToWallet({ isCardAddedToWatch: added.isCardAddedToWatch }) : undefined;
    }
    const walletId = await TolvenarCardHelper.getActiveWalletId();
    const stableHardwareId = await TolvenarCardHelper.getStableHardwareId();
    return getTolvenarCardEncryptedGooglePayData({ walletId, stableHardwareId });
  } catch (error) {
    return notAddedToWallet(error);
  }
}

/** Hands the wallet the service's data. On iOS the outcome is that of the sheet, which is still open. */
export async function SubmitTolvenarCardPlatformData(data: object) {
  try {
    if (!isIOS) return await tokenize(data);
    TolvenarCardHelper.finishAddingCard(data);
    return undefined;
  } catch (error) {
    return notAddedToWallet(error);
  }
}

async function tokenize(data: Partial<GooglePayProvisioning>) {
  const { opaquePaymentCard, pushTokenizeRequestData: card } = data;
  if (!opaquePaymentCard || !card?.userAddress) throw new Error('The card’s data is incomplete.');
  const { userAddress: holder, tokenServiceProvider } = card;
  const tokenId = await TolvenarCardHelper.startTokenization(
    holder.name,
    holder.address1,
    holder.address2,
    holder.city,
    holder.state,
    holder.postalCode,
    holder.country,
    holder.phone,
    opaquePaymentCard,
    card.displayName,
    card.lastDigits,
    card.network,
    tokenServiceProvider,
  );
  return addedToWallet({ tokenId, tokenServiceProvider });
}

/** Only iOS has a sheet open while the service is asked. */
export function closeWalletSheet() {
  if (isIOS) TolvenarCardHelper.cancelAddingCard();
}

export const PresentTLCardForPayment = async (lastFour: string) =>
  isIOS ? TolvenarCardHelper.presentCard(lastFour) : TolvenarCardHelper.showBuyWithGooglePay();

export async function IsCardAddedToWallet(card: Card) {
  if (isIOS) return orFalse(() => TolvenarCardHelper.isCardInWallet(referenceIdsOf(card)));
  for (const { serviceProvider, referenceId } of tokensOf(card)) {
    if (await orFalse(() => TolvenarCardHelper.getTokenStatus(serviceProvider, referenceId)))
      return true;
  }
  return false;
}

export const IsCardAddedToWatch = async (card: Card) =>
  isIOS && orFalse(() => TolvenarCardHelper.isCardOnWatch(referenceIdsOf(card)));

export const HasDeactivatedTolvenarCard = async () =>
  isIOS && orFalse(() => TolvenarCardHelper.hasDeactivatedCard());

/** Opens the wallet at the old card. Android has none. */
export async function FindDeactivatedTolvenarCard() {
  try {
    if (isIOS) await TolvenarCardHelper.findDeactivatedCard();
  } catch (error) {
    recordError(error);
  }
}

const tokensOf = (card: Card) => (Array.isArray(card?.walletTokens) ? card.walletTokens : []);
const referenceIdsOf = (card: Card) => tokensOf(card).map(({ referenceId }) => referenceId);

/** A wallet that can't tell, such as one never set up, does not hold the card. */
async function orFalse(ask: () => Promise<boolean>) {
  try {
    return Boolean(await ask());
  } catch {
    return false;
  }
}
