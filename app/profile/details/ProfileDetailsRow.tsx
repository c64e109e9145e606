/*
 * Draws one detail as a row: a bold title with a link text and an arrow beside it, and the value
 * and further content beneath. DetailsFrame around it handles presses.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { NextArrowIcon } from '../../icons/IconIndex';
import { TLText } from '../../ui/text/TLText';
import { useLineLimit } from '../../ui/text/useLineLimit';
import { atoms, palette } from '../../ui/theme/theme';
import { DetailsFrame } from './DetailsFrame';

interface Props {
  /**
   * Also becomes part of the frame's test ID.
   */
  title: string;
  /**
   * When null, missing or empty, no text element is drawn, so the children follow the title
   * directly.
   */
  value?: string | null;
  numberOfLines?: number;
  /** Without it the row can't be pressed. */
  onPress?: () => void;
  /**
   * Used just when the right side is undefined. The default is translated at each render that
   * needs it, not once on loading.
   */
  linkText?: string;
  /** In the place of the link; null leaves it empty. */
  right?: ReactNode;
  children?: ReactNode;
}

/** A row of the older details, with its line below. */
export function ProfileDetailsRow({
  title,
  value,
  numberOfLines = 1,
  onPress,
  linkText = t('consumer.deliveryAddress.updateProfile.titleLinkText'),
  right,
  children,
}: Props) {
  const lineLimit = useLineLimit(numberOfLines);
  return (
    <DetailsFrame
      title={title}
      style={[atoms.pv3, atoms.bb, atoms.b__strokeGray]}
      onPress={onPress}
    >
      <View style={[atoms.flx_row, atoms.aic, atoms.mb1]}>
        <TLText style={[atoms.flx_i, atoms.f5, atoms.b, atoms.mr2]}>{title}</TLText>
        {right === undefined ? (
          <>
            <TLText style={[atoms.f6, atoms.b, atoms.secondary, atoms.mr1]}>{linkText}</TLText>
            <NextArrowIcon size={14} color={palette.secondary} />
          </>
        ) : (
          right
        )}
      </View>
      {value ? (
        <TLText numberOfLines={lineLimit} style={[atoms.f6, atoms.darkestGray]}>
          {value}
        </TLText>
      ) : null}
      {children}
    </DetailsFrame>
  );
}
