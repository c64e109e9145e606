/*
 * Draws one offer as a card, and a loading placeholder built on the same frame. Whether the offer
 * has ended and whether claims are available decide what the card's foot holds: a claim button, a
 * progress line or nothing. A press on card or button is logged first and then passed through the
 * membership gate, which decides if the offer's sheet opens. Card and placeholder share the size
 * constants at the end, so a change there moves both.
 */
import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { LockAltIcon } from '../../icons/IconIndex';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLLogo } from '../../ui/brand/TLLogo';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLHorizontalLoader } from '../../ui/loading/TLHorizontalLoader';
import { TLProgressBar } from '../../ui/progress/TLProgressBar';
import { TLStoreLogo } from '../../ui/screens/TLStoreLogo';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, getLineHeightForFont, palette } from '../../ui/theme/theme';
import { getTimeRemainingText, hasEnded } from '../offerTexts';
import { TextBar } from '../shared/TextBar';
import { useMembersOnly } from '../shared/useMembersOnly';
import type { LoyaltyOffer } from '../store/records';
import type { OfferCardProps } from './OfferCardProps';

/**
 * What the card doesn't take out by name is gathered into `place` and sent whole with the press
 * event. A prop added here is therefore logged too, unless it is destructured as well.
 */
interface Props extends OfferCardProps {
  width: number;
  viewedOffersIds: readonly string[];
  hasScrolled: boolean;
  /** White on dark, and only to be looked at. */
  tutorialMode?: boolean;
}

/** An offer that may be claimed. */
export const LoyaltyOfferCard = memo(function LoyaltyOfferCard({
  offer,
  width,
  style,
  availableOffersCurrentCycle,
  tutorialMode = false,
  ...place
}: Props) {
  const navigation = useNavigation();
  const { screenContext } = place;
  const membersOnly = useMembersOnly(place.isEnrolled, screenContext);
  const { offerId, merchantShopId, merchantIds } = offer;
  const isOver = hasEnded(offer.endDate);
  // An offer past its end date counts as locked even with claims left: with availableOffersCount 2
  // and an endDate of yesterday this is false, and because isOver is true the progress line stays
  // away too.
  const isUnlocked = offer.availableOffersCount > 0 && !isOver;

  // Returns the handler instead of running it, so that card and button share one path. They differ
  // only in the `context` that is logged.
  const pressOn = (context: 'card' | 'button') => () => {
    // Logged ahead of the gate, so presses by people who have not joined are counted too.
    ProductAnalytics.logEventWithProps('Loyalty - Available offer card - Pressed', {
      ...place,
      offerId,
      isUnlocked,
      context,
      merchantShopId,
      merchantIds,
    });
    // For someone who has not joined, the opt-in sheet opens in place of the offer's sheet, with
    // this text as its trigger context.
    membersOnly('Available offer card', () =>
      navigation.navigate('loyaltyOfferBottomSheet', {
        offerId,
        availableOffersCurrentCycle,
        screenContext,
      }),
    );
  };

  // The button lies over the card, not in it: a screen reader finds no button inside another.
  return (
    <View testID="offerCard" style={[frame, tutorialMode && atoms.b__white, { width }, style]}>
      <Pressable
        accessibilityRole="button"
        disabled={tutorialMode}
        style={({ pressed }) => [atoms.pa3, pressed && atoms.bg_primaryDark]}
        onPress={pressOn('card')}
      >
        {({ pressed }) => (
          <>
            <Summary offer={offer} tutorialMode={tutorialMode} />
            <View style={foot}>
              {!isUnlocked && !isOver && <Progress offer={offer} isHeld={pressed} />}
            </View>
          </>
        )}
      </Pressable>
      {isUnlocked && (
        <TLButton
          small
          semiRounded
          I18nId="loyaltyV2.offers.buttonText"
          type={tutorialMode ? 'transparent' : undefined}
          disabled={tutorialMode}
          style={[claim, tutorialMode && [atoms.bg_transparent, atoms.b__white]]}
          onPress={pressOn('button')}
        />
      )}
    </View>
  );
});

/**
 * Both logos take the same LOGO width, and the white text of tutorial mode goes with the white
 * brand logo.
 */
const Summary = ({ offer, tutorialMode }: { offer: LoyaltyOffer; tutorialMode: boolean }) => (
  <>
    {tutorialMode ? (
      <View style={[logo, atoms.jcc]}>
        <TLLogo color={palette.white} style={{ width: LOGO }} />
      </View>
    ) : (
      <TLStoreLogo
        imageUri={offer.merchantShopLogoUrl}
        storeName={offer.merchantName}
        size={LOGO}
        errorContainerStyle={[atoms.jcc, { minHeight: LOGO }]}
      />
    )}
    <View style={timeLine}>
      <TLText numberOfLines={1} style={[atoms.f7, tutorialMode ? atoms.white : atoms.gray40]}>
        {getTimeRemainingText(offer.endDate)}
      </TLText>
    </View>
    <View style={threeLines}>
      <TLText
        numberOfLines={3}
        maxFontSizeMultiplier={1.3}
        style={[atoms.f6, atoms.b, tutorialMode && atoms.white]}
      >
        {offer.description}
      </TLText>
    </View>
  </>
);

/**
 * Drawn only for an offer that is neither unlocked nor over. With 300 points earned of 500 it
 * writes "300/500" before the short word for points, and the bar gets the same two numbers. The
 * bar's background changes while the card is held, because the card's own background does.
 */
function Progress({ offer, isHeld }: { offer: LoyaltyOffer; isHeld: boolean }) {
  const { pointsEarnedTowardNextOffer: earned, totalPointsForNextOffer: total } = offer;
  return (
    <>
      <View style={[atoms.flx_row, atoms.aic, atoms.mb1]}>
        <LockAltIcon testID="padlock" size={atomSizes.f5} />
        <TLText style={[atoms.f7, atoms.ml1]}>
          {`${earned}/${total} ${t('loyaltyV2.offers.pointsShort')}`}
        </TLText>
      </View>
      <TLProgressBar
        now={earned}
        max={total}
        height={atomSizes.pa2}
        backgroundColor={isHeld ? palette.blackTransparent10 : palette.gray80}
        style={atoms.of_hidden}
      />
    </>
  );
}

/**
 * Follows the card row by row, with the same padding and minimum heights, so that the list moves
 * little when the offers arrive.
 */
export const LoyaltyOfferCardLoading = ({ width }: { width: number }) => (
  <View testID="offerCardLoading" style={[frame, atoms.pa3, { width }]}>
    <TLHorizontalLoader style={[logo, atoms.br3]} />
    <View style={timeLine}>
      <TextBar step="f7" width="50%" />
    </View>
    <View style={threeLines}>
      <TextBar step="f6" />
      <TextBar step="f6" />
      <TextBar step="f6" />
    </View>
    <View style={foot}>
      <TLHorizontalLoader height={atomSizes.h2} style={[atoms.w_60, atoms.br3]} />
    </View>
  </View>
);

/**
 * The components above may use these constants because they read them only when they render, after
 * the module has run. LOGO itself must stay above `logo`, which reads it at once.
 */
const LOGO = atomSizes.h2 + atomSizes.h1;
const logo = { width: LOGO, height: LOGO };
const frame = [atoms.ba, atoms.b__gray90, atoms.br4, atoms.of_hidden];
// At least so high, so that cards side by side line up; larger texts take more.
const timeLine = [atoms.mt2, { minHeight: getLineHeightForFont('f7') }];
/**
 * If a line of f6 were 20 high, this would reserve 60, even for a description of one line.
 */
const threeLines = { minHeight: 3 * getLineHeightForFont('f6') };
/**
 * Keeps its height when it is empty. The claim button is placed absolutely and takes no room
 * itself, so without this minimum it would lie over the description.
 */
const foot = [atoms.mt2, atoms.jcfe, { minHeight: 34 }];
const claim = [atoms.absolute, atoms.left_2, atoms.bottom_2];
