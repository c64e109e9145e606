import { memo } from 'react';
import { Pressable, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { textScale } from '../../platform/textScale';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, rem } from '../../ui/theme/theme';
import { handleOfferPress } from '../handleOfferPress';
import { formatDistanceToUser } from '../mapLocationUtils';
import { hasOffer, type StoreLocation, type StoreLocationRecord } from '../store/records';

interface Props {
  store: StoreLocationRecord;
  selected?: boolean;
  setSelectedLocation: (location: StoreLocation) => void;
  isTolvenarCardEnabled: boolean;
  isBarcodeEnabled: boolean;
}

const storeLocationRowHeightMultiplier = 1.85;
/** The list places its rows by this, without measuring them. */
export const ROW_HEIGHT = Math.round(storeLocationRowHeightMultiplier * atomSizes.h3);

export const StoreLocationCardRow = memo(function StoreLocationCardRow({
  store,
  selected = false,
  setSelectedLocation,
  isTolvenarCardEnabled,
  isBarcodeEnabled,
}: Props) {
  const navigation = useNavigation();
  const countryCode = useSelector(getCountryCode);
  const { id = '', name, merchantId, offerTeaser, location } = store;
  const { fullAddress, distanceToUser } = location;
  const shop = { ...store, id };

  function payInStore() {
    ProductAnalytics.logEventWithProps('Pay In-Store - Shop - Click', {
      merchantName: name,
      merchantID: merchantId,
      fullAddress,
    });
    navigation.navigate(isTolvenarCardEnabled ? 'tolvenarCardLoading' : 'preApprovals');
  }

  return (
    <View testID="locationRow" style={[row, selected ? atoms.bg_lightGray : atoms.bg_white]}>
      {/* Beneath the others and not round them: screen readers find no button inside a button. */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[name, fullAddress].filter(Boolean).join(', ')}
        aria-selected={selected}
        style={atoms.absolute_fill}
        onPress={() => setSelectedLocation(location)}
      />
      <View
        pointerEvents="box-none"
        style={[atoms.flx_i, { minWidth: 8 * rem * textScale() }]} // or the button goes below
      >
        <View pointerEvents="none">
          <TLText style={[atoms.f5, atoms.b, selected && atoms.secondary]}>
            {name}
            {distanceToUser ? (
              <TLText
                style={[atoms.f6, atoms.normal, selected ? atoms.secondary : atoms.darkestGray]}
              >
                {formatDistanceToUser(distanceToUser, countryCode)}
              </TLText>
            ) : null}
          </TLText>
          <TLText numberOfLines={3} style={[atoms.f6, atoms.w_70, address]}>
            {fullAddress}
          </TLText>
        </View>
        {hasOffer(shop) && (
          <TouchableOpacity
            accessibilityRole="button"
            style={badge}
            onPress={() => handleOfferPress(navigation, shop)}
          >
            <TLText numberOfLines={1} style={[atoms.f8, atoms.b, atoms.white]}>
              {offerTeaser || t('stores.offerBadge.default')}
            </TLText>
          </TouchableOpacity>
        )}
      </View>
      {(isTolvenarCardEnabled || isBarcodeEnabled) && (
        <TouchableOpacity accessibilityRole="button" style={payButton} onPress={payInStore}>
          <TLText
            I18nId="locations.storeLocationCardRow.payInStore"
            style={[atoms.f7, atoms.b, atoms.white]}
          />
        </TouchableOpacity>
      )}
    </View>
  );
});

const row = [
  atoms.flx_row,
  atoms.flx_wrap,
  atoms.aic,
  atoms.ph3,
  atoms.pv1,
  { minHeight: ROW_HEIGHT, alignContent: 'center' } as const,
];
const address = { lineHeight: Math.round(1.3 * atomSizes.f6) };
const badge = [
  atoms.asfs,
  atoms.bg_secondary,
  atoms.br4,
  atoms.ph2,
  atoms.mt1,
  { paddingTop: 2, paddingBottom: 2 },
];
// Not the kit's button: that measures itself and draws again, in every row that scrolls in.
const payButton = [
  atoms.bg_black,
  atoms.br5,
  atoms.ml2,
  { paddingLeft: 12, paddingRight: 12, paddingTop: 5, paddingBottom: 5 },
];
