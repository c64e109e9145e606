/*
 * Puts the browser's map together round one camera. Gestures, buttons, `animateToRegion` and the
 * layout all act on that camera, and the ground and the pins are drawn from it. When it comes to
 * rest, its region is reported to the owner. React's state holds only the open marker, so at most
 * one callout is open at a time.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import type { MapViewProps } from './MapView';
import { createCamera } from './map/camera';
import { followGestures } from './map/followGestures';
import { Ground } from './map/Ground';
import { MapButtons } from './map/MapButtons';
import { MapContext, PositionDot } from './map/Marker';
import { createPins } from './map/pins';
import { usePhonePosition } from './map/usePhonePosition';

export { Callout, Marker } from './map/Marker';

/** A map without tiles: it draws its own ground. It never turns, so it needs no compass. */
export function MapView(properties: MapViewProps) {
  const { ref, initialRegion, showsUserLocation, onPress, onLayout, style, children } = properties;
  const surface = useRef<HTMLDivElement>(null);
  // Made at the first drawing and kept: a later `initialRegion` changes nothing.
  const [camera] = useState(() => createCamera(initialRegion));
  const [openMarker, setOpenMarker] = useState<string>();
  const [pins] = useState(() => createPins(camera));
  // Kept the same between drawings, so that the markers are drawn anew for a change of the open
  // marker and not for every drawing of the map.
  const shared = useMemo(() => ({ pins, openMarker, setOpenMarker }), [pins, openMarker]);
  const position = usePhonePosition();

  useImperativeHandle(ref, () => ({ animateToRegion: camera.flyToRegion }), [camera]);

  // These three read the newest properties when they are called, so the effect below can stay
  // bound to the camera alone and doesn't attach the gestures again at each drawing.
  const onReady = useEffectEvent(() => properties.onMapReady?.());
  const onRest = useEffectEvent(() => properties.onRegionChangeComplete?.(camera.region()));
  const onTap = useEffectEvent(() => {
    // A tap beside the markers closes the open callout, whether or not the owner listens for taps.
    setOpenMarker(undefined);
    onPress?.();
  });
  useEffect(() => {
    if (!surface.current) return;
    const stops = [
      camera.onRest(() => onRest()),
      followGestures(surface.current, camera, () => onTap()),
      camera.stop,
    ];
    // Comes after the listeners are attached: an owner may start a flight from `onMapReady`, and
    // its end must be reported.
    onReady();
    return () => {
      for (const stop of stops) stop();
    };
  }, [camera]);

  function laidOut(event: LayoutChangeEvent) {
    // The camera gets the new size first, so the owner's `onLayout` can already move the map by
    // it.
    camera.resize(event.nativeEvent.layout);
    onLayout?.(event);
  }

  return (
    <View style={style} onLayout={laidOut} testID="map">
      <div ref={surface} style={surfaceStyle}>
        <Ground camera={camera} />
        <div ref={pins.layOn} style={sheetStyle}>
          <MapContext value={shared}>
            {showsUserLocation && position && <PositionDot coordinate={position} />}
            {children}
          </MapContext>
        </div>
      </div>
      <MapButtons camera={camera} position={position} />
    </View>
  );
}

const sheetStyle = { position: 'absolute', inset: 0, willChange: 'transform' } as const;

const surfaceStyle = {
  position: 'absolute',
  inset: 0,
  overflow: 'clip',
  contain: 'strict',
  touchAction: 'none',
  userSelect: 'none',
  cursor: 'grab',
  background: '#f1eee8',
} as const;
