/*
 * Draws one bank account as a row in a group of radio buttons. It keeps no state: the parent says
 * which row is chosen, and a press hands the whole account back through onChoose.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { TLRadioButton } from '../../../ui/choice/TLRadioButton';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import type { BankAccount } from '../store/records';

interface Props {
  account: BankAccount;
  isChosen: boolean;
  /**
   * Leaves out the bottom border, which would otherwise double the frame that the list draws
   * around its rows.
   */
  isLast: boolean;
  /**
   * Blocks the press and greys the texts, while the row stays visible.
   */
  disabled: boolean;
  icon?: ReactNode;
  onChoose: (account: BankAccount) => void;
}

export function BankAccountOption({ account, isChosen, isLast, disabled, icon, onChoose }: Props) {
  // False when the row is enabled; React Native skips false entries in a style array, so the
  // normal colour remains.
  const tint = disabled && atoms.gray60;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isChosen}
      disabled={disabled}
      style={[atoms.flx_row, atoms.aic, atoms.pa3, !isLast && [atoms.bb, atoms.b__gray90]]}
      onPress={() => onChoose(account)}
    >
      <TLRadioButton selected={isChosen} disabled={disabled} />
      <View style={[atoms.flx_i, atoms.mh3]}>
        <TLText style={[atoms.f5, tint]}>{account.name}</TLText>
        <View style={[atoms.flx_row, atoms.aic]}>
          <TLText
            I18nId="bankAccount.accountSelect.accountMask"
            style={[atoms.f4, atoms.tracked_tight, atoms.mr1, tint]}
          />
          <TLText style={[atoms.f6, tint]}>{account.numberMask}</TLText>
        </View>
      </View>
      {icon}
    </TouchableOpacity>
  );
}
