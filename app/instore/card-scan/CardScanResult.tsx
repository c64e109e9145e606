/*
 * Waits for the verdict on a scanned card and shows it. `scanCard` opens the route right after
 * dispatching the check, so the screen shows a loading body until `getScanResult` has something to
 * tell. A match leaves the screen with a toast; the other results stay as a `Setback`, with a
 * second scan offered just for `noMatch`.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { useNavigation } from '../../base/navigation/useNavigation';
import { isIOS } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { getDefaultCard, getScanResult } from '../../payment-methods/store/selectors';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLButton } from '../../ui/buttons/TLButton';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { showToast } from '../../ui/toast/store/actions';
import { ScanButton } from './ScanButton';
import { scanCard } from './scanCard';

declare global {
  interface RouteParameters {
    /** `failed`: the phone has no scanner. */
    cardScanResult: { failed?: boolean };
  }
}

const TEXTS = 'POS.card.tolvenarCard.cardScan';
/**
 * Names for analytics, keyed by the result values. `match` is absent because the effect handles it
 * before looking here.
 */
const reasons = { noMatch: 'Not Matched', limitReached: 'Rate Limit', other: 'Other Reasons' };

export function CardScanResult({ navigation }: ScreenProps<'cardScanResult'>) {
  const dispatch = useDispatch();
  const card = useSelector(getDefaultCard);
  const lastResult = useSelector(getScanResult);
  const failed = navigation.state.params?.failed;
  // Without a scanner the result in the store is that of an earlier scan.
  const result = failed ? null : lastResult;

  // An effect event sees the current `navigation` and `dispatch` without being a dependency, so a
  // render with the same `result` doesn't handle a match twice. As this route took the place of
  // the scan, going back leads to the screen before the scan.
  const matched = useEffectEvent(() => {
    navigation.goBack();
    dispatch(showToast(t(`${TEXTS}.match.${isIOS ? 'ios' : 'android'}`)));
    ProductAnalytics.logEvent('Scan Payment Matched');
  });
  // Without a result neither branch runs, so a missing scanner logs no failure here.
  useEffect(() => {
    if (result === 'match') matched();
    else if (result)
      ProductAnalytics.logEventWithProps('Scan Payment Failed', { reason: reasons[result] });
  }, [result]);

  // `limitReached` shares its texts with `other`; the two differ in the analytics reason alone.
  if (failed || result === 'other' || result === 'limitReached') {
    return <Setback header={t(`${TEXTS}.problem`)} text={t(`${TEXTS}.other`)} />;
  }
  // The card's digits stand between two translated parts. A missing card leaves an empty gap there
  // instead of the word 'undefined'.
  if (result === 'noMatch') {
    return (
      <Setback
        header={t(`${TEXTS}.noMatch`)}
        text={`${t(`${TEXTS}.guide1`)}${card?.truncatedNumber ?? ''}${t(`${TEXTS}.guide2`)}`}
      >
        <ScanButton
          type="transparent-dark"
          I18nId={`${TEXTS}.again`}
          onPress={() => scanCard(navigation)}
        />
      </Setback>
    );
  }
  // Covers the time before a result and, for `match`, the moment until `goBack` takes effect.
  return <LoadingBody style={atoms.bg_white} />;
}

function Setback({
  header,
  text,
  children,
}: {
  header: string;
  text: string;
  children?: ReactNode;
}) {
  const navigation = useNavigation();
  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <ScrollView contentContainerStyle={[atoms.flx_grow, atoms.pa4, atoms.pt5]}>
        <TLHeader subheader={text}>{header}</TLHeader>
        <TLButton I18nId={`${TEXTS}.back`} style={atoms.mtauto} onPress={navigation.goBack} />
        {children}
      </ScrollView>
    </SafeAreaView>
  );
}
