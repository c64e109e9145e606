import type { NavigationHandle, RouteEntry, StackOptions } from '../../../base/navigation/table';
import { headerConfig, returnToTop } from '../../../ui/header/header';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import { noBackButton, pushed } from './presentations';

const closeOnly = (navigation: NavigationHandle): StackOptions => ({
  ...pushed,
  ...headerConfig(navigation, undefined, returnToTop(navigation)),
  ...noBackButton,
  headerShown: true,
});
const titled =
  (textKey: string) =>
  (navigation: NavigationHandle): StackOptions => ({
    ...closeOnly(navigation),
    headerTitle: () => <TLText accessibilityRole="header" I18nId={textKey} style={atoms.b} />,
  });

/** How linking a bank account goes on once the bank has answered. */
export const BankAccountScreens = [
  {
    name: 'bankAccountErrorAccountSelectGeneric',
    path: 'bankAccount/error/accountSelect/generic',
    options: closeOnly,
  },
  {
    name: 'bankAccountErrorAccountSelectNoAccounts',
    path: 'bankAccount/error/accountSelect/noAccounts',
    options: closeOnly,
  },
  {
    name: 'selectBankAccount',
    path: 'bankAccount/select',
    options: titled('bankAccount.accountSelect.header'),
  },
  {
    name: 'bankAccountSuccessAccountSelect',
    path: 'bankAccount/success/accountSelect',
    options: titled('bankAccount.success.accountSelect.header'),
  },
] as const satisfies RouteEntry[];
