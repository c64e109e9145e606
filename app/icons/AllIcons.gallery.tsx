import type { ComponentType } from 'react';
import { View } from 'react-native';
import { show } from '../ui/gallery/exhibit';
import { TLText } from '../ui/text/TLText';
import { atoms, palette } from '../ui/theme/theme';
import * as IconIndex from './IconIndex';
import type { IconProps } from './IconProps';

// The index knows the icons, the files know the folders.
const files = Object.keys(import.meta.glob(['./*/*.tsx', '!**/*.test.tsx']));
const folderOf = (name: string) =>
  files.find((path) => path.endsWith(`/${name}.tsx`))?.split('/')[1] ?? '';

const icons = Object.entries<ComponentType<IconProps>>(IconIndex)
  .map(([name, Icon]) => ({ name, folder: folderOf(name), Icon }))
  .sort((one, other) => one.folder.localeCompare(other.folder));

const sizes = [16, 24, 48];

const mint: IconProps = { color: palette.primary };
const mintOnBlack: IconProps = {
  ...mint,
  lineColor: palette.primary,
  backgroundColor: palette.black,
};
/** These bring a disc or tile, which may be mint itself. */
const withGround = ['BiometricIcon', 'RoundedRightArrowIcon'];

/** Each in the colours it brings, and in mint on grey. */
const AllIcons = () =>
  icons.map(({ folder, name, Icon }) => (
    <View key={name} style={atoms.mb2}>
      <TLText style={[atoms.f8, atoms.gray40]}>{`${folder}: ${name}`}</TLText>
      <View style={atoms.flx_row}>
        {[undefined, withGround.includes(name) ? mintOnBlack : mint].map((colours) => (
          <View
            key={colours?.color ?? 'own'}
            style={[atoms.flx_i, atoms.flx_row, atoms.aic, atoms.jcsa, colours && atoms.bg_gray40]}
          >
            {sizes.map((size) => (
              <Icon key={size} size={size} {...colours} />
            ))}
          </View>
        ))}
      </View>
    </View>
  ));

export const exhibit = show(AllIcons, {});
