import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { getStoreOffer } from '../../shop/store/offerActions';
import { getOfferItems } from '../../shop/store/offerSelectors';

/** Fetches the offer that a link names and opens its sheet, each time that the link is followed, for who still waits there. */
export function useLinkedOffer(offerId?: string, timestamp?: Date) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const offer = useSelector((state: StoreState) =>
    offerId ? getOfferItems(state)[offerId] : undefined,
  );
  const opened = useRef<string>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each timestamp is a new request
  useEffect(() => {
    opened.current = undefined;
    if (offerId) dispatch(getStoreOffer(offerId));
  }, [dispatch, offerId, timestamp]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the same
  useEffect(() => {
    if (!offer || opened.current === offer.id) return;
    opened.current = offer.id;
    if (!navigation.isFocused()) return;
    navigation.navigate('offerBottomSheet', {
      name: offer.storeName,
      mainImage: offer.mainImage,
      logo: offer.merchantLogoUrl,
      offerTeaser: offer.teaser,
      offerText: offer.text,
      offerTerms: offer.terms,
      offerCtaTitle: offer.ctaTitle,
      offerUrl: offer.url,
      storeUrl: offer.storeUrl,
      storeId: offer.storeId,
      merchantId: offer.merchantId,
      screenContext: 'activeOffers',
    });
  }, [navigation, offer, timestamp]);
}
