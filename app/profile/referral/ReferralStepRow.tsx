/*
 * Lays out one step of the referral explanation: a dotted line, the number, a subtitle and the
 * detail.
 */
import { View } from 'react-native';
import { TLDottedLine } from '../../ui/layout/TLDottedLine';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';

/**
 * The texts come translated and with their amounts filled in, so the row looks up nothing. `step`
 * is printed as given, such as '01'.
 */
interface Props {
  step: string;
  subtitle: string;
  detail: string;
}

export const ReferralStepRow = ({ step, subtitle, detail }: Props) => (
  <View style={atoms.mt4}>
    <TLDottedLine dotColor={palette.black} />
    <TLText semibold style={[atoms.f0, atoms.mt2]}>
      {step}
    </TLText>
    <TLText semibold style={atoms.f4}>
      {subtitle}
    </TLText>
    <TLText style={[atoms.f5, atoms.mt1]}>{detail}</TLText>
  </View>
);
