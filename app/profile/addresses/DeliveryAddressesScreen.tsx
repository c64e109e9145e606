import { Fragment, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLSeparator } from '../../ui/layout/TLSeparator';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { TLTitleText } from '../../ui/text/TLTitleText';
import { atoms } from '../../ui/theme/theme';
import { getConsumerDeliveryAddresses, getIsFetching } from '../store/consumerSelectors';
import { DeliveryAddressRow } from './DeliveryAddressRow';

const texts = 'consumer.deliveryAddress.mainPage';

export function DeliveryAddressesScreen({ navigation }: ScreenProps) {
  const addresses = useSelector(getConsumerDeliveryAddresses);
  const isFetching = useSelector(getIsFetching);
  const [isEditing, setIsEditing] = useState(false);
  return (
    <SafeAreaView edges={['bottom']} style={atoms.flx_i}>
      <ScrollView contentContainerStyle={[atoms.flx_grow, atoms.ph4, atoms.pt4, atoms.pb3]}>
        <View style={[atoms.flx_row, atoms.aic, atoms.jcsb]}>
          <TLTitleText I18nId={`${texts}.header`} style={{ maxWidth: '80%' }} />
          <TLBlueLink
            I18nId={`${texts}.cta.${isEditing ? 'done' : 'edit'}`}
            onPress={() => setIsEditing(!isEditing)}
          />
        </View>
        <TLText I18nId={`${texts}.subheader`} style={[atoms.f5, atoms.mv3]} />
        <View style={atoms.flx_grow}>
          {isFetching && !addresses.length ? (
            <LoadingBody />
          ) : (
            addresses.map((address, place) => (
              <Fragment key={address.id}>
                {place > 0 && <TLSeparator />}
                <DeliveryAddressRow address={address} isEditing={isEditing} />
              </Fragment>
            ))
          )}
        </View>
        <TLButton
          I18nId={`${texts}.cta.add`}
          style={atoms.mt3}
          onPress={() => navigation.navigate('addDeliveryAddress')}
        />
      </ScrollView>
    </SafeAreaView>
  );
}
