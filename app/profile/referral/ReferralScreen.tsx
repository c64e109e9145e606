/*
 * Fetches a referral link and hands it to the phone's share sheet. A press only dispatches the
 * request; the link arrives through the store, where an effect notices it and opens the sheet.
 * Once the sheet has closed, the referral state is reset and the button works again. Closing the
 * screen resets it too, so the next visit doesn't start with an old link.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { share } from '../../platform/share';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLContainer } from '../../ui/layout/TLContainer';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLHeader } from '../../ui/text/TLHeader';
import { TLText } from '../../ui/text/TLText';
import { TLTitleText } from '../../ui/text/TLTitleText';
import { atoms } from '../../ui/theme/theme';
import { getReferralLink, resetReferralState } from '../store/referralActions';
import { getReferral, getReferralAmounts } from '../store/referralSelectors';
import { ReferralCover } from './ReferralCover';
import { ReferralStepRow } from './ReferralStepRow';

/**
 * These are both the numbers shown and parts of text keys: '02' reads
 * `referral.steps.02.subtitle`, so the leading zero has to stay.
 */
const steps = ['01', '02', '03', '04'];

export function ReferralScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const { isFetching, referralLink, errorMessage } = useSelector(getReferral);
  const amounts = useSelector(getReferralAmounts);

  // The empty list ties the event to the opening of the screen; without it each render would log a
  // view.
  useEffect(() => {
    ProductAnalytics.logEvent('Viewed Refer a Friend Screen');
  }, []);

  // An effect event reads the current amounts without making them a dependency. If the effect
  // below depended on them, new amounts arriving while the sheet is open would run it again and
  // open a second sheet for the same link.
  const shareLink = useEffectEvent(async (url: string) => {
    const title = t('referral.friendTitle', amounts);
    // The reset has to wait for the sheet, because the link in the store is what keeps the button
    // disabled meanwhile.
    await share({ title, subject: title, message: t('referral.message', amounts), url });
    dispatch(resetReferralState());
  });
  // Runs when the link changes and does nothing while there is none. As the reset takes the link
  // away in between, even the same link counts as new after another press.
  useEffect(() => {
    if (referralLink) shareLink(referralLink);
  }, [referralLink]);

  // Opens no sheet itself: there is no link yet, only a request for one.
  function startSharing() {
    ProductAnalytics.logEvent('Tapped Start Sharing');
    dispatch(getReferralLink());
  }

  // The state lives in the store and outlasts the screen, so it is reset before leaving.
  function close() {
    dispatch(resetReferralState());
    navigation.goBack();
  }

  // The button is disabled in two phases: while the link is fetched, when it also shows as
  // loading, and while a link is in the store, which lasts until the sheet closes.
  return (
    <SafeAreaView edges={['top']} style={[atoms.flx_i, atoms.bg_white]}>
      <ScrollView>
        <TLCloseButton relative testID="closeBtn" style={[atoms.asfe, atoms.ma2]} onPress={close} />
        <ReferralCover />
        <TLContainer>
          <TLHeader>{t('referral.header', amounts)}</TLHeader>
          <TLText
            I18nId="referral.shareText"
            interpolationValues={amounts}
            style={[atoms.f5, atoms.mv3]}
          >
            <TLBlueLink
              nested
              I18nId="referral.termsApply"
              style={atoms.f5}
              onPress={() => navigation.navigate('referralTandC')}
            />
          </TLText>
          <TLButton
            I18nId="referral.startSharing"
            loading={isFetching}
            disabled={isFetching || Boolean(referralLink)}
            onPress={startSharing}
          />
          {errorMessage ? <TLErrorText style={atoms.mt3}>{errorMessage}</TLErrorText> : null}
        </TLContainer>
        <View style={[atoms.bg_primary, atoms.pa4, atoms.pb5]}>
          <TLTitleText semibold I18nId="referral.howReferralsWork" />
          {steps.map((step) => (
            <ReferralStepRow
              key={step}
              step={step}
              subtitle={t(`referral.steps.${step}.subtitle`, amounts)}
              detail={t(`referral.steps.${step}.detail`, amounts)}
            />
          ))}
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}
