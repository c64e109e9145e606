import { TouchableOpacity } from 'react-native';
import type { NavigationHandle, StackOptions } from '../../../base/navigation/table';
import { t } from '../../../i18n/translator';
import { EllipsisIcon } from '../../../icons/IconIndex';
import { atomSizes, palette } from '../../../ui/theme/theme';
import { titleOnBack } from './presentations';

interface Props {
  testID: string;
  color: string;
  onPress: () => void;
}

const OptionsButton = ({ color, ...touchable }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={t('orders.optionsButton')}
    style={{ marginRight: atomSizes.h1 }}
    {...touchable}
  >
    <EllipsisIcon horizontal color={color} />
  </TouchableOpacity>
);

export const orderOptionsHeader = ({ navigate }: NavigationHandle): StackOptions => ({
  headerRight: () => (
    <OptionsButton
      testID="orderOptionsButton"
      color={palette.secondary}
      onPress={() => navigate('orderOptionsBottomSheet')}
    />
  ),
});

/** A paid order without a problem to report has no options. */
export const orderMainOptionsHeader = (navigation: NavigationHandle): StackOptions => {
  const { orderPaid, isReportProblemButtonEnabled } = navigation.state.params ?? {};
  const openOptions = () => navigation.navigate('orderOptionsBottomSheetNew', { paid: orderPaid });
  const button = (
    <OptionsButton testID="orderOptionsButtonNew" color={palette.black} onPress={openOptions} />
  );
  const hasOptions = isReportProblemButtonEnabled === true || !orderPaid;
  return { ...titleOnBack(navigation), ...(hasOptions && { headerRight: () => button }) };
};
