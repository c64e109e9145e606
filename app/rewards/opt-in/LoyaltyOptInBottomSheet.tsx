/*
 * Shows the sheet that invites a customer to join the rewards programme, with the current tier's
 * benefits and the terms. Pressing join only dispatches the enrolment change. The loyalty status
 * in the store then drives the button's spinner, the error text and the closing of the sheet.
 * Where the customer goes next is settled in the close handler, by whether join was pressed.
 */
import { useEffect, useRef } from 'react';
import { FlatList, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { toRouteNamed } from '../../base/navigation/navigationActions';
import type { RouteName } from '../../base/navigation/routes';
import type { ScreenProps } from '../../base/navigation/table';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { tMarkup } from '../../i18n/tMarkup';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import type { SheetHandle } from '../../ui/sheets/useSheet';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLHtmlText } from '../../ui/text/TLHtmlText';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { tallSheetBody } from '../shared/tallSheetBody';
import { changeEnrollment } from '../store/actions';
import {
  getCurrentBenefits,
  getCurrentTierName,
  getIsLoyaltyEnabled,
  getLoyaltyStatus,
} from '../store/selectors';
import { LoyaltyOptInTerms } from './LoyaltyOptInTerms';

/**
 * Declaration merging adds this route's parameters to the shared interface, so the key has to be
 * the same route name that is given to ScreenProps below.
 */
declare global {
  interface RouteParameters {
    loyaltyOptInBottomSheet: {
      /** Where the sheet was opened, and by which control. */
      logParams?: { currentScreen: string; triggerContext: string };
      /** For those who close it without trying to join. */
      nextScreen?: RouteName;
    };
  }
}

const texts = 'loyaltyV2.optInBottomSheet';

export function LoyaltyOptInBottomSheet({
  navigation,
  logParams,
  nextScreen,
}: ScreenProps<'loyaltyOptInBottomSheet'>) {
  const dispatch = useDispatch();
  const isEnabled = useSelector(getIsLoyaltyEnabled);
  const { isEnrolled, isFetching, errorMessage } = useSelector(getLoyaltyStatus);
  // Picks the keys ending in GB for the title and the button; the other texts are the same for
  // each country.
  const isBritish = useSelector(getCountryCode) === 'GB';
  const sheet = useRef<SheetHandle>(null);
  // A ref, as nothing drawn depends on it. It stays true after a failed attempt, so closing the
  // sheet after an error still leads to the loyalty screen and not to nextScreen.
  const hasPressedJoin = useRef(false);
  const isFocused = useIsFocused();

  // With the programme off, the screen is left directly. A member's sheet closes only when the
  // fetch has ended and the screen has focus. This also runs on opening, so someone who is already
  // enrolled sees it close again.
  useEffect(() => {
    if (!isEnabled) navigation.goBack();
    else if (isEnrolled && !isFetching && isFocused) sheet.current?.closeBottomSheet();
  }, [navigation, isEnabled, isEnrolled, isFetching, isFocused]);

  function join() {
    ProductAnalytics.logEventWithProps('Loyalty V2 - Join Vimro Rewards - Pressed', {
      context: 'Opt in bottom sheet',
      ...logParams,
    });
    // Set before the dispatch, so that it already holds if the answer closes the sheet.
    hasPressedJoin.current = true;
    dispatch(changeEnrollment(true, logParams?.currentScreen));
  }

  // Someone who closes the sheet as a member is not logged as having turned the invitation down.
  function onClose() {
    if (!isEnrolled) {
      ProductAnalytics.logEventWithProps('Loyalty V2 - Close Opt In Bottomsheet - Pressed', {
        currentScreen: logParams?.currentScreen,
      });
    }
    // A pressed join wins over nextScreen. With neither, the sheet closes and nothing further is
    // opened.
    if (hasPressedJoin.current) navigation.navigate('loyalty');
    else if (nextScreen) navigation.dispatch(toRouteNamed(nextScreen));
  }

  return (
    <TLBottomSheet
      ref={sheet}
      hidePill
      showCloseButton
      backgroundStyle={atoms.bg_primary}
      onClose={onClose}
    >
      <View style={tallSheetBody}>
        <TLText
          accessibilityRole="header"
          I18nId={isBritish ? `${texts}.titleGB` : `${texts}.title`}
          maxFontSizeMultiplier={1.3}
          style={[atoms.f2, atoms.b]}
        />
        <TLText
          I18nId={`${texts}.subTitle`}
          maxFontSizeMultiplier={1.3}
          style={[atoms.f5, atoms.mt2, atoms.mb4]}
        />
        <UnlockedBenefits />
        {errorMessage ? <TLErrorText style={atoms.tc}>{errorMessage}</TLErrorText> : null}
        <TLButton
          semiRounded
          type="primary-dark"
          I18nId={isBritish ? `${texts}.buttonGB` : `${texts}.button`}
          loading={isFetching}
          disabled={isFetching}
          onPress={join}
        />
        <LoyaltyOptInTerms color={palette.gray60} />
      </View>
    </TLBottomSheet>
  );
}

/**
 * The list takes the room that is left and scrolls within it, so a long list of benefits doesn't
 * push the error, button and terms out of the sheet.
 */
function UnlockedBenefits() {
  const currentTierName = useSelector(getCurrentTierName);
  const benefits = useSelector(getCurrentBenefits);
  return (
    <>
      <TLHtmlText
        html={tMarkup(`${texts}.benefitsTitle`, { currentTierName })}
        fontSize={atomSizes.f3}
        lineHeight={atoms.lh_f3}
      />
      <FlatList
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={[atoms.flx_i, atoms.mv2]}
        data={benefits}
        renderItem={({ item }) => (
          <View style={[atoms.flx_row, atoms.aic, atoms.mv2]}>
            <View style={[atoms.w3, atoms.h3, atoms.br4, atoms.bg_white, atoms.aic, atoms.jcc]}>
              <TLText style={atoms.f2}>{item.icon}</TLText>
            </View>
            <TLText style={[atoms.flx_i, atoms.f5, atoms.b, atoms.ml3]}>{item.title}</TLText>
          </View>
        )}
      />
    </>
  );
}
