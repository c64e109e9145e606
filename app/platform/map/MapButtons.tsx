/*
 * Draws a column of three buttons that steer the camera they are given: two change the scale by a
 * factor of two, the third flies to the position. Nothing here holds state; the span is read from
 * the camera at the moment of a press. Without a position the third button gets no handler, and
 * that alone disables and fades it.
 */
import type { Coordinate } from '../MapView';
import type { Camera } from './camera';

const FLIGHT = 250;
const WIDEST_NEIGHBOURHOOD = 0.45;

export function MapButtons({ camera, position }: { camera: Camera; position?: Coordinate }) {
  function showPosition() {
    const { latitudeDelta, longitudeDelta } = camera.region();
    // Shrinks a latitude span above 0.45 degrees and leaves a narrower one as it is: at 0.9 the
    // share is 0.5, at 0.2 it stays 1. Both spans take the same share, which keeps their
    // proportion.
    const share = Math.min(1, WIDEST_NEIGHBOURHOOD / latitudeDelta);
    const spans = { latitudeDelta: latitudeDelta * share, longitudeDelta: longitudeDelta * share };
    if (position) camera.flyToRegion({ ...position, ...spans }, FLIGHT);
  }
  return (
    <div style={column}>
      <MapButton label="Zoom in" icon="M10 4v12M4 10h12" onPress={() => camera.zoom(2, FLIGHT)} />
      <MapButton label="Zoom out" icon="M4 10h12" onPress={() => camera.zoom(0.5, FLIGHT)} />
      <MapButton
        label="My location"
        icon="M16.5 3.5L3 9.5l6 1.5 1.5 6z"
        onPress={position && showPosition}
      />
    </div>
  );
}

function MapButton({
  label,
  icon,
  onPress,
}: {
  label: string;
  icon: string;
  onPress?: () => void;
}) {
  return (
    <button type="button" aria-label={label} disabled={!onPress} onClick={onPress} style={button}>
      <svg width="20" height="20" aria-hidden="true" style={{ opacity: onPress ? 1 : 0.3 }}>
        <path
          d={icon}
          fill="none"
          stroke="#3c4550"
          strokeWidth="1.8"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </svg>
    </button>
  );
}

// Half way down at the left: clear of what screens lay over a map's corners, also once a list has drawn the map up.
const column = {
  position: 'absolute',
  left: 10,
  top: '50%',
  transform: 'translateY(-50%)',
  display: 'grid',
  gap: 1,
  overflow: 'hidden',
  borderRadius: 10,
  background: '#e4e6e9',
  boxShadow: '0 1px 5px #0003',
} as const;

const button = {
  display: 'grid',
  placeItems: 'center',
  width: 38,
  height: 38,
  padding: 0,
  border: 0,
  background: 'white',
  cursor: 'pointer',
} as const;
