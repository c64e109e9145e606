/*
 * Shows the location primer and turns the consumer's choice into an action: the button dispatches
 * the grant, the link below it the denial. Both log an analytics event first, and both pass on
 * `fromShop`, so whatever handles the action can tell where the screen was opened from. Neither
 * handler navigates. That the primer was shown is remembered on the device, whatever the consumer
 * then chooses.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT } from '../../base/constants/storageKeys';
import type { ScreenProps } from '../../base/navigation/table';
import { isThickPhone } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { openAppSettingsPage } from '../../platform/appSettingsPage';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { useCardAmplitudeEvent } from '../../services/analytics/useCardAmplitudeEvent';
import { remember } from '../../services/deviceMemory';
import { recordError } from '../../services/reporting/errors';
import {
  denyGrantLocationPermission,
  grantLocationPermission,
} from '../../shop/store/locationsActions';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLMarkupText } from '../../ui/text/TLMarkupText';
import { TLText } from '../../ui/text/TLText';
import { TLTitleText } from '../../ui/text/TLTitleText';
import { atoms } from '../../ui/theme/theme';
import { LocationPicture } from './LocationPicture';

/**
 * Declaration merging adds this route to the shared `RouteParameters`; it has no effect at run
 * time.
 */
declare global {
  interface RouteParameters {
    tolvenarCardLocationScreen: { fromShop?: boolean };
  }
}

const TEXTS = 'POS.card.locationService';
/**
 * Kept outside the component so that the hook gets the same object on each render.
 */
const viewed = { name: 'Viewed Initial Location Primer' };

/** Says why the phone is about to ask for the location. The flow that waits for the answer closes it. */
export function LocationPrimer({ navigation }: ScreenProps<'tolvenarCardLocationScreen'>) {
  const dispatch = useDispatch();
  const log = useCardAmplitudeEvent(viewed);
  // Undefined when the route was opened without parameters, and passed on as such.
  const fromShop = navigation.state.params?.fromShop;

  // The empty dependency list makes this run after the first render, so the mark is set even if
  // the consumer leaves without pressing anything.
  useEffect(() => {
    remember(HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT, 'true');
  }, []);

  function turnOn() {
    log({ name: 'Enabled Location Services' });
    dispatch(grantLocationPermission(fromShop));
  }

  function notNow() {
    log({ name: 'Dismissed Initial Location Primer' });
    dispatch(denyGrantLocationPermission(fromShop));
  }

  // On a thick phone the picture is flatter, which leaves more height for the text: at a width of
  // 330 the ratio 2.2 gives a height of 150, and 1.5 gives 220. Opening the settings page can
  // fail, and as nothing awaits that promise, its error is caught on the spot.
  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <ScrollView contentContainerStyle={[atoms.ph4, atoms.pt4]}>
        <TLTitleText I18nId={`${TEXTS}.heading`} />
        <TLMarkupText style={[atoms.f5, atoms.mt3]}>{t(`${TEXTS}.info`)}</TLMarkupText>
        <View
          style={[isThickPhone ? atoms.mv3 : atoms.mv4, { aspectRatio: isThickPhone ? 2.2 : 1.5 }]}
        >
          <LocationPicture />
        </View>
        <TLMarkupText style={atoms.f5}>{t(`${TEXTS}.info2`)}</TLMarkupText>
      </ScrollView>
      <View style={[atoms.ph4, atoms.pv3]}>
        <TLText style={[atoms.f6, atoms.tc, atoms.gray40]} I18nId={`${TEXTS}.infoSetting.part1`}>
          <TLBlueLink
            nested
            I18nId={`${TEXTS}.infoSetting.link`}
            onPress={() => openAppSettingsPage().catch(recordError)}
          />
        </TLText>
        <TLButton I18nId={`${TEXTS}.turnOn`} style={atoms.mv3} onPress={turnOn} />
        <TLBlueLink I18nId={`${TEXTS}.notNow`} style={[atoms.f5, atoms.tc]} onPress={notNow} />
      </View>
    </SafeAreaView>
  );
}
