/*
 * Plays the animated logo in place of its children while something loads. The colour is parsed and
 * built into the animation's data, and the player is laid over a box sized by the transparent
 * children or, without them, by width and height.
 */
import { type ReactNode, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Animation } from '../../platform/Animation';
import { atoms, palette } from '../theme/theme';
import { loadingLogo } from './loadingLogo';
import { readHexColour } from './readHexColour';

interface Props {
  /** Only false shows the children alone. */
  loading?: boolean;
  /** "#RGB" or "#RRGGBB". */
  color?: string;
  /**
   * Like the height, used only when there are no children.
   */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Unseen, they give the logo its room. */
  children?: ReactNode;
}

/**
 * The two branches differ in structure, so the children are mounted anew when `loading` changes
 * and lose any state of their own.
 */
export const TLLoadingLogo = ({ loading = true, ...rest }: Props) =>
  loading ? <PlayingLogo {...rest} /> : rest.children;

function PlayingLogo({
  color = palette.black,
  width = 100,
  height = 50,
  style,
  testID,
  children,
}: Omit<Props, 'loading'>) {
  // Kept until the colour changes, so that other renders hand the player the same object. A colour
  // in another form, such as "red", throws here, during rendering.
  const data = useMemo(() => loadingLogo(readHexColour(color)), [color]);
  return (
    <View testID={testID} style={[!children && { width, height }, style]}>
      <View style={{ opacity: 0 }}>{children}</View>
      <View style={[atoms.absolute_fill, { top: 4 }]}>
        <Animation data={data} />
      </View>
    </View>
  );
}
