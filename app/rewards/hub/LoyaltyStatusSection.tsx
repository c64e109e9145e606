/*
 * Shows where a member stands: points and tier, an optional progress bar, and a table of two or
 * three rows. The section picks one of three states, which are error, loading and loaded, and in
 * the last one the lock decides which set of rows fills the table. The row components read the
 * store themselves instead of taking props, so the parent passes figures to the progress bar
 * alone.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { LockAltIcon } from '../../icons/IconIndex';
import { TLHorizontalLoader } from '../../ui/loading/TLHorizontalLoader';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { LoyaltyDefaultError } from '../shared/LoyaltyDefaultError';
import { LoyaltyStatusTableRow, statusRow } from '../shared/LoyaltyStatusTableRow';
import { TextBar } from '../shared/TextBar';
import * as actions from '../store/actions';
import {
  getCurrentTierName,
  getCycleProgress,
  getLoyaltyStatus,
  getLoyaltyTiers,
  getLoyaltyV2ProgressBarEnabled,
  getNextTier,
  getPointsPerOffer,
} from '../store/selectors';
import { LoyaltyProgressBar } from './LoyaltyProgressBar';

const texts = 'loyaltyV2.status';
/**
 * Used for the large total and for the table, so that points are worded alike in both.
 */
const inPoints = (points: number) => t(`${texts}.points`, { points });

export function LoyaltyStatusSection() {
  const dispatch = useDispatch();
  const { isFetching, errorMessage, isEnrolled, isLocked } = useSelector(getLoyaltyStatus);
  const { currentPoints } = useSelector(getCycleProgress);
  const tierName = useSelector(getCurrentTierName);
  const tiers = useSelector(getLoyaltyTiers);
  const pointsPerOffer = useSelector(getPointsPerOffer);
  const hasBar = useSelector(getLoyaltyV2ProgressBarEnabled);

  // The error is tested before isFetching: as long as errorMessage is set, the error view stays,
  // even during a retry. The hooks all stand above these early returns, because their number may
  // not change between renders.
  if (errorMessage) {
    return (
      <View style={[atoms.ph3, atoms.pv4]}>
        <LoyaltyDefaultError onPress={() => dispatch(actions.getLoyaltyStatus())} />
      </View>
    );
  }
  if (isFetching) return <Placeholders hasBar={hasBar} />;

  // Points are dimmed and get a padlock for someone who is not enrolled or is locked. The tier
  // name is dimmed only without enrolment, so a locked member still sees the tier at full
  // strength.
  const isBarred = !isEnrolled || isLocked;
  return (
    <>
      <View style={[atoms.ph3, atoms.mb3]}>
        <View style={[atoms.flx_row, atoms.aic]}>
          <TLText style={[atoms.f1, atoms.b, isBarred && dimmed]}>{inPoints(currentPoints)}</TLText>
          {isBarred && <LockAltIcon testID="statusPadlock" size={atomSizes.f3} style={atoms.ml2} />}
        </View>
        <TLText style={[atoms.f3, !isEnrolled && dimmed]}>{tierName}</TLText>
      </View>
      {hasBar && (
        <LoyaltyProgressBar
          currentPoints={currentPoints}
          tiers={tiers}
          pointsPerOffer={pointsPerOffer}
        />
      )}
      <View style={table}>{isLocked ? <LockedRows /> : <ProgressRows />}</View>
    </>
  );
}

/**
 * Replaces the progress rows during a lock. With 2 late payments and a maximum of 3, the first row
 * reads "2 / 3".
 */
function LockedRows() {
  const { numOfLatePayments, maximumLatePayments } = useSelector(getCycleProgress);
  const { statusExpirationDate } = useSelector(getLoyaltyStatus);
  return (
    <>
      <LoyaltyStatusTableRow
        label={t(`${texts}.latePaymentsThisPeriod`)}
        value={`${numOfLatePayments} / ${maximumLatePayments}`}
      />
      <LoyaltyStatusTableRow
        isLast
        label={t(`${texts}.earnRewardsAgain`)}
        value={statusExpirationDate}
      />
    </>
  );
}

/**
 * The middle row has one place and two candidates. Points needed to keep the current tier come
 * first; if they are 0 or absent, the points to the next tier are shown, provided there is such a
 * tier. With 0 to keep and 150 to reach the next tier, the row tells the 150. If neither applies,
 * the table has two rows.
 */
function ProgressRows() {
  const { pointsToNextOffer, pointsToKeepCurrTier, pointsToNextTier, endDate } =
    useSelector(getCycleProgress);
  const tier = useSelector(getCurrentTierName);
  const nextTier = useSelector(getNextTier);
  return (
    <>
      <LoyaltyStatusTableRow
        label={t(`${texts}.pointsToNextOffer`)}
        value={inPoints(pointsToNextOffer)}
      />
      {pointsToKeepCurrTier ? (
        <LoyaltyStatusTableRow
          label={t(`${texts}.pointsToKeepCurrentTier`, { tier })}
          value={inPoints(pointsToKeepCurrTier)}
        />
      ) : pointsToNextTier && nextTier ? (
        <LoyaltyStatusTableRow
          label={t(`${texts}.pointsToNextTier`, { tier: nextTier.tierName })}
          value={inPoints(pointsToNextTier)}
        />
      ) : null}
      <LoyaltyStatusTableRow isLast label={t(`${texts}.lastDayToEarn`)} value={endDate} />
    </>
  );
}

/**
 * Uses the same table and row styles as the loaded view, and leaves room for the bar only if one
 * will follow, which limits the jump when the data arrives. Rows 1 and 2 have a line below them,
 * the last has none.
 */
const Placeholders = ({ hasBar }: { hasBar: boolean }) => (
  <View testID="statusLoading">
    <View style={[atoms.ph3, atoms.mb3]}>
      <TextBar step="f1" width="70%" />
      <TextBar step="f3" width="50%" />
      {hasBar && (
        <TLHorizontalLoader height={32} style={[atoms.w_100, atoms.br5, { marginTop: 38 }]} />
      )}
    </View>
    <View style={table}>
      {[1, 2, 3].map((key) => (
        <View key={key} style={[statusRow, key < 3 && [atoms.bb, atoms.b__primary]]}>
          <TextBar step="f6" width="45%" />
          <TextBar step="f6" width="25%" />
        </View>
      ))}
    </View>
  </View>
);

const dimmed = { opacity: 0.4 };
const table = [atoms.mh3, atoms.br4, atoms.bg_white];
