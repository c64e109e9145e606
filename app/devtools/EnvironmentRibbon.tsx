/*
 * Draws a slanted band labelled `Debug` when `FORCE_LOCAL` is set, else with the environment found
 * in the bundle id, and nothing when neither gives a text.
 */
import { View, type ViewStyle } from 'react-native';
import { getBundleId } from '../services/device/deviceFacts';
import { FORCE_LOCAL } from '../services/request/addresses';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';

/** Names every build but the one for consumers, across the upper right corner. */
export function EnvironmentRibbon() {
  const text = FORCE_LOCAL ? 'Debug' : environmentIn(getBundleId());
  if (!text) return null;
  return (
    <View style={corner}>
      <TLText style={[atoms.tc, atoms.white, atoms.bg_supportPress, band]}>{text}</TLText>
    </View>
  );
}

function environmentIn(bundleId: string) {
  // The match runs to the end of the id, so an ending `qa` gives "Qa"; without a match the name is
  // empty and no ribbon shows.
  const [name = ''] = /(sandbox|tpi|qa|staging).*$/.exec(bundleId) ?? [];
  return name.charAt(0).toUpperCase() + name.slice(1).toLowerCase();
}

/**
 * Lies above its siblings, yet lets touches through to what is beneath.
 */
const corner: ViewStyle = {
  position: 'absolute',
  top: 0,
  right: 0,
  zIndex: 2 ** 31 - 1,
  pointerEvents: 'none',
};
/**
 * The shifts come before the turn, so they run along the screen's edges, not along the slanted
 * band.
 */
const band = {
  width: 100,
  fontSize: 10,
  transform: [{ translateX: 25 }, { translateY: 20 }, { rotate: '45deg' }],
};
