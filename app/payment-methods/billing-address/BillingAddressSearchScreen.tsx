/*
 * Lets the consumer look up a billing address and puts the chosen one into the store. The search
 * reports its pick into local state, and the update button exists only while there is one;
 * pressing it dispatches the address and then goes back. Manual entry leads to another screen,
 * chosen by the route under which this one was opened.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import {
  navigateToCardAddressManual,
  navigateToOrdersAddressManual,
} from '../../base/navigation/navigationActions';
import { BACK } from '../../base/navigation/records';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { SafeAreaView } from '../../platform/SafeAreaView';
import type { ConsumerAddress } from '../../profile/store/addresses';
import { AddressSearchContainer } from '../../register/AddressSearchContainer';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { atoms } from '../../ui/theme/theme';
import { updateBillingAddress } from '../store/actions';

export function BillingAddressSearchScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  // Undefined until a result is picked and again once the search is cleared, which also takes the
  // button away.
  const [address, setAddress] = useState<ConsumerAddress>();
  const { key, routeName } = navigation.state;

  function choose(found: ConsumerAddress) {
    // Dispatched before going back, so the update is under way when the previous screen returns.
    dispatch(updateBillingAddress(found));
    // The card form tells what is wrong with the address.
    navigation.dispatch({ type: BACK, key, keepsErrors: true });
  }

  // Two routes can show this screen: 'ordersAddressSearch' goes on to the manual form for orders,
  // any other name to the one for cards.
  const enterManually = () =>
    navigation.dispatch(
      routeName === 'ordersAddressSearch'
        ? navigateToOrdersAddressManual()
        : navigateToCardAddressManual(),
    );

  return (
    <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLLoadingContainer scroll header={t('cards.billingAddressContainer.header')}>
        <AddressSearchContainer
          onSelectedAddress={setAddress}
          onSelectionCleared={() => setAddress(undefined)}
          navigateToManualEntry={enterManually}
        />
        {address && (
          <TLButton semiRounded style={atoms.mt3} onPress={() => choose(address)}>
            {t('cards.billingAddressContainer.buttonUpdate')}
          </TLButton>
        )}
      </TLLoadingContainer>
    </SafeAreaView>
  );
}
