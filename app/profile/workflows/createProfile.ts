import type { Action } from 'redux';
import { call, put, type SagaGenerator, select, take, takeLatest } from 'typed-redux-saga';
import { POST_AUTH_NEXT, postAuthFlow } from '../../base/launch/actions';
import { getCurrentRouteName } from '../../base/navigation/activeRoute';
import type { Here } from '../../base/navigation/fromHere';
import { leave } from '../../base/navigation/leave';
import { moveNow } from '../../base/navigation/moveNow';
import { plain, resetToLaunch } from '../../base/navigation/navigationActions';
import { BACK, type BackRecord } from '../../base/navigation/records';
import { ask } from '../../base/workflows/ask';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { currentLocale } from '../../i18n/translator';
import {
  FINISH_ID_CHECK_WORKFLOW,
  finishIdCheckWorkflow,
  startIdCheckWorkflow,
} from '../../id-check/store/actions';
import { getIsIdNotRequired, getIsIdVerified } from '../../id-check/store/selectors';
import { TOKENIZE_CARD_SUCCESS } from '../../payment-methods/store/actions';
import { attributionEvents } from '../../platform/attributionEvents';
import { promptPreApprovedSpendScreen } from '../../prompts/promptPreApprovedSpendScreen';
import { promptPushNotif } from '../../prompts/promptPushNotif';
import { promptQuickLoginOptions } from '../../prompts/promptQuickLoginOptions';
import { isBackAtSignUp, isSigningUp } from '../../register/signUpSteps';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { doCreateConsumerProfileRequest } from '../../services/api/account';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import { addressErrorCodes, type ConsumerAddress } from '../store/addresses';
import {
  CREATE_PROFILE_FAILURE,
  CREATE_PROFILE_REQUEST,
  CREATE_PROFILE_SUCCESS,
  type createConsumerProfile,
  fetchConsumer,
  TERMS_APPROVED,
  termsApproved,
} from '../store/consumerActions';
import { refusalText } from '../store/consumerErrorFields';
import { getCountryCode, getIsProfileConfirmed } from '../store/consumerSelectors';
import { isAddressAccepted } from './isAddressAccepted';
import { profileOfSignUp } from './profileOfSignUp';

/** The last step of a sign-up, from the address to the tabs. */
function* createProfile({ address }: ReturnType<typeof createConsumerProfile>) {
  if (!(yield* isAddressAccepted(address))) return;
  const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
  if (isRedesigned) yield* put(termsApproved());
  else yield* askForAgreement();

  const call = {
    ...request(doCreateConsumerProfileRequest, [CREATE_PROFILE_SUCCESS, CREATE_PROFILE_FAILURE], {
      ...(yield* profileOfSignUp(address)),
      creditPolicyAgree: false,
      preferredLocale: currentLocale(),
    }),
    successArgs: { address: { ...address, countryCode: yield* select(getCountryCode) } },
  };
  const { outcome, error, here } = yield* errand(call, {
    readAnew: fetchConsumer,
    failure: refusalText('profile', CREATE_PROFILE_FAILURE),
    isMade: getIsProfileConfirmed,
    reply: ({ consumer }) => consumer.profile,
  });
  if (outcome !== 'done') {
    if (outcome === 'unknown')
      yield* put({ type: CREATE_PROFILE_FAILURE }); // looked up in vain
    else showWhatIsWrong(here, error?.json?.errorCode, address, isRedesigned);
    // A later reading may show this try, or an earlier one, as made.
    yield* take(CREATE_PROFILE_SUCCESS);
    yield* isBackAtSignUp();
  }
  logOutcome(true);
  attributionEvents.logEvent('COMPLETE_REGISTRATION');
  if (isSigningUp()) yield* ask(startIdCheckWorkflow('POST_REGISTER'), [FINISH_ID_CHECK_WORKFLOW]);
  else yield* put(finishIdCheckWorkflow());
  if (!isSigningUp()) return;
  yield* isRedesigned ? offerCardAndMore() : offerCard();
  yield* put(postAuthFlow());
  moveNow(resetToLaunch());
}

function* askForAgreement() {
  moveNow(plain('termsModal'));
  yield* take(TERMS_APPROVED);
  leave('termsModal');
}

function showWhatIsWrong(
  here: Here,
  errorCode: string | undefined,
  address: ConsumerAddress,
  isRedesigned: boolean,
) {
  const isAboutAddress = addressErrorCodes.includes(errorCode ?? '');
  if (isAboutAddress || errorCode === 'invalid_registration') logOutcome(false);
  const form = 'registerAddressManual';
  if (!isAboutAddress || isRedesigned || getCurrentRouteName() === form) return;
  here.move({ ...plain(form, { address }), keepsErrors: true });
}

const logOutcome = (success: boolean) =>
  ProductAnalytics.logEventWithProps('Onboarding - ConsumerProfile - Create', { success });

/** With 3-D Secure the first such action comes before the card is saved. */
const isCardSaved = (action: Action & { data?: unknown }) =>
  action.type === TOKENIZE_CARD_SUCCESS && Boolean(action.data);

function* offerCard(): SagaGenerator<void> {
  const route = 'registerAddCard';
  const isSkipped = ({ type, key }: Action & Pick<BackRecord, 'key'>) =>
    type === BACK && key === route;
  moveNow(plain(route));
  yield* take((action: Action) => isCardSaved(action) || isSkipped(action));
}

function* offerCardAndMore(): SagaGenerator<void> {
  moveNow(plain('registerAddCardV2'));
  yield* take((action: Action) => isCardSaved(action) || action.type === POST_AUTH_NEXT);
  yield* call(promptPushNotif);
  yield* call(promptQuickLoginOptions);
  const isCleared = (yield* select(getIsIdVerified)) || (yield* select(getIsIdNotRequired));
  if (isCleared) yield* call(promptPreApprovedSpendScreen);
}

export const watchConsumerCreate = guarded(
  takeLatest,
  CREATE_PROFILE_REQUEST,
  untilSignOut(createProfile),
);
