/*
 * Shows the banners of one category as pages that turn by themselves. Selectors supply the
 * banners, and once the first fetch is done an interval scrolls to the next page, starting over
 * after the last. Scrolling by hand is off, so the page counter needn't follow the user.
 */
import { memo, useEffect, useRef } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { getPromoEventsByCategory } from '../../instore/store/promoEventsSelectors';
import { device } from '../../platform/device';
import { getLoyaltyEventByCategory } from '../../rewards/store/selectors';
import { rowsOfHeight } from '../../ui/lists/longList';
import { PromoBanner, type PromoBannerEvent } from './PromoBanner';

interface Props {
  /** Or "home". */
  categoryId: string;
  marginHorizontal?: number;
  style?: StyleProp<ViewStyle>;
}

const PAGE_DURATION = 10_000;
/**
 * The list is horizontal, so the row height here is a page's width. Knowing it lets the list
 * scroll to pages it hasn't rendered yet.
 */
const bannerLayout = rowsOfHeight(device.width);

/** The invitation to the rewards comes first. */
function getBanners(state: StoreState, categoryId: string): PromoBannerEvent[] {
  const invitation = getLoyaltyEventByCategory(state)(categoryId);
  // Drops repeated references to the same event; a category without events gives an empty set.
  const events = new Set(getPromoEventsByCategory(state)[categoryId]);
  return invitation ? [invitation, ...events] : [...events];
}

export const PromoBannerCarousel = memo(function PromoBannerCarousel({
  categoryId,
  marginHorizontal,
  style,
}: Props) {
  // A new array is built on each call, so without the shallow comparison every change of the store
  // would render the carousel again.
  const banners = useSelector((state: StoreState) => getBanners(state, categoryId), shallowEqual);
  const hasDoneFirstFetch = useSelector(
    ({ promoEvents }: StoreState) => promoEvents.hasDoneFirstFetch,
  );
  const list = useRef<FlatList<PromoBannerEvent>>(null);
  // A ref, since turning the page needs no new render.
  const currentPage = useRef(0);
  const count = banners.length;

  // A single banner gets no timer. With three the pages run 1, 2, 0, and the remainder keeps the
  // index in range when the count shrinks.
  useEffect(() => {
    if (!hasDoneFirstFetch || count < 2) return undefined;
    const timer = setInterval(() => {
      currentPage.current = (currentPage.current + 1) % count;
      list.current?.scrollToIndex({ index: currentPage.current, animated: true });
    }, PAGE_DURATION);
    return () => clearInterval(timer);
  }, [hasDoneFirstFetch, count]);

  // Must stay below the hooks, which have to run on every render.
  if (!count) return null;
  return (
    <FlatList
      ref={list}
      testID="promoBanners"
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      data={banners}
      keyExtractor={({ id }) => id}
      getItemLayout={bannerLayout}
      renderItem={({ item }) => (
        <PromoBanner event={item} categoryId={categoryId} marginHorizontal={marginHorizontal} />
      )}
      style={style}
    />
  );
});

export { PromoBannerCarousel as CategoryPromoCarousel };
