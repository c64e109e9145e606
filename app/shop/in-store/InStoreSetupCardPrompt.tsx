import { Animated, View } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { settings } from '../../base/settings';
import { TolVenarIcon } from '../../icons/IconIndex';
import { useCardAmplitudeEvent } from '../../services/analytics/useCardAmplitudeEvent';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { DottedRule } from './DottedRule';

interface Props {
  top: number;
  headerTranslate: Animated.AnimatedInterpolation<number>;
  onHeight: (height: number) => void;
}

export function InStoreSetupCardPrompt({ top, headerTranslate, onHeight }: Props) {
  const navigation = useNavigation();
  const log = useCardAmplitudeEvent();

  function setUp() {
    log({ name: 'In-store tab - Setup - Click', properties: {} });
    navigation.navigate('walletTab');
  }

  return (
    <Animated.View
      style={[strip, { top, transform: [{ translateY: headerTranslate }] }]}
      // A covered screen has no sizes.
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && onHeight(layout.height)}
    >
      <View style={[atoms.bg_black, atoms.br4, atoms.pa3, atoms.mh3, atoms.mv2]}>
        <View style={[atoms.flx_row, atoms.aic]}>
          <TolVenarIcon size={32} color={palette.primary} style={atoms.mr3} />
          <View style={atoms.flx_i}>
            <TLText
              I18nId="locations.inStore.setupCard.title"
              interpolationValues={{ appName: settings.appName }}
              style={[atoms.f6, atoms.b, atoms.white]}
            />
            <TLText I18nId="locations.inStore.setupCard.subtitle" style={[atoms.f7, atoms.white]} />
          </View>
        </View>
        <TLButton
          small
          semiRounded
          I18nId="locations.inStore.setupCard.button"
          style={atoms.mt2}
          onPress={setUp}
        />
      </View>
      <DottedRule />
    </Animated.View>
  );
}

const strip = [atoms.absolute, atoms.w_100, atoms.bg_white, { zIndex: 1 }];
