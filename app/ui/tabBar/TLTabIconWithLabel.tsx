/*
 * Chooses between three looks of a tab by two flags in the store. Without labels the bare classic
 * icon gets all the props; with them a shared box holds either the classic icon and label or the
 * black icon over a pill. Because the flags are read by `useSelector`, a mounted tab changes its
 * look as soon as they change.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getBottomTabRoute } from '../../base/navigation/navigationActions';
import { inOneLine } from '../../platform/inOneLine';
import {
  getProfileRedesignV1orV2Enabled,
  getShowBottomTabLabels,
} from '../../services/flags/store/selectors';
import { TLText } from '../text/TLText';
import { rounded } from '../theme/rounded';
import { atomSizes, atoms } from '../theme/theme';
import { RedesignTabIcon } from './RedesignTabIcon';
import { TLNotificationBadge } from './TLNotificationBadge';
import { TLNotificationCountBadge } from './TLNotificationCountBadge';
import { TLTabIcon } from './TLTabIcon';
import { airBeside, GROWTH } from './useTabLabelSize';

interface Props {
  /** The tab's name, such as "ordersTab". */
  name: string;
  label: string;
  /** Of the redesign's label, by `useTabLabelSize`. */
  labelSize?: number;
  focused?: boolean;
  displayNotificationBadge?: boolean;
  activeRoute?: string;
  style?: StyleProp<ViewStyle>;
}

/** What a tab looks like in the bar: an icon, with its label where the flags say so. */
export function TLTabIconWithLabel(props: Props) {
  const hasLabels = useSelector(getShowBottomTabLabels);
  // Read before the early return below, since hooks must run in the same order on every render.
  const isRedesigned = useSelector(getProfileRedesignV1orV2Enabled);
  if (!hasLabels) return <TLTabIcon {...props} />;
  return (
    <View
      aria-label={props.name}
      style={[atoms.flx_i, atoms.aic, atoms.ass, isRedesigned ? atoms.pb2 : atoms.pb1]}
    >
      {isRedesigned ? <RedesignedTab {...props} /> : <ClassicTab {...props} />}
    </View>
  );
}

function ClassicTab({ name, label, focused, displayNotificationBadge, activeRoute, style }: Props) {
  // The same rule as in `TLTabIcon`, here for the label's colour.
  const isActive = focused || getBottomTabRoute(activeRoute) === name;
  return (
    <>
      <TLTabIcon name={name} focused={focused} style={style} />
      <TLText
        maxFontSizeMultiplier={GROWTH}
        style={[atoms.f6, isActive ? atoms.secondary : atoms.darkGray]}
      >
        {label}
      </TLText>
      {displayNotificationBadge && <TLNotificationCountBadge count={0} />}
    </>
  );
}

/**
 * The label arrives already sized: `useTabLabelSize` has counted in the phone's font scale, so the
 * text must not be scaled a second time.
 */
function RedesignedTab({
  name,
  label,
  labelSize = atomSizes.f7,
  focused,
  displayNotificationBadge,
}: Props) {
  // The same function gives the air that `useTabLabelSize` takes off each tab's width, so the two
  // must stay in step. "Orders", with 6 letters, gets the wider air; a label of 9 gets the
  // narrower.
  const air = airBeside(label);
  return (
    <>
      <RedesignTabIcon name={name} />
      <View style={[pill, { paddingLeft: air, paddingRight: air }, focused && atoms.bg_primary]}>
        {/* Bold it is wider, and fitted anew. */}
        <TLText
          key={String(focused)}
          allowFontScaling={false}
          {...inOneLine}
          style={[atoms.black, atoms.lh_f7, { fontSize: labelSize }, atoms.tc, focused && atoms.b]}
        >
          {label}
        </TLText>
      </View>
      {displayNotificationBadge && <TLNotificationBadge count={0} />}
    </>
  );
}

/**
 * The limit keeps a long label's pill inside its tab.
 */
const pill = [rounded(8), { maxWidth: '100%' } as const];
