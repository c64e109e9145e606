import { TextInput, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { getCountryCode, getIsFetchingConsumer } from '../../profile/store/consumerSelectors';
import {
  type GhostCardMerchant,
  getGhostCardCopyGroup,
} from '../../services/flags/store/selectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { getCurrencySymbol } from '../../ui/format/money';
import { TLKeyboardAwareScrollView } from '../../ui/inputs/TLKeyboardAwareScrollView';
import { TLDottedLine } from '../../ui/layout/TLDottedLine';
import { TLHorizontalLoader } from '../../ui/loading/TLHorizontalLoader';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLHeader } from '../../ui/text/TLHeader';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms, palette } from '../../ui/theme/theme';
import { GhostCardHeader } from '../GhostCardHeader';
import { getCopyForGroup } from '../model/ghostCardCopy';
import type { AutofillCart, MerchantLimit, ScrapedDetail } from '../model/records';
import { WhiteScreen } from '../WhiteScreen';
import { BalanceRow } from './BalanceRow';
import { usePurchaseAmount } from './usePurchaseAmount';

declare global {
  interface RouteParameters {
    ghostCardPurchaseAmountScreen: {
      merchant: GhostCardMerchant;
      merchantLimit: MerchantLimit;
      lastSeenCart: AutofillCart | null;
      scrapedDetail: ScrapedDetail;
      /** Where the card is asked for, if that isn't the merchant's own site. */
      strangersDomain?: string;
    };
  }
}

export function GhostCardPurchaseAmountScreen(props: ScreenProps<'ghostCardPurchaseAmountScreen'>) {
  const { navigation, merchant } = props;
  const group = useSelector(getGhostCardCopyGroup);
  const symbol = getCurrencySymbol(useSelector(getCountryCode));
  const purchase = usePurchaseAmount(props);
  const isBusy = useSelector(getIsFetchingConsumer) || purchase.creating;
  const shipping = purchase.includesShipping ? 'included' : 'excluded';

  function openHelp() {
    dismissKeyboard();
    navigation.navigate('ghostCardHelpScreen', { merchant });
  }

  return (
    <WhiteScreen>
      <GhostCardHeader
        showLogo
        showInfoButton
        onInfoButtonPress={openHelp}
        onClosePress={() => navigation.goBack()}
      />
      <TLKeyboardAwareScrollView
        // It opens with its heading in sight, and goes on to the button once there is something to correct or confirm.
        scrollToEnd={purchase.isChanged || Boolean(purchase.errorText)}
        extraScrollHeight={-60}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[atoms.ph3, atoms.pb3]}
      >
        <TLHeader>{t('ghostCard.createCard.heading')}</TLHeader>
        <TLText I18nId="ghostCard.createCard.subHeading1" style={[atoms.f5, atoms.mt2]}>
          <TLText
            I18nId="ghostCard.createCard.subHeading1-bold"
            interpolationValues={{ merchantName: merchant.name }}
            style={atoms.b}
          />
        </TLText>
        <TLText style={[atoms.f6, atoms.gray40, atoms.mt1]}>
          {getCopyForGroup('ghostCard.createCard.subHeading2', group)}
        </TLText>
        {props.strangersDomain && (
          <TLText
            I18nId="ghostCard.createCard.strangersDomain"
            interpolationValues={{ domain: props.strangersDomain, merchantName: merchant.name }}
            style={[atoms.f6, atoms.b, atoms.mt2]}
          />
        )}
        <View style={[atoms.ba, atoms.b__gray90, rounded(12), atoms.mv2]}>
          <BalanceRow />
          <View style={atoms.pa3}>
            <View style={[atoms.flx_row, atoms.aic]}>
              <TLText style={[atoms.f1, atoms.b, atoms.mr1]}>{symbol}</TLText>
              {purchase.analyzing ? (
                <TLHorizontalLoader width={200} height={36} testID="amountLoader" />
              ) : (
                <TextInput
                  autoFocus
                  maxFontSizeMultiplier={1.3} // as the symbol before it
                  accessibilityLabel="purchase amount"
                  keyboardType="decimal-pad"
                  value={purchase.text}
                  style={field}
                  onChangeText={purchase.onChangeText}
                  onSubmitEditing={purchase.create}
                />
              )}
            </View>
            {purchase.errorText && <TLErrorText style={atoms.f7}>{purchase.errorText}</TLErrorText>}
            {!purchase.analyzing && (
              <TLText
                I18nId={`ghostCard.createCard.shippingAndTaxInstruction.${shipping}`}
                style={[atoms.f7, atoms.b]}
              />
            )}
            <TLDottedLine dotColor={palette.black} style={atoms.mv3} />
            <TLButton
              I18nId="ghostCard.createCard.continueButton"
              loading={isBusy}
              disabled={isBusy || !purchase.valid}
              style={rounded(12)}
              onPress={purchase.create}
            />
          </View>
        </View>
      </TLKeyboardAwareScrollView>
    </WhiteScreen>
  );
}

const field = [
  atoms.flx_i,
  atoms.pa0,
  atoms.f1,
  atoms.b,
  atoms.black,
  { minWidth: 0, outlineStyle: 'solid', outlineWidth: 0 } as const,
];
