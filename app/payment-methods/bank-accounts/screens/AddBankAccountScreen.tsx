/*
 * Explains the linking of a bank account and opens the bank's window from its button. The link
 * token is read from the store, not requested here, and the screen shows itself as loading until
 * the request has ended. What the window reports goes back as actions: success carries on to the
 * exchange, while exit decides whether an error is shown. The window's other events go to the
 * event log for as long as the screen is mounted.
 */
import { type ComponentType, type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CURRENCY_CODE_BY_COUNTRY_CODE } from '../../../base/constants/regions';
import type { ScreenProps } from '../../../base/navigation/table';
import { t } from '../../../i18n/translator';
import { CircleCrossIcon } from '../../../icons/free/CircleCrossIcon';
import { DollarCircleIcon } from '../../../icons/free/DollarCircleIcon';
import { LinkedBankIcon } from '../../../icons/free/LinkedBankIcon';
import type { IconProps } from '../../../icons/IconProps';
import { BankLink } from '../../../platform/BankLink';
import { bankLinking } from '../../../platform/bankLinking';
import { getHasFailed, useIsLoading } from '../../../services/loading/isLoading';
import { TLButton } from '../../../ui/buttons/TLButton';
import { TLBlueLink } from '../../../ui/text/TLBlueLink';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import { ACH_SUPPORTED_CURRENCIES } from '../bankAccountConstants';
import {
  GET_PLAID_LINK_TOKEN_REQUEST,
  handlePlaidExit,
  handlePlaidSuccess,
} from '../store/actions';
import { getBankAccountLinkingToken, getHasBankAccountError } from '../store/selectors';
import { BankScreen } from './BankScreen';
import { bankAccountEventLog } from './bankAccountEventLog';

/**
 * Worked out once on loading, as the list is constant. With the US alone there is one currency, so
 * the note gets a count of 1 and a text without commas.
 */
const currencies = ACH_SUPPORTED_CURRENCIES.map((code) => CURRENCY_CODE_BY_COUNTRY_CODE[code]);

/** The error screen is about to take this one's place. After any other failure the consumer may come back and begin again. */
const getHasTokenFailed = (state: StoreState) =>
  getHasBankAccountError(state) && getHasFailed(state, GET_PLAID_LINK_TOKEN_REQUEST);

export function AddBankAccountScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const token = useSelector(getBankAccountLinkingToken) ?? '';
  const hasFailed = useSelector(getHasTokenFailed);
  // Counting the failure as busy avoids a moment in which the screen looks ready again, with no
  // usable token, before the error screen replaces it.
  const isBusy = useIsLoading(GET_PLAID_LINK_TOKEN_REQUEST) || hasFailed;

  // The arrow returns what onEvent gives back, so React runs it as the cleanup on unmount. The
  // empty list of dependencies keeps it to one subscription per mount; without the cleanup, a
  // second visit would log each event twice.
  useEffect(() => bankLinking.onEvent(bankAccountEventLog), []);

  return (
    <BankScreen
      isLoading={isBusy}
      header={isBusy ? undefined : t('bankAccount.addBank.header')}
      subheader={t('bankAccount.addBank.subheader')}
      buttons={
        <BankLink
          token={token}
          onSuccess={(success) => dispatch(handlePlaidSuccess(success))}
          onExit={(exit) => dispatch(handlePlaidExit(exit))}
        >
          <TLButton I18nId="bankAccount.addBank.cta" />
        </BankLink>
      }
    >
      <TLText I18nId="bankAccount.addBank.notes.heading" style={[atoms.f5, atoms.b, atoms.mt4]} />
      <Note Icon={LinkedBankIcon}>{t('bankAccount.addBank.notes.note-1')}</Note>
      <Note Icon={CircleCrossIcon}>
        {t('bankAccount.addBank.notes.note-2.note')}
        <TLText I18nId="bankAccount.addBank.notes.note-2.warning" style={[atoms.f6, atoms.b]} />
      </Note>
      <Note Icon={DollarCircleIcon}>
        {t('bankAccount.addBank.notes.note-3', {
          count: currencies.length,
          currencies: currencies.join(', '),
        })}
      </Note>
      <TLText style={[atoms.f7, atoms.mt4]}>
        {t('bankAccount.addBank.disclaimer.copy-1')}
        <TLBlueLink
          nested
          I18nId="bankAccount.addBank.disclaimer.link-1"
          style={link}
          onPress={() => navigation.navigate('installmentAgreementWebView')}
        />
        {t('bankAccount.addBank.disclaimer.copy-2')}
        <TLBlueLink
          nested
          I18nId="bankAccount.addBank.disclaimer.link-2"
          style={link}
          onPress={() => navigation.navigate('privacyWebView')}
        />
        {t('bankAccount.addBank.disclaimer.copy-3')}
      </TLText>
    </BankScreen>
  );
}

/**
 * A row with an icon and a text that takes the remaining width. Children may mix plain strings
 * with nested TLText, as the second note does to make its warning bold.
 */
const Note = ({ Icon, children }: { Icon: ComponentType<IconProps>; children: ReactNode }) => (
  <View style={[atoms.flx_row, atoms.mt3]}>
    <Icon size={24} />
    <TLText style={[atoms.flx_i, atoms.f6, atoms.ml3]}>{children}</TLText>
  </View>
);

/**
 * Shared by both links in the disclaimer, so that they keep the size of the text around them and
 * stand out by the underline. It is read only on rendering, so it may be declared below the
 * component.
 */
const link = [atoms.f7, atoms.black, atoms.normal, atoms.underline];
