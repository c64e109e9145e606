import { screenSizeClasses } from '../ui/theme/screenSize';

/** High enough for what the card's screens leave out elsewhere. */
export const isRoomyPhone = screenSizeClasses.isLargePhone || screenSizeClasses.isMediumLargeIphone;
