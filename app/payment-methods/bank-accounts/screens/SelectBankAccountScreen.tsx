/*
 * Lets the consumer choose one of the accounts found at the bank and submit it for linking. The
 * store supplies the accounts and their groups, while the screen itself holds only the fingerprint
 * of the chosen one. Pressing a row reports the choice and remembers it; the button then
 * dispatches saveBankAccount with the full account. Accounts already linked stay in view but can't
 * be chosen, and notes below the list explain the icons and the number of invalid accounts.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../../i18n/translator';
import { LinkIcon } from '../../../icons/free/LinkIcon';
import { WarningIcon } from '../../../icons/free/WarningIcon';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { useIsLoading } from '../../../services/loading/isLoading';
import { TLButton } from '../../../ui/buttons/TLButton';
import { TLText } from '../../../ui/text/TLText';
import { atoms, palette } from '../../../ui/theme/theme';
import { GET_BANK_ACCOUNTS_REQUEST, saveBankAccount } from '../store/actions';
import type { BankAccount } from '../store/records';
import * as held from '../store/selectors';
import { toldOfAccount } from '../toldOfAccount';
import { BankAccountOption } from './BankAccountOption';
import { BankBlock } from './BankBlock';
import { BankScreen } from './BankScreen';

/**
 * Adds this route's parameters to the global table, so that navigation to it is type-checked.
 */
declare global {
  interface RouteParameters {
    selectBankAccount: { bypassEventLog?: boolean };
  }
}

export function SelectBankAccountScreen() {
  const dispatch = useDispatch();
  const bank = useSelector(held.getBankAccountSelectBank);
  const accounts = useSelector(held.getBankAccountSelectValidAccountsSorted) ?? [];
  // This group and the next only decide whether a note appears; the rows themselves come from
  // accounts.
  const own = useSelector(held.getBankAccountSelectValidLinkedSelfAccounts) ?? [];
  const taken = useSelector(held.getBankAccountSelectValidLinkedOtherAccounts) ?? [];
  const invalid = useSelector(held.getBankAccountSelectInvalidAccounts) ?? [];
  const isPending = useIsLoading(GET_BANK_ACCOUNTS_REQUEST);
  const isLinking = useSelector(held.getIsLinking);
  const [fingerprint, setFingerprint] = useState<string>();
  // Looked up afresh on each render. If a reloaded list no longer has the fingerprint, nothing is
  // chosen and the button is disabled again.
  const chosen = accounts.find((account) => account.fingerprint === fingerprint);

  // The report gets what toldOfAccount lets through instead of the account, because the
  // fingerprint that can link it must stay out of events.
  function choose(account: BankAccount) {
    ProductAnalytics.logEventWithProps('Selected Select Bank Account - Account', {
      account: toldOfAccount(account),
    });
    setFingerprint(account.fingerprint);
  }

  return (
    <BankScreen
      scrollToEnd
      isLoading={isPending || isLinking}
      buttons={
        <TLButton
          I18nId="bankAccount.accountSelect.cta"
          disabled={!chosen}
          onPress={() => chosen && dispatch(saveBankAccount(chosen))}
        />
      }
    >
      {bank && <BankBlock bank={bank} />}
      {accounts.length > 0 && (
        <View style={[atoms.ba, atoms.b__gray80, atoms.br3, atoms.mb2]}>
          {accounts.map((account, index) => (
            <BankAccountOption
              key={account.fingerprint}
              account={account}
              isChosen={account === chosen}
              isLast={index === accounts.length - 1}
              disabled={held.isLinked(account)}
              icon={iconOf(account)}
              onChoose={choose}
            />
          ))}
        </View>
      )}
      {own.length > 0 && (
        <Note icon={<LinkIcon size={12} />}>
          {t('bankAccount.accountSelect.linkedSelfAccounts')}
        </Note>
      )}
      {taken.length > 0 && (
        <Note icon={<WarningIcon size={12} color={palette.gray40} />}>
          {t('bankAccount.accountSelect.linkedOtherAccounts')}
        </Note>
      )}
      {invalid.length > 0 && (
        <Note>{t('bankAccount.accountSelect.invalidAccounts', { count: invalid.length })}</Note>
      )}
    </BankScreen>
  );
}

/**
 * An account linked by this consumer and by others shows the link, not the warning, because the
 * first test wins. An account linked by nobody gets no icon.
 */
function iconOf({ linkedThisConsumer, linkedOtherConsumers }: BankAccount) {
  if (linkedThisConsumer) return <LinkIcon size={20} />;
  return linkedOtherConsumers && <WarningIcon size={20} />;
}

/**
 * Without an icon, as for the invalid accounts, the text starts at the left edge.
 */
const Note = ({ icon, children }: { icon?: ReactNode; children: string }) => (
  <View style={[atoms.flx_row, atoms.mt2]}>
    {icon && <View style={[atoms.mt1, atoms.mr2]}>{icon}</View>}
    <TLText style={[atoms.flx_i, atoms.f7, atoms.gray40]}>{children}</TLText>
  </View>
);
