import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import NativeMap, { Callout as NativeCallout, Marker as NativeMarker } from 'react-native-maps';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** A centre, and the spans round it in degrees. */
export interface Region extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapViewHandle {
  animateToRegion(region: Region, milliseconds: number): void;
}

export interface MapViewProps {
  ref?: Ref<MapViewHandle>;
  /** Read once: afterwards the map keeps its own camera. */
  initialRegion: Region;
  showsUserLocation?: boolean;
  /** A tap beside the markers. */
  onPress?: () => void;
  onMapReady?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** A move has ended, the person's or an animated one. */
  onRegionChangeComplete?: (region: Region) => void;
  style?: StyleProp<ViewStyle>;
  /** Markers. */
  children?: ReactNode;
}

export interface MarkerProps {
  coordinate: Coordinate;
  accessibilityLabel: string;
  zIndex?: number;
  onPress?: () => void;
  /** Of what it draws. */
  height: number;
  /** Stands on the coordinate with the middle of its lower edge. May hold a `Callout`. */
  children: ReactNode;
}

/** Has a compass and a my-location button, and shows no points of interest. */
export function MapView({ ref, onPress, onRegionChangeComplete, ...properties }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (region, milliseconds) => map.current?.animateToRegion(region, milliseconds),
  }));
  return (
    <NativeMap
      {...properties}
      ref={map}
      showsCompass
      showsMyLocationButton
      showsPointsOfInterests={false}
      customMapStyle={withoutPointsOfInterest}
      onPress={({ nativeEvent }) => {
        if (nativeEvent.action !== 'marker-press') onPress?.();
      }}
      onRegionChangeComplete={(region) => onRegionChangeComplete?.(region)}
    />
  );
}

// Android knows no switch for them.
const withoutPointsOfInterest = [{ featureType: 'poi', stylers: [{ visibility: 'off' }] }];

export const Marker = ({ height, onPress, ...properties }: MarkerProps) => (
  <NativeMarker
    {...properties}
    centerOffset={{ x: 0, y: -height / 2 }} // iPhones put the middle on the coordinate.
    stopPropagation
    onPress={() => onPress?.()}
  />
);

/** The bubble that a press on its marker opens. */
export const Callout = ({ children }: { children: ReactNode }) => (
  <NativeCallout>{children}</NativeCallout>
);
