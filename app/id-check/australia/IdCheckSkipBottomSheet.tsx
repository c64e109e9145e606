import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { TLButton } from '../../ui/buttons/TLButton';
import { sheetBody } from '../../ui/sheets/sheetBody';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { screenSizeClasses } from '../../ui/theme/screenSize';
import { atoms } from '../../ui/theme/theme';

declare global {
  interface RouteParameters {
    idCheckSkipBottomSheet: {
      /** Leaves the identity check, which closes the sheet too. */
      onSkip?: () => void;
    };
  }
}

const text = (key: string) => t(`idCheck.idCheckSkipBottomSheet.${key}`);

export const IdCheckSkipBottomSheet = ({
  navigation,
  onSkip,
}: ScreenProps<'idCheckSkipBottomSheet'>) => (
  <TLBottomSheet scroll hidePill showCloseButton title={text('header')}>
    <View style={body}>
      <TLText style={atoms.f5}>{text('body')}</TLText>
      <TLButton style={[rounded(12), atoms.h3, atoms.mv3]} onPress={() => onSkip?.()}>
        {text('skip')}
      </TLButton>
      <TLBlueLink style={[atoms.tc, atoms.underline]} onPress={navigation.goBack}>
        {text('continue')}
      </TLBlueLink>
    </View>
  </TLBottomSheet>
);

const { isSmallPhone, isVerySmallPhone } = screenSizeClasses;
const body = [
  sheetBody,
  { minHeight: 0.3 * device.height },
  (isSmallPhone || isVerySmallPhone) && atoms.mb4,
];
