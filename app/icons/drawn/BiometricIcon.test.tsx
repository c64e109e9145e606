import { render } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { phone } from '../../../phone/phone';
import type { IconProps } from '../IconProps';
import { biometricDrawings } from './biometricDrawings';

type DeviceName = Parameters<typeof phone.device.chosen.set>[0];

async function drawOn(device: DeviceName, props: IconProps) {
  phone.device.chosen.set(device);
  vi.resetModules();
  const { BiometricIcon } = await import('./BiometricIcon');
  const { container } = render(<BiometricIcon {...props} />);
  const all = (selector: string) => [...container.querySelectorAll(selector)];
  return {
    viewBox: container.querySelector('svg')?.getAttribute('viewBox'),
    discs: all('circle').map((disc) => disc.getAttribute('fill')),
    shapes: all('path').map((shape) => shape.getAttribute('d')),
    colours: all('path').map((shape) => [shape.getAttribute('fill'), shape.getAttribute('stroke')]),
  };
}

beforeEach(() => () => phone.device.chosen.set('iphone'));

const { face, fingerprint } = biometricDrawings;

it.each<[DeviceName, boolean, string[], boolean]>([
  ['iphone', false, [face.glyph, face.label.d], true],
  ['iphone', true, [face.glyph], false],
  ['iphoneButton', false, [fingerprint.glyph, fingerprint.label.d], true],
  ['iphoneButton', true, [fingerprint.glyph], true],
  ['android', false, [fingerprint.glyph], true],
  ['android', true, [fingerprint.glyph], true],
])('on %s, without text %s', async (device, noText, shapes, hasRim) => {
  const colours = { color: 'red', backgroundColor: 'green', borderColor: 'blue' };
  const drawing = await drawOn(device, { ...colours, noText });
  expect(drawing.shapes).toEqual(shapes);
  expect(drawing.discs).toEqual(hasRim ? ['blue', 'green'] : ['green']);
  expect(drawing.viewBox).toBe(hasRim ? '0 0 192 192' : '-5 -5 202 202');
  expect(drawing.colours.every((pair) => pair.includes('red'))).toBe(true);
});
