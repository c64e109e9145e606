import { beforeEach, describe, expect, test, vi } from 'vitest';
import { chosen, type DeviceName } from '../../../phone/parts/device';

async function themeOn(device: DeviceName) {
  chosen.set(device);
  vi.resetModules();
  return await import('./theme');
}

beforeEach(() => chosen.set('iphone'));

test.each([
  ['androidOld', [42, 30, 24, 18, 15, 12, 11, 9, 8], [48, 39, 30, 24, 19, 18, 17, 15, 12]],
  ['androidSmall', [49, 35, 28, 21, 18, 14, 12, 11, 9], [56, 46, 35, 28, 22, 21, 19, 18, 14]],
  ['iphone', [56, 40, 32, 24, 20, 16, 14, 12, 10], [64, 52, 40, 32, 25, 24, 22, 20, 16]],
] as const)('the type scale on %s', async (device, sizes, lineHeights) => {
  const { atoms, atomSizes, getLineHeightForFont } = await themeOn(device);
  const steps = ['f0', 'f1', 'f2', 'f3', 'f4', 'f5', 'f6', 'f7', 'f8'] as const;
  expect(steps.map((step) => atoms[step].fontSize)).toEqual(sizes);
  expect(steps.map((step) => atomSizes[step])).toEqual(sizes);
  expect(steps.map((step) => atoms[`lh_${step}`].lineHeight)).toEqual(lineHeights);
  expect(steps.map(getLineHeightForFont)).toEqual(lineHeights);
});

describe('atoms', () => {
  test('each name sets what its family says', async () => {
    const { atoms, atomSizes } = await themeOn('androidSmall');
    expect(atoms.ma4).toEqual({ marginTop: 28, marginRight: 28, marginBottom: 28, marginLeft: 28 });
    expect(atoms.ph1).toEqual({ paddingLeft: 3.5, paddingRight: 3.5 });
    expect(atoms.mt7.marginTop).toBe(atomSizes.mt7);
    expect(atoms.h4).toEqual({ height: 8 * 14 });
    expect(atoms.br).toEqual({ borderRightWidth: 1 });
    expect(atoms.br0).toEqual({ borderRightWidth: 0 });
    expect(atoms.br3.borderTopLeftRadius).toBe(7);
    expect([atoms.w_0, atoms.w_35, atoms.h_100]).toEqual([
      { width: '0%' },
      { width: '35%' },
      { height: '100%' },
    ]);
    expect([atoms.bg_accessory5, atoms.b__accessory5, atoms.accessory5]).toEqual([
      { backgroundColor: '#CC3300' },
      { borderColor: '#CC3300' },
      { color: '#CC3300' },
    ]);
  });

  test('the fonts have each system’s own names', async () => {
    const android = await themeOn('android');
    expect(android.atoms.ff_italianPlateNo2_Demibold.fontFamily).toBe(
      'ItalianPlateNo2Expanded_demibold',
    );
    const iphone = await themeOn('iphone');
    expect(iphone.atoms.ff_italianPlateNo2_Demibold.fontFamily).toBe(
      'ItalianPlateNo2Expanded-Demibold',
    );
  });
});
