/*
 * Builds the props of every address field from the consumer's country, the edited address and the
 * refusal held in the store. An edit may first clear that refusal and then passes the changed
 * record to the owner; leaving an address line may start a check whose result comes back through
 * the store as the error of one line. The order of the fields links each to the one that follows
 * it.
 */
import { useDispatch, useSelector } from 'react-redux';
import { type AddressPart, addressAutofill } from '../../platform/addressAutofill';
import { type ConsumerAddress, getAddressConfig } from '../../profile/store/addresses';
import { getConsumer, isStatePickerSupported } from '../../profile/store/consumerSelectors';
import {
  type AddressLine,
  addressClientSideValidation,
  resetAddressErrors,
} from '../address-validation/store/actions';
import { getAddressRefusal } from '../address-validation/store/selectors';
import { useFieldChange } from '../useFieldChange';
import { useFieldOrder } from '../useFieldOrder';
import { addressLabels } from './addressLabels';

type AddressField = AddressLine | 'suburb' | 'state' | 'postcode';

/**
 * Autofill names for most countries, where the suburb field holds what the phone knows as the
 * city.
 */
const usualParts = {
  line1: 'line1',
  line2: 'line2',
  suburb: 'city',
  state: 'state',
  postcode: 'postcode',
} as const;

export interface EditedAddress<Address> {
  address: Address;
  /** Gets the whole record after each change. */
  onAddressChange: (address: Address) => void;
  /** The return key of the postcode. */
  onSubmit?: () => void;
  /** An address for parcels may be a post-office box. */
  forShipping?: boolean;
}

interface Options {
  /** Outside Australia too, where a line is only checked when the address is sent. */
  editClearsRefusal?: boolean;
}

/** What both address forms hand their fields, for the consumer's own country. */
export function useAddressFields<Address extends ConsumerAddress>(
  { address, onAddressChange, onSubmit, forShipping = false }: EditedAddress<Address>,
  { editClearsRefusal = false }: Options = {},
) {
  const countryCode = useSelector((state: StoreState) => getConsumer(state).countryCode);
  const showStatePicker = useSelector(isStatePickerSupported);
  const { errorKey, errorMessage } = useSelector(getAddressRefusal);
  const dispatch = useDispatch();
  const order = useFieldOrder<AddressField>();
  const config = getAddressConfig(countryCode);
  const labels = addressLabels(countryCode, forShipping);
  // Only Australian lines are checked as soon as they are left.
  const checksLines = countryCode === 'AU';

  const change = useFieldChange(address, onAddressChange);
  // In New Zealand the state field is labelled as the city, so the city must be filled in there
  // and the suburb takes the district.
  const autofillParts: Record<AddressField, AddressPart> =
    countryCode === 'NZ' ? { ...usualParts, suburb: 'district', state: 'city' } : usualParts;

  function fieldDidChange(field: AddressField, value: string) {
    const isLine = field === 'line1' || field === 'line2';
    // In Australia any edit of a line clears the refusal. Elsewhere it takes the option and an
    // existing error: with line1 refused, typing in line2 clears it too, while typing in the
    // suburb does not.
    if (isLine && (checksLines || (editClearsRefusal && errorKey))) dispatch(resetAddressErrors());
    change(field, value);
  }
  function validateAddressLine() {
    // The kind of address goes along with the check, since one for parcels may be a post-office
    // box.
    if (checksLines) dispatch(addressClientSideValidation({ ...address, forShipping }));
  }

  const input = (field: AddressField, next?: AddressField) => ({
    ...order.place(field, next),
    accessibilityLabel: field as string,
    placeholder: labels[field],
    ...addressAutofill(autofillParts[field]),
    value: address[field] ?? '',
    onChangeText: (text: string) => fieldDidChange(field, text),
  });
  // The spread comes first, so the label set here replaces the field's own name and both lines are
  // announced as an address. The error shows only on the line that the refusal names.
  const line = (field: AddressLine, next: AddressField) => ({
    ...input(field, next),
    accessibilityLabel: 'address',
    autoCorrect: false,
    error: errorKey === field ? errorMessage : null,
    onBlur: validateAddressLine,
  });

  // Each next field has to be one that is shown: without a second line in the config, line1 leads
  // straight to the suburb. The postcode has no next field, so its return key submits.
  return {
    countryCode,
    showStatePicker,
    config,
    focus: order.focus,
    line1: line('line1', config.showAddressLine2 ? 'line2' : 'suburb'),
    line2: line('line2', 'suburb'),
    suburb: input('suburb', 'state'),
    state: input('state', 'postcode'),
    postcode: {
      ...input('postcode'),
      keyboardType: config.keyboardType,
      returnKeyType: 'go' as const,
      onSubmitEditing: () => onSubmit?.(),
    },
  };
}
