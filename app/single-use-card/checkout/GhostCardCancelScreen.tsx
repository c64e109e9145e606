import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import type { GhostCardMerchant } from '../../services/flags/store/selectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLDottedLine } from '../../ui/layout/TLDottedLine';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms, palette } from '../../ui/theme/theme';
import { showToastWithMoreOptions } from '../../ui/toast/store/actions';
import { GhostCardHeader } from '../GhostCardHeader';
import type { HeldCard } from '../merchant-browser/useHeldCard';
import type { CheckoutTokens } from '../model/records';
import { useGhostCardAnalyticsLogger } from '../model/useGhostCardAnalyticsLogger';
import { WhiteScreen } from '../WhiteScreen';

declare global {
  interface RouteParameters {
    ghostCardCancelScreen: {
      merchant: GhostCardMerchant;
      tokens: CheckoutTokens;
      /** Of the browser beneath, which holds the card. */
      cancel: HeldCard['cancel'];
    };
  }
}

export function GhostCardCancelScreen({
  navigation,
  merchant,
  tokens,
  cancel,
}: ScreenProps<'ghostCardCancelScreen'>) {
  const dispatch = useDispatch();
  const log = useGhostCardAnalyticsLogger({ merchant, transactionToken: tokens.token });
  const [status, setStatus] = useState<'live' | 'loading' | 'cancelled' | 'gone'>('live');

  async function onPress() {
    setStatus('loading');
    log('Single Use Card - Cancel Purchase Confirm Click');
    const outcome = await cancel(tokens);
    setStatus(outcome);
    if (outcome !== 'cancelled') return;
    dispatch(
      showToastWithMoreOptions({
        message: t('ghostCard.cancel.toast.success'),
        textToDismiss: t('ghostCard.cancel.toast.dismiss'),
        onTextToDimissPress: () => navigation.goBack(),
      }),
    );
    log('Single Use Card - Cancel Purchase Successful Message');
  }

  return (
    <WhiteScreen>
      <GhostCardHeader showLogo onClosePress={() => navigation.goBack()} />
      <ScrollView contentContainerStyle={atoms.pa4}>
        <TLText
          accessibilityRole="header"
          I18nId="ghostCard.cancel.title"
          style={[atoms.f2, atoms.b]}
        />
        <TLText I18nId="ghostCard.cancel.description" style={[atoms.f5, atoms.mt3]} />
        <TLDottedLine dotColor={palette.black} style={atoms.mv4} />
        <TLButton
          I18nId="ghostCard.cancel.cancelButton"
          loading={status === 'loading'}
          disabled={status !== 'live'}
          style={rounded(12)}
          onPress={onPress}
        />
      </ScrollView>
    </WhiteScreen>
  );
}
