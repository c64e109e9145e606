/*
 * Renders the card of a settled instalment: a narrow bar, its name and date, and the amount paid
 * with a short text below. The frame gets no button, so the card has a single press, which toggles
 * the history if there is one.
 */
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { getPaidText } from '../getPaidText';
import { AccentBar } from './AccentBar';
import { AmountBox } from './AmountBox';
import { ExpandableRowFrame } from './ExpandableRowFrame';
import { InstalmentLabel } from './InstalmentLabel';
import type { PaymentRow } from './PaymentRow';

/** An instalment of which nothing is owed any more. */
export function PaidPaymentRow({ schedule, isDownPayment, paymentUpFront, ...row }: PaymentRow) {
  // The remaining props carry the transition, the open state and the toggle, which the frame needs
  // to animate and open the card.
  return (
    <ExpandableRowFrame {...row} hasHistory={schedule.hasHistory} marginRight={atomSizes.mr5}>
      <AccentBar width={8} color={palette.primary} />
      <InstalmentLabel
        schedule={schedule}
        isDownPayment={isDownPayment}
        paymentUpFront={paymentUpFront}
      />
      <AmountBox money={schedule.summary.paid}>
        <TLText style={[atoms.f8, atoms.b, atoms.tc, atoms.secondary]}>
          {getPaidText(schedule.summary)}
        </TLText>
      </AmountBox>
    </ExpandableRowFrame>
  );
}
