import type { ComponentProps } from 'react';
import { show } from '../gallery/exhibit';
import { calls, oneOf, text, yesNo } from '../gallery/fields';
import { TLCardForm } from './TLCardForm';

type Props = ComponentProps<typeof TLCardForm>;

const savedCard = (brand: string): Partial<Props> => ({
  initialCard: { brand, truncatedNumber: '1234', expiry: '2029-08-31' },
  cardNumberEditable: false,
  cardNameEditable: false,
  cardExpiryEditable: false,
  showCardHolderName: false,
  showCardTypeInFront: true,
});

const uses = {
  empty: {},
  loading: { isLoading: true, hideFormWhenLoading: true },
  'saved Visa': savedCard('VISA'),
  'saved American Express': savedCard('AMEX'),
};

/** The form reads its card once: another use starts it anew. What is typed stays out of the reports. */
const CardFormIn = ({
  use,
  onSubmit,
  ...rest
}: Omit<Props, 'onSubmit'> & { use: keyof typeof uses; onSubmit: () => void }) => (
  <TLCardForm key={use} {...rest} {...uses[use]} onSubmit={() => onSubmit()} />
);

export const exhibit = show(CardFormIn, {
  use: oneOf(Object.keys(uses) as (keyof typeof uses)[]),
  buttonTitle: text('Add this card'),
  buttonV2: yesNo(),
  highlightBorderWhenFocus: yesNo(true),
  dismissKeyboard: yesNo(true),
  disableAutofocus: yesNo(),
  showBillingAddress: yesNo(),
  isRegisterAddCardV2: yesNo(),
  onSubmit: calls(),
});
