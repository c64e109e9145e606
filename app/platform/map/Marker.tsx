/*
 * Puts markers, their callouts and a position dot on the map. Marker and dot hand their DOM
 * element to the pins from the context, which place it from then on without a render. The context
 * holds a single open id, so opening one marker closes another, and a marker passes its own answer
 * down to the callout inside it.
 */
import { createContext, type ReactNode, use, useId, useLayoutEffect, useRef } from 'react';
import type { Coordinate, MarkerProps } from '../MapView';
import type { Pins } from './pins';
import { toWorld } from './projection';

export const MapContext = createContext<{
  pins: Pins;
  openMarker: string | undefined;
  setOpenMarker: (id: string) => void;
} | null>(null);

const IsOpen = createContext(false);
const ABOVE_ALL_MARKERS = 100_000;

/** Keeps an element on its coordinate without drawing anything anew. */
function usePinned<Pinned extends HTMLElement>({ latitude, longitude }: Coordinate) {
  const element = useRef<Pinned>(null);
  const pins = use(MapContext)?.pins;
  // Runs before the browser paints, so the element isn't seen in a wrong place first. The two
  // numbers are the dependencies, so a new coordinate object with equal numbers doesn't register
  // the pin again. What `add` gives back serves as the cleanup.
  useLayoutEffect(() => {
    if (element.current) return pins?.add(element.current, toWorld({ latitude, longitude }));
  }, [pins, latitude, longitude]);
  return element;
}

export function Marker({ coordinate, accessibilityLabel, zIndex, onPress, children }: MarkerProps) {
  const id = useId();
  const map = use(MapContext);
  const element = usePinned<HTMLButtonElement>(coordinate);
  const isOpen = map?.openMarker === id;
  return (
    <button
      ref={element}
      type="button"
      data-marker
      aria-label={accessibilityLabel}
      style={{ ...styles.marker, zIndex: isOpen ? ABOVE_ALL_MARKERS : zIndex }}
      onClick={() => {
        map?.setOpenMarker(id);
        onPress?.();
      }}
    >
      <IsOpen value={isOpen}>{children}</IsOpen>
    </button>
  );
}

export function Callout({ children }: { children: ReactNode }) {
  // The context's default is false, so a callout outside a marker draws nothing.
  if (!use(IsOpen)) return null;
  return (
    <div style={styles.callout} data-testid="callout">
      <div style={styles.tip} />
      {children}
    </div>
  );
}

export function PositionDot({ coordinate }: { coordinate: Coordinate }) {
  const element = usePinned<HTMLDivElement>(coordinate);
  return <div ref={element} role="img" aria-label="Your position" style={styles.dot} />;
}

/**
 * The pins set `left` and `right` equally far from the point; the auto margins centre the element
 * between them.
 */
const pinned = { position: 'absolute', margin: '0 auto' } as const;

const styles = {
  marker: {
    ...pinned,
    width: 'fit-content',
    padding: 0,
    border: 0,
    background: 'none',
    lineHeight: 0,
    textAlign: 'start',
    cursor: 'pointer',
  },
  callout: {
    position: 'absolute',
    left: '50%',
    bottom: 'calc(100% + 10px)',
    transform: 'translateX(-50%)',
    width: 'max-content',
    padding: '8px 12px',
    borderRadius: 12,
    background: 'white',
    lineHeight: 'normal',
    filter: 'drop-shadow(0 2px 6px #0004)',
  },
  tip: {
    position: 'absolute',
    left: 'calc(50% - 6px)',
    bottom: -5,
    width: 12,
    height: 12,
    rotate: '45deg',
    background: 'white',
  },
  dot: {
    ...pinned,
    zIndex: 1,
    transform: 'translateY(50%)',
    width: 14,
    height: 14,
    borderRadius: '50%',
    background: '#2f7cf6',
    boxShadow: '0 0 0 3px white, 0 0 0 13px #2f7cf630',
    pointerEvents: 'none',
  },
} as const;
