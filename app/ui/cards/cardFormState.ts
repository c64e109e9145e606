/*
 * Holds the card form's state as a reducer without side effects: `startCardForm` makes the first
 * state and `changeCardForm` answers each event with the next. Every change of values passes
 * through `withValues`, which works out the brand and the shown texts again, so these can't drift
 * from the card. Errors are set when a field is left and come from `firstError`, which looks only
 * at the fields it is given.
 */
import { CARD_BRAND_NAMES } from '../../base/constants/enumerations';
import type { Card, NewCard } from '../../payment-methods/store/records';
import { shortExpiry } from '../format/expiry';
import {
  brandOfNumber,
  formatCardNumber,
  toBaseCardNumber,
  validateCardHolderName,
  validateCardNumber,
  validateCvv,
  validateExpiryDate,
} from './cardFieldChecks';
import { monthAndYearOf, normaliseExpiryText } from './normaliseExpiryText';

export type CardFormValues = NewCard & Partial<Card>;

/** In the order in which they stand, and are checked. */
export const cardFields = [
  'cardNumber',
  'cardHolderName',
  'cardValidDate',
  'cardSecurityCode',
] as const;
export type CardField = (typeof cardFields)[number];

export interface CardFormState {
  values: CardFormValues;
  shownNumber: string;
  shownExpiry: string;
  /** A display name. */
  brand?: string;
  /** The fields that had the focus or were changed. */
  touched: readonly CardField[];
  error?: string;
}

export type CardFormEvent =
  | { type: 'typed'; field: CardField; text: string }
  | { type: 'focused'; field: CardField }
  | { type: 'blurred'; editable: readonly CardField[] }
  | { type: 'scanned'; card: NewCard };

/**
 * The empty change is there for what `withValues` derives: a saved card with the expiry
 * "2029-01-31" starts out showing "01/29", and its truncated number takes the place of the
 * formatted one.
 */
export function startCardForm(values: CardFormValues): CardFormState {
  const { cardNumber, cardExpiryMonth: month, cardExpiryYear: year } = values;
  const shownExpiry = month && year ? `${month}/${year}` : '';
  return withValues(
    { values, shownNumber: formatCardNumber(cardNumber), shownExpiry, touched: [] },
    {},
  );
}

export function changeCardForm(state: CardFormState, event: CardFormEvent): CardFormState {
  switch (event.type) {
    case 'typed':
      return typed(touch(state, event.field), event.field, event.text);
    case 'focused':
      return touch(state, event.field);
    // Only touched fields are judged, so a form just opened does not complain about what nobody
    // has reached yet. The order is that of `editable`, not that in which the fields were touched.
    case 'blurred':
      return {
        ...state,
        error: firstError(
          state,
          event.editable.filter((field) => state.touched.includes(field)),
        ),
      };
    case 'scanned': {
      const { cardNumber, cardExpiryMonth: month, cardExpiryYear: year } = event.card;
      // The expiry is put together as a full year and month, "29" and "08" giving "2029/08",
      // because `withValues` shows a field's expiry from there.
      return withValues(
        { ...state, error: undefined, shownNumber: grouped(state, cardNumber) },
        { ...event.card, expiry: month && year ? `20${year}/${month}` : undefined },
      );
    }
  }
}

/**
 * Runs all four checks, then takes the first error in the order of `fields`, so callers must pass
 * them in the order of the form. The expiry is judged by its shown text, since a half-typed one
 * yields no month or year.
 */
export function firstError({ values, shownExpiry }: CardFormState, fields: readonly CardField[]) {
  const errors = {
    cardNumber: validateCardNumber(values.cardNumber),
    cardHolderName: validateCardHolderName(values.cardHolderName),
    cardValidDate: validateExpiryDate(shownExpiry),
    cardSecurityCode: validateCvv(values.cardSecurityCode, values.cardNumber, brandOfCard(values)),
  };
  return fields.map((field) => errors[field]).find(Boolean);
}

/** Of the card as it stands; the form's `brand` outlasts an emptied number. */
export const brandOfCard = ({ cardNumber, truncatedNumber, brand = '' }: CardFormValues) =>
  truncatedNumber && !cardNumber ? CARD_BRAND_NAMES[brand] : brandOfNumber(cardNumber);

/** A scanned or pasted number may be of another brand than the one before it. */
const grouped = ({ brand }: CardFormState, number = '') =>
  formatCardNumber(number, brandOfNumber(toBaseCardNumber(number)) ?? brand);

/**
 * Gives back the same object for a field already listed, so a repeated focus makes neither a
 * duplicate nor a new state.
 */
const touch = (state: CardFormState, field: CardField): CardFormState =>
  state.touched.includes(field) ? state : { ...state, touched: [...state.touched, field] };

function typed(state: CardFormState, field: CardField, text: string): CardFormState {
  if (field === 'cardNumber') {
    return withValues(
      { ...state, shownNumber: grouped(state, text) },
      { cardNumber: toBaseCardNumber(text) },
    );
  }
  if (field !== 'cardValidDate') return withValues(state, { [field]: text });
  const shownExpiry = normaliseExpiryText(text);
  // A scanned or saved expiry would come back into the field.
  const { expiry: _, ...values } = state.values;
  return withValues(
    { ...state, values, shownExpiry, error: undefined },
    monthAndYearOf(shownExpiry),
  );
}

/**
 * The one place where derived parts are set. A truncated number or an expiry in the values wins
 * over the shown text passed in. With no number of either kind the last brand is kept, so emptying
 * the field does not lose it.
 */
function withValues(state: CardFormState, change?: CardFormValues): CardFormState {
  const values = { ...state.values, ...change };
  const { cardNumber, truncatedNumber, expiry } = values;
  return {
    ...state,
    values,
    brand: cardNumber || truncatedNumber ? brandOfCard(values) : state.brand,
    shownNumber: truncatedNumber ? `•••• ${truncatedNumber}` : state.shownNumber,
    shownExpiry: expiry ? shortExpiry(expiry) : state.shownExpiry,
  };
}
