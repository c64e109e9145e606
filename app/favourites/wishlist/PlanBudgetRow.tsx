import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TLHorizontalLoader } from '../../ui/loading/TLHorizontalLoader';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

interface Props {
  /** Key of a text. */
  label: string;
  labelIcon?: ReactNode;
  isLoading: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const PlanBudgetRow = ({
  label,
  labelIcon,
  isLoading,
  containerStyles,
  children,
}: Props) => (
  <View style={[atoms.flx_row, atoms.aic, atoms.bg_gray96, atoms.pa3, containerStyles]}>
    <View style={[atoms.flx_i, atoms.flx_row, atoms.aic]}>
      <TLText I18nId={label} style={[atoms.f6, atoms.b, { flexShrink: 1 }]} />
      {labelIcon}
    </View>
    {isLoading ? (
      <TLHorizontalLoader width={60} height={22} />
    ) : (
      <TLText style={[atoms.f6, atoms.ml2]}>{children}</TLText>
    )}
  </View>
);
