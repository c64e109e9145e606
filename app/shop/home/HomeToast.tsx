import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { settings } from '../../base/settings';
import { t } from '../../i18n/translator';
import { hidePromoTooltip } from '../../instore/store/promoEventsActions';
import {
  getInStorePromo,
  getInStorePromoLogging,
  getShowPromoTooltip,
} from '../../instore/store/promoEventsSelectors';
import { OrphanRefundToast } from '../../order-payments/OrphanRefundToast';
import { getShouldShowOrphanRefunds } from '../../order-payments/store/selectors';
import { getIsNewUser } from '../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { useCardAmplitudeEvent } from '../../services/analytics/useCardAmplitudeEvent';
import {
  getOrphanedRefundEnabled,
  getTolvenarCardEnabled,
} from '../../services/flags/store/selectors';
import { atoms } from '../../ui/theme/theme';
import { TLBottomTooltip } from '../../ui/tips/TLBottomTooltip';
import type { useCardIntroduction } from './useCardIntroduction';

const getHasOrphanRefunds = (state: StoreState) =>
  getShouldShowOrphanRefunds(state) && getOrphanedRefundEnabled(state);

/** One thing at a time, the most urgent first. */
export function HomeToast({
  hasSeenTLCardCTA,
  markAsSeen,
}: ReturnType<typeof useCardIntroduction>) {
  const hasOrphanRefunds = useSelector(getHasOrphanRefunds);
  const introducesCard = useSelector(getTolvenarCardEnabled) && !hasSeenTLCardCTA;
  const showPromoTooltip = useSelector(getShowPromoTooltip);
  if (hasOrphanRefunds) return <OrphanRefundToast />;
  if (!introducesCard && !showPromoTooltip) return null;
  return (
    <View pointerEvents="box-none" style={[atoms.absolute_fill, atoms.jcfe]}>
      {introducesCard ? <CardIntroduction markAsSeen={markAsSeen} /> : <Promotion />}
    </View>
  );
}

const cardEvent = (name: string) => ({ name, properties: { category: 'Instore' } });
const displayed = cardEvent('Displayed - Card Introduction Toast');

function CardIntroduction({ markAsSeen }: { markAsSeen: () => void }) {
  const navigation = useNavigation();
  const log = useCardAmplitudeEvent(displayed);
  const texts = `POS.card.tolvenarCard.launchToast.${useSelector(getIsNewUser) ? 'newUser' : 'existingUser'}`;
  const { appName } = settings;

  function learnMore() {
    markAsSeen();
    log(cardEvent('Clicked - Card Introduction Toast Learn more'));
    navigation.navigate('walletTab');
  }

  function close() {
    markAsSeen();
    log(cardEvent('Dismissed - Card Introduction Toast'));
  }

  return (
    <TLBottomTooltip
      routeToHover="walletTab"
      title={t(`${texts}.title`, { appName })}
      text={t(`${texts}.text`, { appName })}
      showButton
      buttonText={t('stores.featuresStores.learnMore')}
      btnStyle={closeUnderText}
      onButtonPress={learnMore}
      showCloseButton
      onClosePress={close}
    />
  );
}

function Promotion() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const promotion = useSelector(getInStorePromo);
  const logs = useSelector(getInStorePromoLogging);
  const tab = useSelector(getTolvenarCardEnabled) ? 'walletTab' : 'preApprovals';

  useEffect(() => {
    if (!promotion || !logs) return;
    const { promoType, title } = promotion;
    ProductAnalytics.logEventWithProps('Display Promo Tooltip', { promoType, title });
  }, [promotion, logs]);

  if (!promotion) return null;
  const { title, description } = promotion;

  function getItNow() {
    navigation.navigate(tab);
    if (logs) ProductAnalytics.logEventWithProps('Click In-Store Promo Button', { title });
  }

  return (
    <TLBottomTooltip
      routeToHover={tab}
      title={title}
      text={description}
      showButton
      buttonText={t('stores.featuresStores.getItNow')}
      btnStyle={closeUnderText}
      onButtonPress={getItNow}
      showCloseButton
      onClosePress={() => dispatch(hidePromoTooltip())}
    />
  );
}

const closeUnderText = [atoms.pt2, atoms.pb0];
