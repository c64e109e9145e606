import { TouchableOpacity, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { t } from '../../i18n/translator';
import { TLButton } from '../../ui/buttons/TLButton';
import { RadioMark } from '../../ui/choice/RadioMark';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { DeliveryAddress } from '../store/addresses';
import {
  deleteConsumerDeliveryAddress,
  updateConsumerDeliveryPreferred,
} from '../store/consumerActions';

interface Props {
  address: DeliveryAddress;
  isEditing: boolean;
}

export function DeliveryAddressRow({ address, isEditing }: Props) {
  const { id, name, address1, address2, suburb, state, postcode, phoneNumber, preferred } = address;
  const dispatch = useDispatch();
  const canDelete = isEditing && !preferred;
  const deleteText = t('consumer.deliveryAddress.mainPage.cta.delete');
  return (
    <View style={[atoms.flx_row, atoms.aic]}>
      <TouchableOpacity
        accessibilityRole="radio"
        aria-checked={preferred}
        style={[atoms.flx_i, atoms.flx_row, atoms.aic, atoms.pv3]}
        onPress={() => dispatch(updateConsumerDeliveryPreferred(id))}
      >
        <View style={[atoms.flx_i, atoms.mr2]}>
          <TLText semibold style={atoms.f5}>
            {name}
          </TLText>
          <Line text={address1} />
          <Line text={address2} />
          <Line text={[suburb, state, postcode].filter(Boolean).join(', ')} />
          <Line text={phoneNumber} />
          {preferred && (
            <TLText
              I18nId="consumer.deliveryAddress.mainPage.preferredLabel"
              style={[atoms.f7, atoms.b, atoms.mossGem]}
            />
          )}
        </View>
        {!canDelete && <RadioMark selected={preferred} />}
      </TouchableOpacity>
      {canDelete && (
        <TLButton
          small
          semiRounded
          accessibilityLabel={`${deleteText}: ${address1}`}
          style={[atoms.bg_accessory5, atoms.b__accessory5]}
          textStyle={atoms.white}
          onPress={() => dispatch(deleteConsumerDeliveryAddress(id))}
        >
          {deleteText}
        </TLButton>
      )}
    </View>
  );
}

const Line = ({ text }: { text?: string }) =>
  text ? <TLText style={[atoms.f6, atoms.darkestGray]}>{text}</TLText> : null;
