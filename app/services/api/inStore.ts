import {
  consumerApi,
  get,
  type Id,
  type MaybeRegion,
  path,
  post,
  toConsumerApi,
  unseen,
} from './call';

export const doGetCurrentPreApprovalRequest = consumerApi(() =>
  get('consumers/pre-approvals?limit=1'),
);
export const doCreatePreApprovalSummaryRequest =
  (accessToken?: string, region?: MaybeRegion) => (tmSessionId: string, merchantId?: string) => {
    const orderChannel = region === 'NORTH_AMERICA' ? 'POS_CARD' : undefined;
    const headers = { 'X-TM-Profiling-Session-Id': tmSessionId };
    const call = unseen(
      post('consumers/pre-approval-summary', { merchantId, orderChannel }, headers),
    );
    return toConsumerApi({ ...call, accessToken }, region);
  };
/** `id` is that of the summary. */
export const doCreatePreApprovalRequest = consumerApi(
  (tmSessionId: string, id: Id, seonDeviceInfo: string, orderChannel: 'POS' | 'POS_CARD' = 'POS') =>
    post(
      path`consumers/pre-approvals/${id}`,
      { orderChannel },
      { 'X-TM-Profiling-Session-Id': tmSessionId, 'X-SEON-Device-Info': seonDeviceInfo },
    ),
);
/** Its workflow keeps at it until the service says that the pre-approval is over. */
export const doCancelPreApprovalRequest = consumerApi((preApprovalId: Id) =>
  unseen(post(path`consumers/pre-approvals/${preApprovalId}/cancelled`)),
);

export const doAcquireQrCode = consumerApi(
  ({ qrCode, preApprovalId }: { qrCode: string; preApprovalId: Id }) =>
    unseen(post('consumers/qr/acquire', { qrCode, preApprovalId })),
);
export const doAuthoriseQrCode = consumerApi((id: Id) => post(path`consumers/qr/authorise/${id}`));
export const doCancelQrCode = consumerApi((id: Id) =>
  unseen(post(path`consumers/qr/cancel/${id}`)),
);

export const doCheckActivePromotions = consumerApi(() => get('promotion/latest-assigned'));

export const doGetTolvenarCardRequest = consumerApi(() => get('consumers/pos-card'));
export const doCreateTolvenarCardRequest = consumerApi((cardPolicyAgree: boolean) =>
  post('consumers/pos-card', { cardPolicyAgree }),
);
/** Sends a code by SMS. */
export const doInitiateIDVerificationRequest = consumerApi(() =>
  unseen(post('consumers/pos-card/code')),
);
export const doVerifyTolvenarCardSMSCodeRequest = consumerApi((code: string) =>
  unseen(post('consumers/pos-card/verify', { code })),
);
/** `cardData` is what the phone's wallet gave. */
export const doGetTolvenarCardApplePayData = consumerApi((cardData: object) =>
  unseen(post('consumers/pos-card/applepay', cardData)),
);
export const doGetTolvenarCardGooglePayData = consumerApi(
  ({ stableHardwareId, walletId }: { stableHardwareId: string; walletId: string }) =>
    unseen(
      post('consumers/pos-card/googlepay', {
        deviceId: stableHardwareId,
        walletAccountId: walletId,
      }),
    ),
);

export const doGetPINTokenRequest = consumerApi(() => unseen(post('consumers/pos-card/pin')));
export const doGetServerPublicKey = consumerApi(() => get('consumers/pos-card/pin/encryption-key'));
/** `payload` is the encrypted PIN. */
export const doPostSetPin = consumerApi((payload: string, consumerId: Id) =>
  post('consumers/pos-card/set-pin', { payload }, { 'x-user-token': String(consumerId) }),
);
export const doPostAppPublicKey = consumerApi((publicKeyText: string) =>
  unseen(post('consumers/pos-card/public-key', { base64EncodedPublicKey: base64(publicKeyText) })),
);

const base64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));
