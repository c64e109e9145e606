/*
 * Tests the browser's map through what a person sees and does. `drawMap` draws it with two markers
 * and records what it reports; `finger` sends pointer events to its surface, and `placeOf` works
 * out from the styles where a marker stands. Moves that end later are polled for rather than
 * awaited by a fixed time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { phone } from '../../phone/phone';
import { Callout, MapView, type MapViewHandle, Marker, type Region } from './MapView';

const start = { latitude: -37.8, longitude: 145, latitudeDelta: 0.09, longitudeDelta: 0.04 };
const north = { latitude: -37.79, longitude: 145 };

function drawMap() {
  const map = createRef<MapViewHandle>();
  const regions: Region[] = [];
  // `around` listens on the element outside the map, to show whether a press gets through to it.
  const told = { tap: vi.fn(), marker: vi.fn(), around: vi.fn() };
  render(
    <div onPointerDown={told.around}>
      <MapView
        ref={map}
        initialRegion={start}
        showsUserLocation
        onPress={told.tap}
        onRegionChangeComplete={(region) => regions.push(region)}
      >
        {Object.entries({ Centre: start, North: north }).map(([name, coordinate]) => (
          <Marker
            key={name}
            coordinate={coordinate}
            accessibilityLabel={name}
            height={28}
            onPress={told.marker}
          >
            <Callout>
              <Text>About {name}</Text>
            </Callout>
          </Marker>
        ))}
      </MapView>
    </div>,
  );
  const surface = screen.getByTestId('map').firstChild as HTMLElement;
  // A mouse event carries the coordinates but no `pointerId`, which is therefore added by hand:
  // the map needs it to tell two fingers apart.
  const finger = (type: string, pointerId: number, clientX: number, clientY: number) => {
    const event = new MouseEvent(`pointer${type}`, { bubbles: true, clientX, clientY });
    fireEvent(surface, Object.assign(event, { pointerId }));
  };
  return { map, regions, told, surface, finger };
}

const button = (name: string) => screen.getByRole('button', { name });
/**
 * An element that hasn't been moved has an empty `translate` and counts as 0, 0; "60px 40px" gives
 * 60 and 40.
 */
const shiftOf = (element: HTMLElement | null) =>
  (element?.style.translate || '0 0').split(' ').map(Number.parseFloat);

/**
 * Gives the point on which a marker stands: the middle of its lower edge, plus the shift of the
 * sheet that holds it. With left 100, right 150 and bottom 20 the marker reaches from 100 to 240,
 * so its point is 170, 400 before the shift.
 */
function placeOf(name: string) {
  const sheet = shiftOf(button(name).parentElement);
  const { left, right, bottom } = button(name).style;
  const [fromLeft = 0, fromRight = 0, fromBottom = 0] = [left, right, bottom].map(
    Number.parseFloat,
  );
  // Without a layout the map takes itself for 390 by 420.
  const onSheet = [(fromLeft + 390 - fromRight) / 2, 420 - fromBottom];
  return onSheet.map((place, axis) => place + (sheet[axis] ?? 0));
}

test('a drag takes the markers along, is reported once, and is no tap nor anybody else’s', () => {
  const { regions, told, surface, finger } = drawMap();
  const [x = 0, y = 0] = placeOf('Centre');
  finger('down', 1, 100, 100);
  finger('move', 1, 130, 120);
  finger('move', 1, 160, 140);
  // From 100, 100 to 160, 140 the finger went 60 right and 40 down, and the marker must have gone
  // just as far while the finger is still down.
  expect(placeOf('Centre')).toEqual([x + 60, y + 40]);
  expect(regions).toEqual([]);
  finger('up', 1, 160, 140);
  // A browser sends a click after the finger is lifted, even after a drag; the map must not take
  // it for a tap.
  fireEvent.click(surface);

  expect(regions).toHaveLength(1);
  // Pulling the ground down brings the north into view, and pulling it right brings the west.
  expect(regions[0]?.latitude).toBeGreaterThan(start.latitude);
  expect(regions[0]?.longitude).toBeLessThan(start.longitude);
  expect(regions[0]?.latitudeDelta).toBeCloseTo(0.09, 3);
  expect(told.tap).not.toHaveBeenCalled();
  expect(told.around).not.toHaveBeenCalled();
});

test('pinch, wheel and buttons zoom; what lies under the wheel stays there', async () => {
  const { regions, surface, finger } = drawMap();
  const span = () => regions.at(-1)?.latitudeDelta;
  // The fingers go from 40 to 80 pixels apart, which doubles the scale and halves the span from
  // 0.09 to 0.045. Their middle stays at 195, 210, the centre of the map.
  finger('down', 1, 175, 210);
  finger('down', 2, 215, 210);
  finger('move', 1, 155, 210);
  finger('move', 2, 235, 210);
  finger('up', 1, 155, 210);
  finger('up', 2, 235, 210);
  expect(span()).toBeCloseTo(0.045, 3);

  // Rounded, because the wheel is turned at whole pixels; the comparison afterwards is rounded in
  // the same way.
  const [clientX = 0, clientY = 0] = placeOf('North').map(Math.round);
  // Turning by 240 doubles the span, back to 0.09.
  fireEvent.wheel(surface, { clientX, clientY, deltaY: 240 });
  await expect.poll(span).toBeCloseTo(0.09, 3);
  expect(placeOf('North').map(Math.round)).toEqual([clientX, clientY]);

  // Each press doubles the span: 0.09, 0.18, 0.36.
  fireEvent.click(button('Zoom out'));
  fireEvent.click(button('Zoom out'));
  await expect.poll(span).toBeCloseTo(0.36, 3);
});

test('a marker opens its callout, until another is pressed or the map is tapped', () => {
  const { told, surface, finger } = drawMap();
  const callouts = () => screen.queryAllByText(/^About/).map((text) => text.textContent);
  fireEvent.click(button('Centre'));
  fireEvent.click(button('North'));
  expect(callouts()).toEqual(['About North']);
  expect(told.marker).toHaveBeenCalledTimes(2);
  expect(told.tap).not.toHaveBeenCalled();

  // A finger that shakes by two pixels still taps.
  finger('down', 1, 20, 20);
  finger('move', 1, 22, 21);
  finger('up', 1, 22, 21);
  fireEvent.click(surface);
  expect(callouts()).toEqual([]);
  expect(told.tap).toHaveBeenCalledOnce();
});

test('a newer flight replaces an older one, and only its end is reported', async () => {
  const { map, regions } = drawMap();
  const centre = placeOf('Centre');
  // This flight is the shorter one, so if it weren't replaced its end would be reported first,
  // with the latitude of `start`, and the check of `regions[0]` would fail.
  map.current?.animateToRegion({ ...start, longitude: 140 }, 50);
  map.current?.animateToRegion({ ...north, latitudeDelta: 0.002, longitudeDelta: 0.001 }, 100);
  await expect.poll(() => regions).toHaveLength(1);
  expect(regions[0]?.latitude).toBeCloseTo(north.latitude, 6);
  expect(regions[0]?.latitudeDelta).toBeCloseTo(0.002, 5);
  // The map has flown to North, which now stands where Centre stood at the start.
  expect(placeOf('North')).toEqual(centre);
});

test('the dot and the my-location button know the position only while the app may', async () => {
  const { regions } = drawMap();
  // Needs no `expect`: `getByRole` throws if the dot is missing.
  screen.getByRole('img', { name: 'Your position' });
  fireEvent.click(button('My location'));
  await expect
    .poll(() => regions[0]?.longitude)
    .toBeCloseTo(phone.geolocation.position().longitude, 5);

  // The permission changes outside of React's own events; `act` has the map drawn anew before the
  // next lines look at it.
  act(() => phone.geolocation.permission.set('refused'));
  expect(screen.queryByRole('img', { name: 'Your position' })).toBeNull();
  expect(button('My location')).toHaveProperty('disabled', true);
});
