import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { now } from '../../platform/clock';
import { device } from '../../platform/device';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { LoyaltyStatusTableRow } from '../shared/LoyaltyStatusTableRow';
import { VerticalDashedLine } from '../shared/VerticalDashedLine';

const texts = 'loyaltyV2.hubTutorial.progress';

const oceania = { toOffer: 100, toTier: 400, tier: 'Platinum', marker: 'offer' };
const elsewhere = { toOffer: 100, toTier: 200, tier: 'Diamond', marker: 'offer' };
const samples: Readonly<Record<string, typeof elsewhere>> = {
  US: { toOffer: 50, toTier: 200, tier: 'Diamond', marker: 'offerAndTier' },
  GB: { toOffer: 150, toTier: 200, tier: 'Diamond', marker: 'tier' },
  AU: oceania,
  NZ: oceania,
};

/** On this bar a point is one unit long. */
const POINTS = 100;
const WIDTH = device.width - atomSizes.pa3;
const HEIGHT = Math.max(atomSizes.ma4, 30);

export function ProgressIllustration() {
  const { toOffer, toTier, tier, marker } = samples[useSelector(getCountryCode)] ?? elsewhere;
  return (
    <>
      <View style={[atoms.ml3, atoms.mv4, { width: WIDTH }]}>
        <View style={bar}>
          <View style={filled}>
            <TLText style={[atoms.f8, atoms.mr1]}>{POINTS}</TLText>
            <View style={[dot, atoms.bg_black]} />
          </View>
        </View>
        <Marker x={POINTS + toOffer} label={t(`${texts}.offer`)} />
        <Marker x={POINTS + toTier} label={t(`${texts}.${marker}`)} />
      </View>
      <View style={[atoms.mh3, atoms.ba, atoms.b__white, atoms.br4]}>
        <LoyaltyStatusTableRow
          tutorialMode
          label={t('loyaltyV2.status.pointsToNextOffer')}
          value={t('loyaltyV2.status.points', { points: toOffer })}
        />
        <LoyaltyStatusTableRow
          tutorialMode
          label={t('loyaltyV2.status.pointsToNextTier', { tier })}
          value={t('loyaltyV2.status.points', { points: toTier })}
        />
        <LoyaltyStatusTableRow
          tutorialMode
          isLast
          label={t('loyaltyV2.status.lastDayToEarn')}
          value={t(`${texts}.lastDayToEarnDate`, { year: String(new Date(now()).getFullYear()) })}
        />
      </View>
    </>
  );
}

function Marker({ x, label }: { x: number; label: string }) {
  const left = (x < WIDTH ? x : WIDTH - atomSizes.pr3) - atomSizes.w4;
  return (
    <View style={[atoms.absolute, atoms.w4, atoms.aife, { left, bottom: HEIGHT / 2 }]}>
      {/* Larger ones would run into each other. */}
      <TLText maxFontSizeMultiplier={1.1} style={[atoms.f8, atoms.white, atoms.mb1]}>
        {label}
      </TLText>
      <VerticalDashedLine height={HEIGHT / 2} color={palette.white} />
      <View style={[dot, atoms.bg_white, atoms.absolute, { right: -DOT / 2, bottom: -DOT / 2 }]} />
    </View>
  );
}

const DOT = atomSizes.ma1;
const dot = [atoms.br1, { width: DOT, height: DOT }];
const bar = [
  atoms.ba,
  atoms.br0,
  atoms.b__white,
  atoms.br5,
  atoms.br__left,
  { height: HEIGHT, paddingTop: 2, paddingBottom: 2, paddingLeft: 2 },
];
const filled = [
  [atoms.flx_i, atoms.flx_row, atoms.aic, atoms.jcfe],
  [atoms.bg_white, atoms.br5, atoms.pr2, { width: POINTS }],
];
