import {
  memo,
  type ReactNode,
  useCallback,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Animated, View } from 'react-native';
import { weakMapMemoize } from 'reselect';
import { t } from '../../i18n/translator';
import { MapMarkerIcon } from '../../icons/IconIndex';
import { Callout, MapView, type MapViewHandle, Marker } from '../../platform/MapView';
import { stampOf } from '../../platform/stampOf';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { CALLOUT_LATITUDE_DELTA, CALLOUT_LONGITUDE_DELTA } from '../mapLocationUtils';
import type { MapRegion, Point, StoreLocation, StoreLocationRecord } from '../store/records';
import {
  createCluster,
  getOnScreenMarkers,
  hasCoordinates,
  type MapFeature,
  storeOf,
  withChosen,
} from './clustering';
import { isSelectedLocation, type Selection } from './Selection';

interface Props extends Selection {
  storeLocations: readonly StoreLocationRecord[];
  userLocation: MapRegion;
  searchedRegion?: MapRegion;
  onMapMove: (region: MapRegion) => void;
  onMapPress: () => void;
  height: number;
  width: number;
  headerTranslate: Animated.AnimatedInterpolation<number>;
  isFetching: boolean;
  showsUserLocation: boolean;
  children: ReactNode;
}

const FLIGHT = 200;
/** Not by `useMemo`: whatever else is drawn meanwhile makes React begin the markers anew. */
const clusterOf = weakMapMemoize(createCluster);

export function StoreLocationsMap(properties: Props) {
  const { userLocation, searchedRegion = userLocation, width, height } = properties;
  const { selectedStoreLocation, setSelectedStoreLocation, onMapMove } = properties;
  const { latitudeDelta, longitudeDelta } = userLocation;
  const map = useRef<MapViewHandle>(null);
  const mapReady = useRef(false);
  const [layoutReady, setLayoutReady] = useState(false);
  // A thousand markers come bit by bit, after the list: the screen stays free for touches meanwhile.
  const storeLocations = useDeferredValue(properties.storeLocations);
  const features = useMemo(
    () => getOnScreenMarkers(clusterOf(storeLocations), searchedRegion),
    [storeLocations, searchedRegion],
  );
  const pins = useMemo(
    () => withChosen(features, storeLocations, selectedStoreLocation),
    [features, storeLocations, selectedStoreLocation],
  );

  const flyTo = useEffectEvent((location: StoreLocation) => {
    if (!hasCoordinates({ location })) return;
    const region = {
      latitude: location.latitude,
      longitude: location.longitude,
      latitudeDelta: Math.min(latitudeDelta, CALLOUT_LATITUDE_DELTA),
      longitudeDelta: Math.min(longitudeDelta, CALLOUT_LONGITUDE_DELTA),
    };
    map.current?.animateToRegion(region, FLIGHT);
  });
  useEffect(() => {
    if (selectedStoreLocation) flyTo(selectedStoreLocation);
  }, [selectedStoreLocation]);

  const markerPressed = useCallback(
    (feature: MapFeature) => {
      const store = storeOf(feature);
      const spans = { latitudeDelta: latitudeDelta / 5, longitudeDelta: longitudeDelta / 5 };
      if (store) setSelectedStoreLocation(store.location);
      else map.current?.animateToRegion({ ...pointOf(feature), ...spans }, FLIGHT);
    },
    [latitudeDelta, longitudeDelta, setSelectedStoreLocation],
  );

  const translateY = properties.isFetching ? 0 : properties.headerTranslate;
  return (
    <Animated.View style={[area, { height, transform: [{ translateY }] }]}>
      <MapView
        ref={map}
        initialRegion={userLocation}
        showsUserLocation={properties.showsUserLocation}
        style={{ width, height }}
        onPress={properties.onMapPress}
        onLayout={() => setLayoutReady(true)}
        onMapReady={() => {
          mapReady.current = true;
        }}
        onRegionChangeComplete={(region) => mapReady.current && onMapMove(region)}
      >
        {layoutReady &&
          pins.map((feature) => (
            <StoreLocationMarker
              key={storeOf(feature)?.location.id ?? `cluster-${feature.id}`}
              feature={feature}
              isSelected={isSelectedLocation(storeOf(feature), selectedStoreLocation)}
              onPress={markerPressed}
            />
          ))}
      </MapView>
      {properties.children}
    </Animated.View>
  );
}

const nameOf = ({ properties }: MapFeature) =>
  'store' in properties
    ? (properties.store.name ?? '')
    : `${properties.point_count} ${t('stores.inStoreMap.locations')}`;

function pointOf({ geometry }: MapFeature): Point {
  const [longitude = 0, latitude = 0] = geometry.coordinates;
  return { latitude, longitude };
}

interface MarkerProps {
  feature: MapFeature;
  isSelected: boolean;
  onPress: (feature: MapFeature) => void;
}

const PIN_SIZE = 28;
const pin = stampOf(<MapMarkerIcon size={PIN_SIZE} />, PIN_SIZE);

const StoreLocationMarker = memo(function StoreLocationMarker({
  feature,
  isSelected,
  onPress,
}: MarkerProps) {
  const store = storeOf(feature);
  return (
    <Marker
      coordinate={pointOf(feature)}
      accessibilityLabel={nameOf(feature)}
      zIndex={isSelected ? 999 : 0}
      height={PIN_SIZE}
      onPress={() => onPress(feature)}
    >
      {pin}
      {store && (
        <Callout>
          <StoreLocationCallout name={store.name} fullAddress={store.location.fullAddress} />
        </Callout>
      )}
    </Marker>
  );
});

const StoreLocationCallout = ({ name, fullAddress }: { name?: string; fullAddress?: string }) => (
  <View style={callout}>
    <TLText numberOfLines={1} style={[atoms.f5, atoms.b]}>
      {name}
    </TLText>
    <TLText numberOfLines={1} style={[atoms.f6, atoms.b, atoms.offBlack]}>
      {fullAddress}
    </TLText>
  </View>
);

const area = [atoms.absolute, atoms.top_0, atoms.w_100, atoms.of_hidden, { zIndex: 1 }];
const callout = [
  atoms.bg_white,
  atoms.jcc,
  { height: 1.5 * atomSizes.h2, width: 1.5 * atomSizes.w4 },
];
