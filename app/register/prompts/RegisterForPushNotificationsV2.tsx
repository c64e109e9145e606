/*
 * Offers push notifications on a scrolling page, with a picture put together from a gradient
 * frame, a logo and a label. The picture is hidden from screen readers, so the header and the
 * buttons must say all that matters.
 */
import { ScrollView, View } from 'react-native';
import { isSmallPhone, isVerySmallPhone } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLAnimatedTextLabel } from '../../ui/containers/TLAnimatedTextLabel';
import { GradientBox } from '../../ui/layout/GradientBox';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLHeader } from '../../ui/text/TLHeader';
import { picture } from '../../ui/theme/picture';
import { rounded } from '../../ui/theme/rounded';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import logo from './logo.png';
import { usePushPrompt } from './usePushPrompt';

const text = (key: string) => t(`register.pushNotifications.${key}`);

/** Offered once on each iPhone, in the redesign. */
export function RegisterForPushNotificationsV2() {
  // `allow` and `skip` share one guarded answer, so the sign-in moves on once even if both are
  // pressed. When the request for permission fails, the guard is still open and `skip` keeps
  // working.
  const { allow, skip } = usePushPrompt();
  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <ScrollView contentContainerStyle={[atoms.flx_grow, atoms.ph4, atoms.pt4, atoms.pb3]}>
        <TLHeader subheader={text('subHeader')}>{text('header')}</TLHeader>
        <View aria-hidden style={[atoms.flx_i, atoms.aic, atoms.mv4, { minHeight: PICTURE }]}>
          <GradientBox colors={[palette.gray90, palette.white]} style={frame}>
            <View style={[atoms.flx_i, atoms.bg_white, rounded(8)]} />
          </GradientBox>
          <TLAnimatedTextLabel
            textLabel={text('offer')}
            imageSource={picture(logo)}
            textStyle={besideLogo}
          />
        </View>
        <TLButton onPress={allow}>{text('enableNotifications')}</TLButton>
        <View style={[atoms.aic, atoms.mt3, (isSmallPhone || isVerySmallPhone) && atoms.mb3]}>
          <TLBlueLink onPress={skip}>{text('skip')}</TLBlueLink>
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

/** The label in front of the frame is as high, whatever room is left. */
const PICTURE = 120;
/**
 * These constants stand below the component that uses them, which works because its body runs only
 * after the module has loaded.
 */
const besideLogo = { width: 0.7 * atomSizes.w5, marginLeft: 4 };
/**
 * The padding of 10 is what shows of the gradient: the white box covers the rest and leaves a
 * border.
 */
const frame = [atoms.flx_i, atoms.w_80, atoms.of_hidden, rounded(14), { padding: 10 }];
