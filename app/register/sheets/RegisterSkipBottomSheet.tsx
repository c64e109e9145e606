/*
 * Asks for confirmation before the sign-up returns to its first step. Agreeing resets the step in
 * the store and closes the sheet, while declining closes it and leaves the store alone.
 */
import { useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { isSmallPhone, isVerySmallPhone } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { TLButton } from '../../ui/buttons/TLButton';
import { sheetBody } from '../../ui/sheets/sheetBody';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { resetStep } from '../store/actions';

const text = (key: string) => t(`register.registerSkipBottomSheet.${key}`);
/**
 * A small window gets a slightly larger share for the same text: 0.33 of 600 is 198, while 0.3 of
 * 800 is 240. It is a minimum, so longer text can still grow.
 */
const shareOfWindow = isSmallPhone || isVerySmallPhone ? 0.33 : 0.3;

/** Asks whether to leave the details for the first step. */
export function RegisterSkipBottomSheet({ navigation }: ScreenProps) {
  const { height } = useWindowDimensions();
  const dispatch = useDispatch();

  function startAgain() {
    // Resetting before going back means the store already holds step 1 when the screen beneath is
    // in front again.
    dispatch(resetStep());
    navigation.goBack();
  }

  return (
    <TLBottomSheet scroll title={text('header')} showCloseButton hidePill>
      <View style={[sheetBody, { minHeight: shareOfWindow * height }]}>
        <TLText style={[atoms.f5, atoms.mb4]}>{text('body')}</TLText>
        <TLButton onPress={startAgain}>{text('goBack')}</TLButton>
        <View style={[atoms.aic, atoms.mt3]}>
          <TLBlueLink style={atoms.underline} onPress={navigation.goBack}>
            {text('continue')}
          </TLBlueLink>
        </View>
      </View>
    </TLBottomSheet>
  );
}
