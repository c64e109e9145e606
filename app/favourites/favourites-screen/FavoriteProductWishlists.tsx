import { useEffect, useRef } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { useNavigation } from '../../base/navigation/useNavigation';
import { currentLocale } from '../../i18n/translator';
import { useScrollEvents } from '../../platform/useScrollEvents';
import type { WishlistRecord } from '../../services/typed/calls/wishlists';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { useApiCall } from '../../services/typed/useApiCall';
import { longList } from '../../ui/lists/longList';
import { atoms } from '../../ui/theme/theme';
import { CallResultView } from './CallResultView';
import { CreateWishlistButton } from './CreateWishlistButton';
import { WishlistRow } from './WishlistRow';

interface Props {
  /** Without it a row opens its list. */
  onPressWishlist?: (list: WishlistRecord) => void;
  displayCreateButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function FavoriteProductWishlists({
  onPressWishlist,
  displayCreateButton = false,
  style,
}: Props) {
  const navigation = useNavigation();
  const scrolling = useScrollEvents({});
  const { data, error, mutate } = useApiCall(mobileApiProxyClient.getFavoriteProductLists, [], {
    locale: currentLocale(),
  });
  // A sheet above may have changed the lists. The first drawing has asked for them already.
  const isFocused = useIsFocused();
  const wasCovered = useRef(false);
  useEffect(() => {
    if (isFocused && wasCovered.current) mutate();
    wasCovered.current = !isFocused;
  }, [isFocused, mutate]);

  return (
    <CallResultView
      data={data?.data}
      error={error}
      onTryAgain={mutate}
      render={({ data: lists }) => (
        <>
          <FlatList
            {...longList}
            {...scrolling}
            data={lists}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => <WishlistRow item={item} onPress={onPressWishlist} />}
            style={style}
          />
          {displayCreateButton && (
            <CreateWishlistButton
              style={atoms.ma3}
              onPress={() =>
                navigation.navigate('createWishlistBottomSheet', { context: 'Favorites-home' })
              }
            />
          )}
        </>
      )}
    />
  );
}
