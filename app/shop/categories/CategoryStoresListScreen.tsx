/*
 * Shows the page of one category, with its stores, featured stores and products. The outer screen
 * settles which category is meant, from the route's record or from a slug, and returns to the tab
 * root when there is none to show. The inner page reads the lists through selectors made for that
 * id and takes its loading state and callbacks from `useCategoryRequests`. The split matters: a
 * new category id remounts the inner page, so nothing kept for the old one carries over.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { RECOMMENDED_CATEGORY_ID } from '../../base/constants/limits';
import { resetToTabRoot } from '../../base/navigation/navigationActions';
import type { ScreenProps } from '../../base/navigation/table';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { t } from '../../i18n/translator';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { getMerchantsAffiliateDisclaimerEnabled } from '../../services/flags/store/selectors';
import { TLHtmlText } from '../../ui/text/TLHtmlText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { PromoBannerCarousel } from '../banners/PromoBannerCarousel';
import { handleOfferPress } from '../handleOfferPress';
import type { CategoryRecord } from '../store/records';
import { StoreCollection } from '../store-list/StoreCollection';
import { getCategoryBySlug, getPageCategories, selectorsOfCategory } from './categoryPageSelectors';
import { useCategoryRequests } from './useCategoryRequests';

interface CategoryParams {
  selectedCategory?: CategoryRecord;
  /** From a link; it counts when there is no `selectedCategory`. */
  categorySlug?: string;
  /** Where the page was opened from, for the events. */
  context?: string;
  backText?: string;
}

/**
 * Both routes take the same parameters; the rows of the category menu open the modal one.
 */
declare global {
  interface RouteParameters {
    categoryStoresList: CategoryParams;
    categoryStoresListModal: CategoryParams;
  }
}

type Props = ScreenProps<'categoryStoresList'>;

export function CategoryStoresListScreen({ selectedCategory, categorySlug, ...page }: Props) {
  const { navigation } = page;
  // A record in the route wins even if a slug is given too. With a slug alone this can be
  // undefined at first and turn into a category once the list arrives.
  const category = useSelector(
    (state: StoreState) =>
      selectedCategory ?? (categorySlug ? getCategoryBySlug(state, categorySlug) : undefined),
  );
  // True when the route names neither a record nor a slug, `store.isFetching` is off and there are
  // categories to choose from. A slug without a match does not count, because `getCategoryBySlug`
  // either waits for the list or falls back to the first category.
  const hasNothingToShow = useSelector(
    (state: StoreState) =>
      !category && !categorySlug && !state.store.isFetching && getPageCategories(state).length > 0,
  );
  const isFocused = useIsFocused();
  // The reset waits for focus, since a page lying under another would otherwise pull the consumer
  // away from the screen in front. Focus is a dependency, so a reset held back this way happens
  // when the page comes to the front again.
  useEffect(() => {
    if (hasNothingToShow && isFocused) navigation.dispatch(resetToTabRoot());
  }, [hasNothingToShow, isFocused, navigation]);

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      {/* A banner or a link may put another category onto the open page. */}
      <CategoryPage key={category?.id} {...page} category={category} />
    </SafeAreaView>
  );
}

function CategoryPage({
  category,
  context,
  backText,
  navigation,
}: Props & { category?: CategoryRecord }) {
  // The page also renders before its category is known; these defaults fill in until then.
  const { id = '', name = '', slug = '', pageDescription } = category ?? {};
  // Made once for each mount. New selectors on every render would start with an empty cache and
  // return new arrays each time. The id cannot go stale, because the `key` given by the parent
  // remounts the page when it changes.
  const [{ getStores, getFeaturedStores, getProducts }] = useState(() => selectorsOfCategory(id));
  const stores = useSelector(getStores);
  const featuredStores = useSelector(getFeaturedStores);
  const products = useSelector(getProducts);
  const showsSmallPrint = useSelector(getMerchantsAffiliateDisclaimerEnabled);
  const requests = useCategoryRequests(category);

  return (
    <StoreCollection
      {...requests}
      titleText={name}
      backText={backText ?? t('categories.shop')}
      backAction={navigation.goBack}
      displayStoreListControls={id !== RECOMMENDED_CATEGORY_ID}
      categoryName={name}
      categoryId={id}
      context={context}
      stores={stores}
      featuredStores={featuredStores}
      products={products}
      mapModalProps={{ categorySlug: slug, nearbyCopy: name }}
      onOfferPress={(store) => handleOfferPress(navigation, store)}
      listHeader={
        <PromoBannerCarousel
          categoryId={id}
          style={atoms.mv3}
          marginHorizontal={1.2 * atomSizes.mh3}
        />
      }
      listFooter={
        showsSmallPrint && pageDescription ? (
          <TLHtmlText
            html={pageDescription}
            fontSize={10}
            lineHeight={atoms.lh_f8}
            color={palette.gray40}
            containerStyle={atoms.mh3}
          />
        ) : null
      }
    />
  );
}
