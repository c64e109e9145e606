import { type ReactNode, useCallback, useRef, useState } from 'react';
import { Animated, type FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
import { device } from '../../platform/device';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { hasNativeDriver } from '../../ui/theme/nativeDriver';
import { atoms } from '../../ui/theme/theme';
import type { MapRegion, StoreLocation, StoreLocationRecord } from '../store/records';
import { InStoreSetupCardPrompt } from './InStoreSetupCardPrompt';
import { StoreLocationsList } from './StoreLocationsList';
import { StoreLocationsMap } from './StoreLocationsMap';

interface Props {
  storeLocations: readonly StoreLocationRecord[];
  /** Where the map begins. */
  userLocation: MapRegion | null;
  /** Round which the locations were last asked for. */
  searchedRegion?: MapRegion;
  onMapMove: (region: MapRegion) => void;
  hasDoneFirstFetch: boolean;
  isFetching: boolean;
  /** Why there are no locations, if they could not be had. */
  errorMessage: string | null;
  showsUserLocation: boolean;
  showPrompt?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Floats over the map. */
  children: ReactNode;
}

/** Of the area above the list, with the set-up prompt. */
const MAP_AREA_HEIGHT = device.height / 2;
const LONGEST_WAY_UP = 0.4 * MAP_AREA_HEIGHT;

/** The list draws the map up for a while; then its rows pass beneath it. */
function createMotion() {
  const scrollValue = new Animated.Value(0);
  const driver = { useNativeDriver: hasNativeDriver };
  return {
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrollValue } } }], driver),
    headerTranslate: scrollValue.interpolate({
      inputRange: [0, LONGEST_WAY_UP],
      outputRange: [0, -LONGEST_WAY_UP],
      extrapolate: 'clamp',
    }),
    expandMap: () => Animated.timing(scrollValue, { toValue: 0, duration: 500, ...driver }).start(),
    rest: () => scrollValue.setValue(0),
  };
}

/** A map over a list, which share one selection. */
export function StoreLocationsView({
  userLocation,
  hasDoneFirstFetch,
  errorMessage,
  showPrompt = false,
  containerStyle,
  ...map
}: Props) {
  const [{ onScroll, headerTranslate, expandMap, rest }] = useState(createMotion);
  const [selectedStoreLocation, setSelectedStoreLocation] = useState<StoreLocation>();
  const [promptHeight, setPromptHeight] = useState(0);
  const [room, setRoom] = useState(device.height);
  // On a short phone the map gives way, or nothing of the list would be left to take hold of.
  const headerHeight = Math.min(MAP_AREA_HEIGHT, room - (showPrompt ? 40 : 72));
  const list = useRef<FlatList<StoreLocationRecord>>(null);

  const onStoreLocationSelected = useCallback((location: StoreLocation) => {
    setSelectedStoreLocation(location);
    list.current?.scrollToOffset({ offset: 0, animated: true });
  }, []);
  const selection = { selectedStoreLocation, setSelectedStoreLocation: onStoreLocationSelected };

  if (!userLocation) return <LoadingBody style={atoms.bg_white} />;
  return (
    <View
      style={[atoms.flx_i, atoms.bg_white, containerStyle]}
      // A covered screen has no sizes.
      onLayout={({ nativeEvent }) => setRoom((known) => nativeEvent.layout.height || known)}
    >
      <StoreLocationsMap
        {...map}
        {...selection}
        userLocation={userLocation}
        width={device.width}
        height={headerHeight - (showPrompt ? promptHeight : 0)}
        headerTranslate={headerTranslate}
        onMapPress={expandMap}
      />
      {showPrompt && (
        <InStoreSetupCardPrompt
          top={headerHeight - promptHeight}
          headerTranslate={headerTranslate}
          onHeight={setPromptHeight}
        />
      )}
      <StoreLocationsList
        {...selection}
        storeLocations={map.storeLocations}
        isFetching={map.isFetching}
        hasDoneFirstFetch={hasDoneFirstFetch}
        errorMessage={errorMessage}
        headerHeight={headerHeight}
        flatListRef={list}
        onScroll={onScroll}
        onRowsGone={rest}
      />
    </View>
  );
}
