/*
 * Draws a head and shoulders in a circle, without any props.
 */
import { GreyIcon } from './GreyIcon';

export const ProfileIcon = () => (
  <GreyIcon
    width={20}
    height={20}
    d="M1 10a9 9 0 1 0 18 0a9 9 0 1 0-18 0M7 8.5a3 3 0 1 0 6 0a3 3 0 1 0-6 0M4.5 17a5.7 5.7 0 0 1 11 0"
  />
);
