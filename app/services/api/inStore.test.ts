/*
 * Checks the requests for paying in a shop: pre-approvals, QR codes, and the card with its wallets
 * and PIN. The first table runs against the European host and the second against the American one,
 * both with a token. Some rows also name the extra headers a call must add.
 */
import { callsOf } from './callsOf';
import * as inStore from './inStore';

const calls = callsOf(inStore);

const europe = { to: 'http://europe/v1/consumers', token: true };
/**
 * Headers are compared by their lower-case names, as Request reports them.
 */
const seon = { 'x-seon-device-info': 'seon' };
const session = { 'x-tm-profiling-session-id': 'tm' };

// A pre-approval without a channel goes out as POS, and an empty device value still sends its
// header. A numeric user token arrives as the text '7'. The public key row holds a letter outside
// ASCII, so it passes only if the text is turned into UTF-8 bytes before Base64.
calls(['token', 'EUROPE'], europe, [
  ['doGetCurrentPreApprovalRequest', [], 'GET /pre-approvals?limit=1'],
  ['doCreatePreApprovalSummaryRequest', ['tm'], 'POST /pre-approval-summary', {}, session],
  [
    'doCreatePreApprovalRequest',
    ['tm', 7, 'seon'],
    'POST /pre-approvals/7',
    { orderChannel: 'POS' },
    { ...session, ...seon },
  ],
  [
    'doCreatePreApprovalRequest',
    ['tm', 7, '', 'POS_CARD'],
    'POST /pre-approvals/7',
    { orderChannel: 'POS_CARD' },
    { ...session, 'x-seon-device-info': '' },
  ],
  ['doCancelPreApprovalRequest', [7], 'POST /pre-approvals/7/cancelled'],
  [
    'doAcquireQrCode',
    [{ qrCode: 'code', preApprovalId: 7 }],
    'POST /qr/acquire',
    { qrCode: 'code', preApprovalId: 7 },
  ],
  ['doAuthoriseQrCode', [7], 'POST /qr/authorise/7'],
  ['doCancelQrCode', [7], 'POST /qr/cancel/7'],
  ['doGetTolvenarCardRequest', [], 'GET /pos-card'],
  ['doCreateTolvenarCardRequest', [true], 'POST /pos-card', { cardPolicyAgree: true }],
  ['doInitiateIDVerificationRequest', [], 'POST /pos-card/code'],
  ['doVerifyTolvenarCardSMSCodeRequest', ['123456'], 'POST /pos-card/verify', { code: '123456' }],
  [
    'doGetTolvenarCardApplePayData',
    [{ nonce: 'n', 'nonce-signature': 's' }],
    'POST /pos-card/applepay',
    { nonce: 'n', 'nonce-signature': 's' },
  ],
  [
    'doGetTolvenarCardGooglePayData',
    [{ stableHardwareId: 'hardware', walletId: 'wallet' }],
    'POST /pos-card/googlepay',
    { deviceId: 'hardware', walletAccountId: 'wallet' },
  ],
  ['doGetPINTokenRequest', [], 'POST /pos-card/pin'],
  ['doGetServerPublicKey', [], 'GET /pos-card/pin/encryption-key'],
  [
    'doPostSetPin',
    ['encrypted', 7],
    'POST /pos-card/set-pin',
    { payload: 'encrypted' },
    { 'x-user-token': '7' },
  ],
  [
    'doPostAppPublicKey',
    ['{"kid":"Zoë"}'],
    'POST /pos-card/public-key',
    { base64EncodedPublicKey: 'eyJraWQiOiJab8OrIn0=' },
  ],
]);

// The base address stops before consumers here, because the promotions path lies outside it. With
// a merchant given, the summary carries its id and the POS_CARD channel, where the row above
// without one expects an empty body.
calls(['token', 'NORTH_AMERICA'], { to: 'http://america/v1/', token: true }, [
  ['doCheckActivePromotions', [], 'GET promotion/latest-assigned'],
  [
    'doCreatePreApprovalSummaryRequest',
    ['tm', 'merchant'],
    'POST consumers/pre-approval-summary',
    { merchantId: 'merchant', orderChannel: 'POS_CARD' },
    session,
  ],
]);
