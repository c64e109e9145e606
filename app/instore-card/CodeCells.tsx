import type { ComponentProps } from 'react';
import { device } from '../platform/device';
import { TLPinCodeEntries } from '../ui/codes/TLPinCodeEntries';
import { atomSizes, atoms } from '../ui/theme/theme';

type Props = ComponentProps<typeof TLPinCodeEntries> & { codeLength: number };

const room = device.width - 2 * atomSizes.pa4 - 2 - 40;

/** Digits in cells across the page, square unless a height is given. */
export const CodeCells = ({ codeLength, errorMessage, ...rest }: Props) => (
  <TLPinCodeEntries
    autoFocus
    restrictToNumbers
    animated={false}
    codeLength={codeLength}
    cellWidth={room / codeLength}
    cellHeight={room / codeLength}
    cellSpacing={8}
    containerStyle={atoms.jcc}
    cellStyleError={[atoms.ba, atoms.b__accessory5]}
    isCodeValid={!errorMessage}
    errorMessage={errorMessage}
    {...rest}
  />
);
