/*
 * Introduces the card and, on one button, either creates it or starts setting the PIN of a card
 * that exists. Which of the two happens depends on the card's state in the store, while two
 * feature flags shape the page: one swaps the PIN wording and picture for those of a card, the
 * other removes the terms. The spinner covers both requests that the button can lead to. The links
 * to the terms log the press before they navigate.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { SafeAreaView } from '../../platform/SafeAreaView';
import {
  getIsSkipCardPinFlow,
  getTolvenarCardAuEnabled,
} from '../../services/flags/store/selectors';
import { useIsLoading } from '../../services/loading/isLoading';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLText } from '../../ui/text/TLText';
import { UnderlinedLink } from '../../ui/text/UnderlinedLink';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { CreatePinPicture, SetupCardPicture } from '../pictures/setupPictures';
import {
  CREATE_TOLVENAR_CARD_REQUEST,
  createNewCard,
  GET_TOLVENAR_CARD_PIN_TOKEN_REQUEST,
  tolvenarCardSetPin,
} from '../store/actions';
import {
  getHasTolvenarCardToken,
  getIsTolvenarCardPINSet,
  getTolvenarCardNotFound,
} from '../store/selectors';
import { useCardEvents } from '../useCardEvents';

const texts = 'POS.card.tolvenarCard';

/** Creates the card, or gives one that exists its PIN. */
export function TolvenarCardPINSetup({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const hasCard = useSelector(getHasTolvenarCardToken);
  const isPinSet = useSelector(getIsTolvenarCardPINSet);
  const isNotFound = useSelector(getTolvenarCardNotFound);
  const skipsPin = useSelector(getIsSkipCardPinFlow);
  // The flag is turned round: while it is off, the terms are shown and the button says that the
  // consumer agrees; while it is on, both the terms and that wording are gone.
  const asksToAgree = !useSelector(getTolvenarCardAuEnabled);
  const isLoading = useIsLoading([
    CREATE_TOLVENAR_CARD_REQUEST,
    GET_TOLVENAR_CARD_PIN_TOKEN_REQUEST,
  ]);
  useCardEvents('Viewed Provisioning Create Pin');

  function goOn() {
    // A card without a PIN comes first, and the route named here goes along with the request.
    // Creation needs a definite answer that no card was found. In other states, such as a card
    // whose PIN is set or an answer that has not come, a press does nothing.
    if (hasCard && !isPinSet) dispatch(tolvenarCardSetPin('tolvenarCardAddToWallet'));
    else if (isNotFound) dispatch(createNewCard(true));
  }

  // Ends the keys of the header and the text below it: pinSetup.card and cardSetup.card without
  // the PIN step, pinSetup.pin and cardSetup.pin with it.
  const subject = skipsPin ? 'card' : 'pin';
  return (
    <TLLoadingContainer scroll isLoading={isLoading} style={[atoms.pa0, atoms.bg_white]}>
      <SafeAreaView edges={['top']} style={[atoms.flx_i, atoms.bg_lightGray]}>
        <View style={[atoms.flx_i, { minHeight: atomSizes.h4 }]}>
          <TLCloseButton
            color={palette.black}
            accessibilityLabel="Close Button"
            onPress={() => navigation.navigate('stores')}
          />
          <View style={[atoms.flx_i, atoms.ma3]}>
            {skipsPin ? <SetupCardPicture /> : <CreatePinPicture />}
          </View>
        </View>
      </SafeAreaView>
      <View style={[atoms.ph4, atoms.pv3]}>
        <TLText
          accessibilityRole="header"
          I18nId={`${texts}.pinSetup.${subject}`}
          style={[atoms.f3, atoms.b, atoms.mt2]}
        />
        <TLText I18nId={`${texts}.cardSetup.${subject}`} style={[atoms.f5, atoms.mt2, atoms.mb3]} />
        {asksToAgree && (
          <TLText testID="termsAndConditions" style={[small, atoms.mb3]}>
            {t(`${texts}.termsAndCond.ack`)} <PrivacyTermsLink {...privacy} />{' '}
            {t(`${texts}.termsAndCond.and`)} <PrivacyTermsLink {...terms} />{' '}
            {t(`${texts}.termsAndCond.consent`)}
          </TLText>
        )}
        <TLButton
          fullWidth
          semiRounded
          I18nId={`${texts}.pinSetup.button.${asksToAgree ? 'agree' : 'createPin'}`}
          onPress={goOn}
        />
      </View>
    </TLLoadingContainer>
  );
}

/**
 * The const assertion keeps the route as the exact name 'privacyWebView'; otherwise its type would
 * widen to string. These constants stand below the component that uses them, which works because
 * it reads them when it draws, after the module has loaded.
 */
const privacy = {
  event: 'Privacy Policy',
  route: 'privacyWebView',
  text: `${texts}.termsAndCond.privacy`,
} as const;
const terms = {
  event: 'Terms of Service',
  route: 'termsWebView',
  text: `${texts}.termsAndCond.termsOfService`,
} as const;

/**
 * Accepts one of the two objects above as a whole, so an event cannot be paired with the other
 * page's route.
 */
function PrivacyTermsLink({ event, route, text }: typeof privacy | typeof terms) {
  const navigation = useNavigation();
  const log = useCardEvents();
  function open() {
    // For the terms this logs 'Clicked Provisioning Create Pin Terms of Service'.
    log(`Clicked Provisioning Create Pin ${event}`);
    navigation.navigate(route);
  }
  return <UnderlinedLink I18nId={text} style={small} onPress={open} />;
}

/**
 * Shared by the sentence and the links inside it, so that they keep the same size and colour.
 */
const small = [atoms.f7, atoms.gray40];
