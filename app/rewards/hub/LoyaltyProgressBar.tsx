/*
 * Draws the points as a horizontally scrolling bar with milestones along it and the current number
 * at the end of the filled part. progressScale supplies the end of the scale and the milestones,
 * and xOf turns points into pixels for everything placed on the bar. Once laid out, the bar
 * scrolls to the current points, and the button at its far end scrolls back there.
 */
import { useRef } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { RoundedLeftArrowIcon } from '../../icons/drawn/RoundedLeftArrowIcon';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, getLineHeightForFont, palette } from '../../ui/theme/theme';
import { VerticalDashedLine } from '../shared/VerticalDashedLine';
import type { LoyaltyTier } from '../store/records';
import { getCurrentAndEarnedTierIsLastTier, getIsUserInLastTier } from '../store/selectors';
import { type LoyaltyProgressMilestone, progressScale } from './progressScale';

interface Props {
  currentPoints?: number;
  tiers?: readonly LoyaltyTier[];
  pointsPerOffer?: number;
}

/**
 * The defaults let the bar render before there is any data: zero points, no tiers and no offer
 * step.
 */
export function LoyaltyProgressBar({ currentPoints = 0, tiers = [], pointsPerOffer = 0 }: Props) {
  const scroller = useRef<ScrollView>(null);
  const { endPoints, milestones } = progressScale({
    currentPoints,
    tiers,
    pointsPerOffer,
    isInLastTier: useSelector(getIsUserInLastTier),
    hasEarnedLastTier: useSelector(getCurrentAndEarnedTierIsLastTier),
  });
  // The width never falls below the height, so the fill stays round: 10 points would be 25 wide
  // and get 26, while 100 points get 250.
  const reached = [filled, { width: Math.max(xOf(currentPoints), FILLED) }];
  // Keeps 30 points' worth of bar in view to the left: at 100 points it scrolls to 2.5 × 70 = 175.
  // Below 60 it goes to the very start.
  const showCurrentPoints = () =>
    scroller.current?.scrollTo({
      x: currentPoints < 60 ? 0 : xOf(currentPoints - 30),
      animated: true,
    });

  // Scrolling waits for the track's layout, as there is nothing to scroll before it. The filled
  // shape is used twice, black beneath the milestones and transparent above them, so the number
  // covers any milestone it meets. Milestones are keyed by points, so no two may share a value.
  // From 20 points up the number moves from the centre to the right end.
  return (
    <ScrollView
      ref={scroller}
      testID="pointsBar"
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={atoms.pl3}
      style={atoms.mb3}
    >
      <View style={[outline, { width: xOf(endPoints) }]}>
        <View style={track} onLayout={showCurrentPoints}>
          <View style={[reached, atoms.bg_black]} />
          {milestones.map((milestone) => (
            <Milestone
              key={milestone.points}
              {...milestone}
              hasDot={milestone.points !== currentPoints}
            />
          ))}
          <View style={[reached, atoms.jcc, currentPoints < 20 ? atoms.aic : atoms.aife]}>
            <View style={[bubble, currentPoints >= 20 && [atoms.pl1, atoms.mr2]]}>
              <TLText maxFontSizeMultiplier={1.3} style={[atoms.f8, atoms.b, atoms.primary]}>
                {currentPoints}
              </TLText>
              {currentPoints > 10 && <View style={bubbleDot} />}
            </View>
          </View>
        </View>
      </View>
      <WayBack onPress={showCurrentPoints} />
    </ScrollView>
  );
}

/**
 * Once achieved, the dashed line turns transparent but keeps its height, because it is what pushes
 * the dot down to the middle of the track. The dot is left out where the current points fall
 * exactly on the milestone, since the number's bubble sits there.
 */
const Milestone = ({
  points,
  label,
  achieved,
  hasDot,
}: LoyaltyProgressMilestone & { hasDot: boolean }) => (
  <View style={[atoms.absolute, atoms.w4, { left: xOf(points), top: -LABELS }]}>
    <TLText numberOfLines={1} maxFontSizeMultiplier={1.3} style={[atoms.f8, { height: LABELS }]}>
      {label}
    </TLText>
    <VerticalDashedLine height={TRACK / 2} style={achieved && { opacity: 0 }} />
    {hasDot && <View style={[dot, achieved ? atoms.bg_primary : atoms.bg_black]} />}
  </View>
);

function WayBack({ onPress }: { onPress: () => void }) {
  const text = t('loyaltyV2.status.progressBar.stopperButtonCopy');
  return (
    <View style={endBlock}>
      <TLText style={[atoms.f7, atoms.b, atoms.mr2, { width: 1.25 * atomSizes.w4 }]}>{text}</TLText>
      <TouchableOpacity accessibilityRole="button" accessibilityLabel={text} onPress={onPress}>
        <RoundedLeftArrowIcon
          size={32}
          lineColor={palette.primary}
          backgroundColor={palette.black}
        />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The one scale for the bar: 300 points are 750 pixels. Widths, milestones and scroll offsets must
 * all go through it to stay aligned.
 */
const xOf = (points: number) => 2.5 * points;
const TRACK = 32;
const INSET = 3;
/**
 * 32 less 3 above and 3 below leaves 26.
 */
const FILLED = TRACK - 2 * INSET;
/**
 * Used as the space above the bar and, negated, as each milestone's offset. The two must match for
 * labels to fit above the track without being cut off.
 */
const LABELS = getLineHeightForFont('f8') + atomSizes.mb1;

const outline = [atoms.ba, atoms.b__black, atoms.br5, { height: TRACK + 2, marginTop: LABELS }];
const track = [atoms.bg_primary, atoms.br5, { height: TRACK }];
const filled = [atoms.absolute, atoms.br5, { top: INSET, left: INSET, height: FILLED }];
/**
 * The negative margins pull the 4-pixel dot back so that it is centred on its point and not beside
 * it.
 */
const dot = [atoms.br5, { width: 4, height: 4, marginTop: -2.5, marginLeft: -2 }];
const bubble = [atoms.flx_row, atoms.aic, atoms.bg_black, atoms.br5];
const bubbleDot = [atoms.bg_primary, atoms.br5, { width: 5, height: 5, marginLeft: 3 }];
// It covers the round end of the bar, which is not the end of the points.
const endBlock = [
  [atoms.flx_row, atoms.aic, atoms.ph3, atoms.bg_primary, atoms.b__black],
  { borderLeftWidth: 2, marginLeft: -TRACK / 2 },
];
