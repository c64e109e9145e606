import { type ComponentType, type ReactNode, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { isSkinnyPhone } from '../../base/platformHelpers';
import { TLValidatedInput, type TLValidatedInputProps } from '../inputs/TLValidatedInput';
import { atomSizes, atoms, palette } from '../theme/theme';

export enum CardFieldPosition {
  Top,
  Middle,
  Bottom,
  BottomLeft,
  BottomRight,
}

interface CardInputProps extends TLValidatedInputProps {
  Input?: ComponentType<TLValidatedInputProps>;
  position: CardFieldPosition;
  isGrey: boolean;
  highlightsFocus: boolean;
  before?: ReactNode;
  after?: ReactNode;
}

/** One field of the card form's box, with its share of the frame. */
export function CardInput({
  Input = TLValidatedInput,
  position,
  isGrey,
  highlightsFocus,
  before,
  after,
  onFocus,
  onBlur,
  ...input
}: CardInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const isHighlighted = highlightsFocus && isFocused;
  const { corners, shared } = frames[position];
  return (
    <View style={[frame, corners, isHighlighted ? atoms.b__black : shared]}>
      {before}
      <Input
        {...input}
        borderless
        containerStyle={atoms.flx_i}
        wrapperStyle={lifted}
        fontSize={isSkinnyPhone ? small : undefined}
        style={[atoms.bg_transparent, isGrey && atoms.midGray]}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
      />
      {after}
    </View>
  );
}

const frame = [atoms.flx_row, atoms.aic, atoms.ph3, atoms.ba, { borderColor: palette.gray80 }];
const lifted = { marginTop: 0 };
const small = { fontSize: 16 };

const radius = atomSizes.br4;
const bottomLeft = { borderBottomLeftRadius: radius };
const bottomRight = { borderBottomRightRadius: radius };

/** `shared` drops the line that the neighbour draws. */
const frames: Record<CardFieldPosition, { corners?: ViewStyle; shared?: ViewStyle }> = {
  [CardFieldPosition.Top]: {
    corners: { borderTopLeftRadius: radius, borderTopRightRadius: radius },
    shared: atoms.bb0,
  },
  [CardFieldPosition.Middle]: { shared: atoms.bb0 },
  [CardFieldPosition.Bottom]: { corners: { ...bottomLeft, ...bottomRight } },
  [CardFieldPosition.BottomLeft]: { corners: bottomLeft, shared: atoms.br0 },
  [CardFieldPosition.BottomRight]: { corners: bottomRight },
};
