import type { ApplePayCardEvent } from '../../app/platform/cardWallet';
import { walletCards } from '../../server/apple-pay/walletCards';
import { cell, signal } from '../cell';
import { ended } from './appState';
import { hide as hideKeyboard } from './keyboard';
import * as wallet from './wallet';

// The in-store card in the phone's wallet and on its watch.

type Place = 'phone' | 'watch';

interface HeldCard {
  ending: string;
  /** By which the service knows this copy of the card. */
  referenceId: string;
}

export const isSetUp = cell(true, 'cardWallet.isSetUp');
/** A card that the consumer accepts is refused all the same. */
export const isFailing = cell(false, 'cardWallet.isFailing');
/** An earlier card, which the service has deactivated. */
export const hasOldCard = cell(false, 'cardWallet.hasOldCard');

export const onWatch = cell<HeldCard | null>(null, 'cardWallet.onWatch');
export const onPhone = () => wallet.cards.get().find((card) => card.referenceId);

export function hold({ ending, referenceId }: HeldCard, place: Place = 'phone') {
  if (place === 'watch') onWatch.set({ ending, referenceId });
  else wallet.add({ ...walletCards.tolvenar, ending, referenceId });
}

export function removeCard() {
  wallet.remove('TOLVENAR');
  onWatch.set(null);
}

interface Offer {
  name: string;
  ending: string;
  /** Android has it before the sheet opens. An iPhone asks for it once a place is chosen. */
  referenceId?: string;
  chosen?: Place;
}

/** The sheet that lies over the app. */
export const sheet = cell<Offer | null>(null);
export const cardData = signal<ApplePayCardEvent>();

let answer: { resolve(place: Place | null): void; reject(error: Error): void } | undefined;

/** Opens the sheet. Gives where the card went, or null when the app closed the sheet. */
export function offer(card: Offer) {
  withdraw();
  hideKeyboard();
  sheet.set(card);
  return new Promise<Place | null>((resolve, reject) => {
    answer = { resolve, reject };
  });
}

export function accept(chosen: Place = 'phone') {
  const card = sheet.get();
  if (!card || card.chosen) return;
  sheet.set({ ...card, chosen });
  if (card.referenceId) finish(card);
  else cardData.send([`nonce-${Date.now()}`, 'signature-of-the-nonce', ['leaf', 'root']]);
}

export function finish({ referenceId }: { referenceId?: string }) {
  const card = sheet.get();
  if (!card?.chosen) return;
  if (!referenceId || isFailing.get()) return fail('The wallet could not add the card.');
  hold({ ending: card.ending, referenceId }, card.chosen);
  sheet.set(null);
  answer?.resolve(card.chosen);
}

export const cancel = () => fail('User Cancelled');

export function withdraw() {
  sheet.set(null);
  answer?.resolve(null);
}

function fail(message: string) {
  sheet.set(null);
  answer?.reject(new Error(message));
}

ended.listen(() => {
  answer = undefined;
  sheet.set(null);
});
