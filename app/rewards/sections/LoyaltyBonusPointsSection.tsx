/*
 * Lists the tasks that earn bonus points, with their total, on a black ground. The loyalty status
 * decides what stands under the heading: nothing while it is being fetched, an error with a retry
 * if it failed, and otherwise the tasks from the cycle progress. A task with a link can be
 * pressed; the press passes the membership check first and then opens the link.
 */
import { TouchableOpacity, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { CheckIcon, ChevronIconThin } from '../../icons/IconIndex';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { LoyaltyDefaultError } from '../shared/LoyaltyDefaultError';
import { LoyaltySectionHeader } from '../shared/LoyaltySectionHeader';
import { useMembersOnly } from '../shared/useMembersOnly';
import * as actions from '../store/actions';
import type { LoyaltyBonusPointTask } from '../store/records';
import { getCycleProgress, getIsEnrolled, getLoyaltyStatus } from '../store/selectors';

/** Begins beneath the round corners of what stands above it. */
export function LoyaltyBonusPointsSection() {
  const dispatch = useDispatch();
  // The heading stays during a fetch, without placeholders beneath it. The retry asks for the
  // whole loyalty status again.
  const { isFetching, errorMessage } = useSelector(getLoyaltyStatus);
  return (
    <View style={[atoms.bg_black, atoms.pb4, { marginTop: -CORNER, paddingTop: 3 * CORNER }]}>
      <LoyaltySectionHeader
        title={t('loyaltyV2.bonusPoints.title')}
        subTitle={t('loyaltyV2.bonusPoints.subTitle')}
        fontColor={palette.white}
      />
      {!isFetching && (
        <View style={atoms.ph3}>
          {errorMessage ? (
            <LoyaltyDefaultError
              onDarkBackground
              onPress={() => dispatch(actions.getLoyaltyStatus())}
            />
          ) : (
            <Tasks />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Mounted only when the status is neither being fetched nor failed. The total is read from the
 * store and not added up from the rows. Titles serve as keys, so they must differ within a cycle.
 */
function Tasks() {
  const { bonusPoints, totalBonusPoints } = useSelector(getCycleProgress);
  return (
    <>
      {bonusPoints.map((task) => (
        <Task key={task.title} {...task} />
      ))}
      <TLText style={[large, atoms.mt3]}>
        {totalBonusPoints}
        {t('loyaltyV2.bonusPoints.totalBonusPoints')}
      </TLText>
    </>
  );
}

/**
 * Without an `actionLink` the row is plain text: disabled, with no button role and no chevron. The
 * minimum width of the points leaves out their right margin, so that number and margin together
 * take at least 1.5 times `w2` and the marks line up.
 */
function Task({ points, acquired, title, actionLink }: LoyaltyBonusPointTask) {
  const membersOnly = useMembersOnly(useSelector(getIsEnrolled), 'Hub');
  // Runs behind the membership check, so the event counts presses by members only; others get the
  // invitation and no event from here.
  function open() {
    ProductAnalytics.logEventWithProps('Loyalty - Bonus Point - Pressed', {
      title,
      URL: actionLink,
    });
    openLinkingURL({ url: actionLink });
  }
  return (
    <TouchableOpacity
      accessibilityRole={actionLink ? 'button' : undefined}
      disabled={!actionLink}
      style={[atoms.flx_row, atoms.aic, atoms.pv3, atoms.bb, atoms.b__whiteTransparent20]}
      onPress={() => membersOnly('Bonus Point', open)}
    >
      <TLText style={[large, atoms.mr2, { minWidth: 1.5 * atomSizes.w2 - atomSizes.mr2 }]}>
        {points}
      </TLText>
      {acquired ? (
        <CheckIcon testID="tick" size={MARK} color={palette.primary} checkColor={palette.black} />
      ) : (
        <View style={[atoms.ba, atoms.b__white, atoms.br2, { width: MARK, height: MARK }]} />
      )}
      <TLText numberOfLines={3} style={[atoms.flx_i, atoms.f6, atoms.white, atoms.mh3]}>
        {title}
      </TLText>
      {actionLink ? <ChevronIconThin size={18} color={palette.white} /> : null}
    </TouchableOpacity>
  );
}

/**
 * The section is pulled up by one corner and padded by three, which leaves two of them clear above
 * the heading. Were it 8, the section would move up 8 and pad 24, so the heading would start 16
 * below the edge above.
 */
const CORNER = atomSizes.br4;
/**
 * The tick and the empty box share this size, so titles start at the same place whether or not the
 * points were acquired.
 */
const MARK = 22;
const large = [atoms.f3, atoms.b, atoms.white];
