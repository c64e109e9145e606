import type { ApiError } from '../request/ApiError';
import { buildKesselCorpUrl, FORCE_LOCAL } from '../request/addresses';
import { buildConfig } from '../request/buildConfig';
import { parseResponse } from '../request/parseResponse';
import { sendRequest } from '../request/sendRequest';
import { withTimeout } from '../request/withTimeout';
import { consumerApi, get, path, post, remove, request, unseen } from './call';

export const doListCardsRequest = consumerApi(() => get('consumers/cards'));
export const doGetPreferredCard = consumerApi(() => get('consumers/cards/preferred'));
export const doUpdatePreferredCard = consumerApi((cardToken: string) =>
  post(path`consumers/cards/${cardToken}/preferred`),
);
export const doDeleteCard = consumerApi((cardToken: string) =>
  remove(path`consumers/cards/${cardToken}`),
);
export const doFetchCardConfiguration = consumerApi(() => get('consumers/card-configuration'));

/** Gives the address and the trace id for `doTokenizeCardRequest`. */
export const doStartSchemeCardAddition = consumerApi(() => unseen(post('consumers/cards/start')));
/** Goes to the keeper of the card numbers, outside the service: with the card, without a token. */
export const doTokenizeCardRequest = (
  tokenizationUrl: string,
  traceId: string,
  cardParams: object,
) =>
  request(FORCE_LOCAL ? buildKesselCorpUrl('tokenize') : tokenizationUrl, {
    method: 'POST',
    body: { traceId, ...cardParams },
  });
export const doCompleteSchemeCardAddition = consumerApi((traceId: string) =>
  post('consumers/cards/complete', { traceId, preferred: true }),
);

export const doCardScanCheckRequest = consumerApi((check: object) =>
  unseen(post('consumers/card-scan/check', check)),
);
export const do3DSAuthInit = consumerApi((traceId: string, saveCard: boolean, workflow: string) =>
  unseen(post('consumers/threeDS/initiate', { traceId, saveCard, workflow })),
);
export const do3DSAuthFinalise = consumerApi(
  (traceId: string, threeDSId: string, workflow: string) =>
    unseen(post('consumers/threeDS/finalise', { traceId, threeDSId, workflow })),
);

export const doFetchApplePayPaymentRouting = consumerApi((merchantIdentifier: string) =>
  get(`consumers/payment-routing?merchantId=${encodeURIComponent(merchantIdentifier)}`),
);
export const doExchangeAppleTokenForPaymentToken =
  (accessToken?: string) =>
  (
    user_id: string,
    transaction_reference: { id: string },
    source: unknown,
    payment_routing_key: string,
    paymentUrl: string,
  ) => {
    const body = { user_id, transaction_reference, source, payment_routing_key };
    const options = buildConfig({ method: 'POST', body, accessToken });
    return withTimeout(sendRequest(paymentUrl, options)).then(parsePaymentTokenResponse);
  };
export const doChangePreferredPaymentMethodAsApplePay = consumerApi(() =>
  post('consumers/applepay/preferred'),
);

export const doGetBankAccountEligibility = consumerApi(() =>
  get('consumers/bank-accounts/eligible'),
);
export const doGetPlaidLinkToken = consumerApi((androidPackageName?: string) =>
  unseen(post('consumers/bank-accounts/create-link-token', { androidPackageName })),
);
/** The accounts that the consumer has just opened to us. */
export const doGetBankAccounts = consumerApi((publicToken: string) =>
  unseen(post('consumers/bank-accounts/add-public-token', { publicToken })),
);
export const doSaveBankAccount = consumerApi((fingerprint: string) =>
  post('consumers/bank-accounts/link-account', { fingerprint }),
);
export const doGetBankAccountsSaved = consumerApi(() => get('consumers/bank-accounts'));

/** Instalments cannot be paid with a prepaid card, nor with one that we issued. */
async function parsePaymentTokenResponse(reply: Response) {
  const json = (await parseResponse(reply)) as { data?: { card_type?: string } } | null;
  if (['TOLVENAR', 'PREPAID'].includes(json?.data?.card_type ?? '')) {
    const failure: ApiError = { error: reply.status, json: { ...json } };
    throw failure;
  }
  return json;
}
