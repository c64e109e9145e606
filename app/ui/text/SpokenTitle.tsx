import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { atoms } from '../theme/theme';

/** Names a screen that shows no title, for screen readers. */
export const SpokenTitle = ({ I18nId }: { I18nId: string }) => (
  <View accessible accessibilityRole="header" accessibilityLabel={t(I18nId)} style={unseen} />
);

const unseen = [atoms.absolute, { width: 1, height: 1 }];
