import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { COUNTRY_CODES_BY_REGION } from '../../base/constants/regions';
import { type CountryCode, settings } from '../../base/settings';
import { clearError } from '../../base/workflows/clearError';
import { countryOfPhone } from '../../i18n/countryOfPhone';
import { initialiseLocale } from '../../i18n/locale';
import { getRegionFromCountryCode } from '../../login/credentials/regionHelpers';
import { setRegionData } from '../../profile/store/consumerActions';
import { dialledAtHome } from '../checks/dialledAtHome';
import { register } from '../store/actions';
import { getErrorKey, getIsFetching } from '../store/selectors';
import { autoFilledCredentials } from './autoFilled';

interface Credentials {
  email: string;
  password: string;
  mobile: string;
  countryCode: CountryCode;
}

/**
 * What is typed into the first step of either design, and how it is sent. Who comes back to it finds number and country
 * again; a new sign-up begins with the phone's country.
 */
export function useCredentialsForm(initial: Omit<Credentials, 'password'>) {
  const isFetching = useSelector(getIsFetching);
  const errorKey = useSelector(getErrorKey);
  const dispatch = useDispatch();
  const [typed, setTyped] = useState<Credentials>(
    () =>
      autoFilledCredentials() ?? {
        ...initial,
        countryCode: (!initial.mobile && countryOfPhone()) || initial.countryCode,
        password: '',
      },
  );
  const change = (part: Partial<Credentials>) => setTyped((before) => ({ ...before, ...part }));
  // The legal pages and the help lines are the country's.
  const tellCountry = (countryCode: CountryCode) =>
    dispatch(setRegionData(getRegionFromCountryCode(countryCode), countryCode));
  const tellFirstCountry = useEffectEvent(() => tellCountry(typed.countryCode));
  useEffect(() => void tellFirstCountry(), []);

  return {
    ...typed,
    enabledCountryCodes: COUNTRY_CODES_BY_REGION[settings.defaultRegion],
    setEmail: (email: string) => change({ email }),
    /** Returns the number as it is kept. */
    setMobile(text: string) {
      const mobile = dialledAtHome(text, typed.countryCode);
      change({ mobile });
      return mobile;
    },
    setPassword(password: string) {
      if (errorKey === 'invalid_new_password') dispatch(clearError());
      change({ password });
    },
    setCountryCode(countryCode: CountryCode) {
      change({ countryCode });
      tellCountry(countryCode);
    },
    send() {
      // A second request would drop the reply of the first.
      if (isFetching) return;
      const { email, password, mobile, countryCode } = typed;
      initialiseLocale(getRegionFromCountryCode(countryCode), countryCode);
      dispatch(register(email, password, mobile, countryCode));
    },
  };
}
