/*
 * Writes the terms as one running text with links inside, in one of two wordings chosen by a flag.
 * The first links to the general terms; the second links twice to the agreement in the store, once
 * to its start and once to the part on payment authorization.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { getAgreement } from '../../instore/store/selectors';
import { getTolvenarCardAuEnabled } from '../../services/flags/store/selectors';
import { TLText } from '../../ui/text/TLText';
import { UnderlinedLink } from '../../ui/text/UnderlinedLink';
import { atoms } from '../../ui/theme/theme';
import { useCardEvents } from '../useCardEvents';

/**
 * The translations are cut where a link begins or ends: piece(2) gives the key ending in
 * tAndCsPart2, which is a link. Parts 1 to 3 form one wording, parts 4 to 8 the other.
 */
const piece = (number: number) => `POS.card.tolvenarCard.paymentAndTerms.tAndCsPart${number}`;

export function TermsAndConditions({ style }: { style?: StyleProp<TextStyle> }) {
  const navigation = useNavigation();
  const isAuCard = useSelector(getTolvenarCardAuEnabled);
  const agreement = useSelector(getAgreement);
  const log = useCardEvents();

  function openTerms() {
    log('Clicked - In-Store Tolvenar Terms');
    navigation.navigate('termsWebView');
  }

  function openAgreement(fragment: string) {
    // Without an address the fragment must not be added, or the text
    // 'undefined#payment-authorization' would pass for one. The HTML is sent along, and is shown
    // if there is no address.
    const url = agreement?.purchasePaymentAgreementDocumentUrl;
    navigation.navigate('tolvenarCardPPAContainer', {
      renderedPPAHtml: agreement?.renderedHtml,
      renderedUrl: url && url + fragment,
    });
  }

  return isAuCard ? (
    <TLText style={[small, style]}>
      {t(piece(1))} <UnderlinedLink I18nId={piece(2)} style={small} onPress={openTerms} />
      {t(piece(3))}
    </TLText>
  ) : (
    <TLText style={[small, style]}>
      {t(piece(4))}{' '}
      <UnderlinedLink I18nId={piece(5)} style={small} onPress={() => openAgreement('')} />{' '}
      {t(piece(6))}{' '}
      <UnderlinedLink
        I18nId={piece(7)}
        style={small}
        onPress={() => openAgreement('#payment-authorization')}
      />
      {t(piece(8))}
    </TLText>
  );
}

const small = [atoms.f7, atoms.gray40];
