import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { AccentBar } from './AccentBar';
import { AmountBox } from './AmountBox';
import { ExpandableRowFrame } from './ExpandableRowFrame';
import { InstalmentLabel } from './InstalmentLabel';
import type { PaymentRow } from './PaymentRow';

/** An instalment that is owed, but not next. */
export const UpcomingPaymentRow = ({
  schedule,
  isDownPayment,
  paymentUpFront,
  ...row
}: PaymentRow) => (
  <ExpandableRowFrame {...row} hasHistory={schedule.hasHistory} marginRight={atomSizes.mr5}>
    <AccentBar width={4} color={palette.midGray} />
    <InstalmentLabel isOwed schedule={schedule} paymentUpFront={paymentUpFront} />
    <AmountBox money={schedule.summary.owed} style={atoms.darkGray} />
  </ExpandableRowFrame>
);
