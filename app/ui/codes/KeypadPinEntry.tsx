/*
 * Lays out PIN entry with its own keypad in place of the phone's keyboard. The caller holds the
 * PIN, while the only state kept here is the list of heading sizes still to be tried.
 */
import { useState } from 'react';
import { device } from '../../platform/device';
import type { TextLines } from '../../platform/textLines';
import { TLHeader } from '../text/TLHeader';
import { atomSizes, atoms, getLineHeightForFont } from '../theme/theme';
import { fontSteps } from '../theme/typeScale';
import { PinBody } from './PinBody';
import { PIN_LENGTH, type PinEntryProps } from './PinEntryProps';
import { TLNumericKeypad } from './TLNumericKeypad';

/** Dots over a keypad. The heading shrinks until it fits one line. */
export function KeypadPinEntry({
  pin,
  onPinChange,
  heading,
  subHeading,
  isError,
  isLoading,
  isFullScreen = false,
  backComponent,
}: PinEntryProps) {
  // The first entry is the size in use; the rest are what it can still shrink to.
  const [sizes, setSizes] = useState(fontSteps.slice(1));
  const [size = 'f8', ...smaller] = sizes;

  // Runs after each layout of the heading and drops one size at a time, which causes the next
  // layout. It ends when the text fits or no smaller size is left.
  function fit({ count, width }: TextLines) {
    const isTooLong = count > 1 || Math.ceil(width) > device.width - atomSizes.f2;
    if (isTooLong && smaller.length) setSizes(smaller);
  }

  return (
    <PinBody isLoading={isLoading} style={isFullScreen && atoms.mv3}>
      <TLHeader
        headerStyle={[atoms[size], !smaller.length && oneLine]}
        subheader={subHeading}
        subheaderStyle={atoms.mt1}
        isError={isError}
        onTextLayout={fit}
      >
        {heading}
      </TLHeader>
      <TLNumericKeypad
        maxLength={PIN_LENGTH}
        value={pin}
        onValueChange={onPinChange}
        containerStyle={atoms.pt4}
      />
      {backComponent}
    </PinBody>
  );
}

/**
 * For the last size only: a heading that is still too long is cut off after one line.
 */
const oneLine = { height: getLineHeightForFont('f8'), overflow: 'hidden' } as const;
