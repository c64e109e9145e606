import { LineIcon } from '../icons/free/LineIcon';
import type { IconProps } from '../icons/IconProps';

export const NotificationIcon = ({ style }: Pick<IconProps, 'style'>) => (
  <LineIcon style={style} d="M6 9a6 6 0 0 1 12 0v4.5l2 4H4l2-4zM9.75 21h4.5" />
);
