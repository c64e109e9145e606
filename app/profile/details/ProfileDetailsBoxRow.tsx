/*
 * Draws one detail as a bordered box, with a small title above the value and a chevron at the
 * right. Whether it can be pressed is left to DetailsFrame.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ChevronIcon } from '../../icons/IconIndex';
import { TLText } from '../../ui/text/TLText';
import { useLineLimit } from '../../ui/text/useLineLimit';
import { atoms } from '../../ui/theme/theme';
import { DetailsFrame } from './DetailsFrame';

interface Props {
  title: string;
  value?: string | null;
  numberOfLines?: number;
  onPress?: () => void;
  /** Something is left to do here. */
  hasWarning?: boolean;
  /** In the place of the chevron; null leaves it empty. */
  right?: ReactNode;
}

/**
 * The default for the right side applies to undefined alone, so false from an unmet condition
 * leaves the place empty just as null does.
 */
export function ProfileDetailsBoxRow({
  title,
  value,
  numberOfLines = 1,
  onPress,
  hasWarning = false,
  right = <ChevronIcon size={16} />,
}: Props) {
  const lineLimit = useLineLimit(numberOfLines);
  return (
    <DetailsFrame title={title} style={[box, hasWarning && atoms.b__accessory5]} onPress={onPress}>
      <View style={[atoms.flx_i, atoms.mr2]}>
        <TLText style={[atoms.f7, hasWarning ? atoms.accessory5 : atoms.gray40]}>{title}</TLText>
        <TLText numberOfLines={lineLimit} style={atoms.f5}>
          {value}
        </TLText>
      </View>
      {right}
    </DetailsFrame>
  );
}

/**
 * Stands first in the style list, so that the warning's border colour wins over the gray one here.
 */
const box = [
  atoms.flx_row,
  atoms.aic,
  atoms.ba,
  atoms.b__gray80,
  atoms.br4,
  atoms.ph3,
  atoms.pv2,
  atoms.mt2,
  { minHeight: 64 },
];
