import { DEFAULT_COUNTRY_CODES_BY_REGION } from '../../base/constants/regions';
import { type CountryCode, settings } from '../../base/settings';
import { getConsumerId, getCountryCode } from '../../profile/store/consumerSelectors';
import { PIN_SUCCESS_URL } from '../../services/links/serviceSites';
import { getPinToken, getTolvenarCardToken } from '../store/selectors';

/** The issuer's page for this card, good for one PIN. */
export function getPinPageUrl(state: StoreState) {
  const { marqetaWidgetBaseURL, marqetaAppIdByCountry: appIds, defaultRegion } = settings;
  const query = Object.entries({
    one_time_token: getPinToken(state),
    user_token: getConsumerId(state),
    card_token: getTolvenarCardToken(state),
    application_id:
      appIds[getCountryCode(state) as CountryCode] ||
      appIds[DEFAULT_COUNTRY_CODES_BY_REGION[defaultRegion]],
    success_url: PIN_SUCCESS_URL,
    display_headers: false,
  }).map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`);
  return `${marqetaWidgetBaseURL}/set_pin?${query.join('&')}`;
}
