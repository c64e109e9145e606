/*
 * Lists the saved cards, followed by Apple Pay, in one bordered box. The cards and the preference
 * come from the store, while taps go up to the parent as a card's token or, for Apple Pay, as a
 * call without one.
 */
import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTextScale } from '../../ui/inputs/useTextScale';
import { LineSeparator } from '../../ui/layout/LineSeparator';
import { atoms } from '../../ui/theme/theme';
import {
  getIsApplePayPreferredPaymentMethod,
  getIsApplePayStandardPossible,
} from '../apple-pay/store/selectors';
import { getCards } from '../store/selectors';
import { PaymentListFooter } from './PaymentListFooter';
import { TolvenarCardPaymentCardRow } from './TolvenarCardPaymentCardRow';

interface Props {
  editMode: boolean;
  /** Without a token: Apple Pay. */
  onChoose: (token?: string) => void;
  onDelete: (token: string) => void;
}

/**
 * The height reckoned for each row. The rows ask for at least 54, which leaves a little for the
 * separators.
 */
const ROW = 56;

/** The box with the cards and Apple Pay. What doesn't fit scrolls inside it. */
export function SavedMethods({ editMode, onChoose, onDelete }: Props) {
  const cards = useSelector(getCards);
  const isApplePayPreferred = useSelector(getIsApplePayPreferredPaymentMethod);
  // Enlarged text can make rows taller than ROW, so the box then takes its height from its
  // content.
  const isTextLarge = useTextScale() > 1;
  // The set-up button counts as a row too. Two cards with Apple Pay make 3 rows, so 168.
  const rows = cards.length + (useSelector(getIsApplePayStandardPossible) ? 1 : 0);
  if (rows === 0) return null;
  return (
    <View testID="savedMethods" style={[box, !isTextLarge && { height: ROW * rows }]}>
      <ScrollView>
        {cards.map((card, index) => (
          <Fragment key={card.token}>
            {index > 0 && <LineSeparator />}
            <TolvenarCardPaymentCardRow
              card={card}
              selected={card.preferred && !isApplePayPreferred}
              applePaySelected={isApplePayPreferred}
              editMode={editMode}
              onPress={onChoose}
              onCardDelete={onDelete}
            />
          </Fragment>
        ))}
        <PaymentListFooter updatePreferredPaymentMethod={onChoose} />
      </ScrollView>
    </View>
  );
}

/**
 * Shrinking lets the box fall below its set height on a short screen; the ScrollView then takes
 * over.
 */
const box = [atoms.bw3, atoms.b__gray80, atoms.br3, atoms.of_hidden, { flexShrink: 1 }];
