import type { ReactNode } from 'react';

export const PIN_LENGTH = 4;

export interface PinEntryProps {
  pin: string;
  onPinChange: (pin: string) => void;
  heading?: string;
  subHeading?: string;
  /** The subheading says what is wrong. */
  isError?: boolean;
  isLoading?: boolean;
  /** Nothing else is on the screen. */
  isFullScreen?: boolean;
  /** More room above the heading, in the new design. */
  isWelcomeBack?: boolean;
  /** Under a header, in the new design. */
  isRegistrationFlow?: boolean;
  /** Under the entry. */
  backComponent?: ReactNode;
}
