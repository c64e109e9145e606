/*
 * Confirms that a bank account has been linked and leads on to the payment list. Bank and account
 * are read from the store, where the selection left them, so the screen takes no route parameters.
 * The notice at the bottom doesn't depend on either.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../../base/navigation/table';
import { t } from '../../../i18n/translator';
import { TLButton } from '../../../ui/buttons/TLButton';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import { getBankAccountSelectAccountSelected, getBankAccountSelectBank } from '../store/selectors';
import { BankBlock } from './BankBlock';
import { BankScreen } from './BankScreen';

/**
 * Prefix of the translation keys on this screen; a change here moves all of them.
 */
const TEXTS = 'bankAccount.success.accountSelect';

export function BankAccountSuccessScreen({ navigation }: ScreenProps) {
  const bank = useSelector(getBankAccountSelectBank);
  // May be missing. The sentence naming bank and digits needs both values and is left out
  // otherwise, while the bank's block needs only the bank.
  const account = useSelector(getBankAccountSelectAccountSelected);
  return (
    <BankScreen
      buttons={
        <TLButton I18nId={`${TEXTS}.cta`} onPress={() => navigation.navigate('paymentList')} />
      }
    >
      {bank && <BankBlock bank={bank} />}
      {bank && account && (
        <TLText style={[atoms.f5, atoms.mb4]}>
          <TLText style={[atoms.f5, atoms.b]}>
            {t(`${TEXTS}.accountDetail`, { bank: bank.name, accountNumber: account.numberMask })}
          </TLText>
          {t(`${TEXTS}.message`)}
        </TLText>
      )}
      <View style={[atoms.bg_accessory3, atoms.br3, atoms.pa3]}>
        <TLText I18nId={`${TEXTS}.note.heading`} style={[atoms.f6, atoms.b, atoms.mb1]} />
        <TLText I18nId={`${TEXTS}.note.description`} style={atoms.f6}>
          <TLText I18nId={`${TEXTS}.note.duration`} style={[atoms.f6, atoms.b]} />
        </TLText>
      </View>
    </BankScreen>
  );
}
